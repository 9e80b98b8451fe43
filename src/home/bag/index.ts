import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/bagPrefab/';

/** The bag and the dialogs that use what is in it. */
export const bagPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}bagPrefab`]: () => import('./bagPrefab.layout'),
  [`${folder}itemPiece`]: () => import('./itemPiece.layout'),
  [`${folder}itemUse`]: () => import('./itemUse.layout'),
  [`${folder}itemUseSelect`]: () => import('./itemUseSelect.layout'),
  [`${folder}itemFragmentUseSelect`]: () => import('./itemFragmentUseSelect.layout'),
  [`${folder}itemUserPreview`]: () => import('../items/itemUserPreview.layout'),
  [`${folder}itemFragmentUsePreview`]: () => import('../items/itemFragmentUsePreview.layout'),
};
