/*
 * Maps prefab paths to functions that import the matching module dynamically, so looking up a path
 * imports nothing by itself.
 */
import type { PrefabModule } from '../../engine/assets/assets';

export const homePrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/basePrefab': () => import('./basePrefab.layout'),
  'mainScene/prefabs/quickEntryPrefab': () => import('../quickEntry/quickEntryPrefab'),
  'mainScene/prefabs/quickJumpPrefab/quickJumpPrefab': () => import('../quickEntry/quickJumpPrefab'),
};
