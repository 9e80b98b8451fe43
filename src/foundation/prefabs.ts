import type { PrefabModule } from '../engine/assets/assets';

/** The dialogs that serve the whole client. */
export const foundationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'public/prefabs/Confirm': () => import('./dialogs/Confirm.layout'),
  'mainScene/prefabs/commonPrefab/tipsPrefab': () => import('./dialogs/tipsPrefab.layout'),
  'mainScene/prefabs/assemblingPrefab/asToastPrefab': () => import('./dialogs/asToastPrefab.layout'),
  'public/prefabs/Help': () => import('./dialogs/Help.layout'),
  'public/prefabs/clickTips': () => import('./dialogs/clickTips.layout'),
  'public/prefabs/tab/comTab1': () => import('./widgets/comTab1.layout'),
  'public/prefabs/tab/comTab2': () => import('./widgets/comTab2.layout'),
  'mainScene/prefabs/guidePrefab': () => import('./guide/guidePrefab.layout'),
  'mainScene/prefabs/guideHelpPrefab': () => import('./guide/guideHelpPrefab.layout'),
};
