/*
 * Maps prefab paths to dynamic imports, so a screen's module is asked for when its path is opened,
 * not when this table is read.
 */
import type { PrefabModule } from '../../engine/assets/assets';

export const loginPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/loginPrefab': () => import('./loginPrefab.layout'),
  'mainScene/prefabs/login/serverListPrefab': () => import('./serverListPrefab'),
  'mainScene/prefabs/login/noticePrefab': () => import('./noticePrefab'),
  'mainScene/prefabs/login/ageTipPrefab': () => import('./ageTipPrefab'),
  'mainScene/prefabs/login/createRolePrefab': () => import('./createRolePrefab'),
};
