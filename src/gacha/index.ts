import type { PrefabModule } from '../engine/assets/assets';

export const gachaPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/buildPrefab/buildDrawCardPrefab': () => import('./reveal/buildDrawCardPrefab.layout'),
  'mainScene/prefabs/buildPrefab/buildHeroStarPrefab': () => import('./reveal/buildHeroStarPrefab.layout'),
};
