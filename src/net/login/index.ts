import type { PrefabModule } from '../../engine/assets/assets';

export const loginPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/loginPrefab': () => import('./loginPrefab.layout'),
  'mainScene/prefabs/login/serverListPrefab': () => import('./serverListPrefab.layout'),
  'mainScene/prefabs/login/noticePrefab': () => import('./noticePrefab.layout'),
  'mainScene/prefabs/login/ageTipPrefab': () => import('./ageTipPrefab.layout'),
  'mainScene/prefabs/login/createRolePrefab': () => import('./createRolePrefab.layout'),
};
