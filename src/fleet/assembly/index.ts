import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/assemblingPrefab/';

/** Taking units apart, putting them back to where they began, and many star-ups at once. */
export const assemblyPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}assemblingPrefab`]: () => import('./assemblingPrefab'),
  [`${folder}asDisassemblePrefab`]: () => import('./asDisassemblePrefab'),
  [`${folder}assemblingProfessionPrefab`]: () => import('./assemblingProfessionPrefab'),
  [`${folder}asRePreviewPrefab`]: () => import('./asRePreviewPrefab'),
  [`${folder}asRePreviewItemPrefab`]: () => import('./asRePreviewItemPrefab'),
  [`${folder}asInitPreviewPrefab`]: () => import('./asInitPreviewPrefab'),
  [`${folder}assemblingOneUpPrefab`]: () => import('./assemblingOneUpPrefab'),
};
