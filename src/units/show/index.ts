import type { PrefabModule } from '../../engine/assets/assets';

/** The showroom of a unit. */
export const showPrefabs: Record<string, () => Promise<PrefabModule>> = {
  '3dprefabs/hero3d_002': () => import('./hero3d_002'),
};
