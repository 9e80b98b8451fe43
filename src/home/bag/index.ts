/*
 * Maps each dialog's prefab path to a function that imports its module, so that nothing here loads
 * a dialog before its path is asked for.
 */
import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/bagPrefab/';

/** The bag and the dialogs that use what is in it. */
export const bagPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}bagPrefab`]: () => import('./bagPrefab'),
  [`${folder}itemPiece`]: () => import('./itemPiece'),
  [`${folder}itemUse`]: () => import('./itemUse'),
  [`${folder}itemUseSelect`]: () => import('./itemUseSelect'),
  [`${folder}itemFragmentUseSelect`]: () => import('./itemFragmentUseSelect'),
  // Both previews live among the item dialogs, yet answer to a path in the bag's folder.
  [`${folder}itemUserPreview`]: () => import('../items/info/itemUserPreview'),
  [`${folder}itemFragmentUsePreview`]: () => import('../items/info/itemFragmentUsePreview'),
};
