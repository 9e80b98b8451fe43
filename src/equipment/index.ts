import type { PrefabModule } from '../engine/assets/assets';

export const equipmentPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/torvikPrefab/torvikHeroEquipPrefab': () => import('./slots/torvikHeroEquipPrefab.layout'),
};
