import type { PrefabModule } from '../../engine/assets/assets';

/** The widgets and popups that show items, heads and newly opened features. */
export const itemPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'public/prefabs/getItems': () => import('./rewards/getItems.layout'),
  'public/prefabs/itemIconPrefab': () => import('./itemIconPrefab'),
  'public/prefabs/itemIconSpecialPrefab': () => import('./itemIconSpecialPrefab'),
  'public/prefabs/itemInfo/itemInfo': () => import('./info/itemInfo'),
  'public/prefabs/starsPrefab': () => import('./starsPrefab'),
  'public/prefabs/unlockPrefab': () => import('../unlock/unlockPrefab'),
  'mainScene/prefabs/headPrefab': () => import('./heads/headPrefab'),
};
