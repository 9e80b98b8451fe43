/*
 * Maps prefab paths to functions that import their modules when called; callers must use exactly
 * these paths.
 */
import type { PrefabModule } from '../../engine/assets/assets';

export const settingPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/settingPrefab/settingPrefab': () => import('./settingPrefab'),
  'mainScene/prefabs/settingPrefab/cdKeyPrefab': () => import('./cdKeyPrefab'),
};
