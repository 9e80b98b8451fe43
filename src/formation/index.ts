import type { PrefabModule } from '../engine/assets/assets';

const folder = 'battleScene/prefabs/embattle/';

export const formationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}embattle`]: () => import('./embattle.layout'),
  [`${folder}embattleHeroSelect`]: () => import('./picker/embattleHeroSelect.layout'),
};
