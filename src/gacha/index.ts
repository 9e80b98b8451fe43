import type { PrefabModule } from '../engine/assets/assets';

export const gachaPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/buildPrefab/buildDrawCardPrefab': () => import('./buildDrawCardPrefab.layout'),
};
