import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/assemblingPrefab/';

/** Taking units apart, putting them back to where they began, and many star-ups at once. */
export const assemblyPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}assemblingPrefab`]: () => import('./assemblingPrefab.layout'),
  [`${folder}asDisassemblePrefab`]: () => import('./asDisassemblePrefab.layout'),
  [`${folder}assemblingProfessionPrefab`]: () => import('./assemblingProfessionPrefab.layout'),
  [`${folder}asRePreviewPrefab`]: () => import('./asRePreviewPrefab.layout'),
  [`${folder}asRePreviewItemPrefab`]: () => import('./asRePreviewItemPrefab.layout'),
  [`${folder}asInitPreviewPrefab`]: () => import('./asInitPreviewPrefab.layout'),
  [`${folder}assemblingOneUpPrefab`]: () => import('./assemblingOneUpPrefab.layout'),
};
