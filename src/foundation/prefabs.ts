import type { PrefabModule } from '../engine/assets/assets';

/** The dialogs that serve the whole client. */
export const foundationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'public/prefabs/Confirm': () => import('./dialogs/Confirm'),
  'mainScene/prefabs/commonPrefab/tipsPrefab': () => import('./dialogs/tipsPrefab'),
  'mainScene/prefabs/assemblingPrefab/asToastPrefab': () => import('./dialogs/asToastPrefab'),
  'public/prefabs/Help': () => import('./dialogs/Help'),
  'public/prefabs/clickTips': () => import('./dialogs/clickTips'),
  'public/prefabs/tab/comTab1': () => import('./widgets/comTab1'),
  'public/prefabs/tab/comTab2': () => import('./widgets/comTab2'),
  'mainScene/prefabs/guidePrefab': () => import('./guide/guidePrefab'),
  'mainScene/prefabs/guideHelpPrefab': () => import('./guide/guideHelpPrefab'),
};
