import type { PrefabModule } from '../engine/assets/assets';

export const formationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'battleScene/prefabs/embattle/embattle': () => import('./embattle.layout'),
};
