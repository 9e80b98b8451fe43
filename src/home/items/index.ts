import type { PrefabModule } from '../../engine/assets/assets';

/** The widgets and popups that show items, heads and newly opened features. */
export const itemPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'public/prefabs/getItems': () => import('./getItems.layout'),
  'public/prefabs/itemIconPrefab': () => import('./itemIconPrefab.layout'),
  'public/prefabs/itemIconSpecialPrefab': () => import('./itemIconSpecialPrefab.layout'),
  'public/prefabs/itemInfo/itemInfo': () => import('./itemInfo.layout'),
  'public/prefabs/starsPrefab': () => import('./starsPrefab.layout'),
  'public/prefabs/unlockPrefab': () => import('../unlock/unlockPrefab.layout'),
  'mainScene/prefabs/headPrefab': () => import('./headPrefab.layout'),
};
