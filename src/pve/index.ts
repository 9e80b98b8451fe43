import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';

/** The sorties: their hub and its modes. */
export const pvePrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}pvePrefab/pvePrefab`]: () => import('./hub/pvePrefab.layout'),
  [`${folder}pveBattlePrefab/pveBattlePrefab`]: () => import('./everyday/pveBattlePrefab.layout'),
};
