import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/reserchPrefab/';

/** The research lab of the space port. */
export const researchPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}reserchPrefab`]: () => import('./reserchPrefab.layout'),
  [`${folder}reserchDetailsPrefab`]: () => import('./reserchDetailsPrefab.layout'),
  [`${folder}reserchLockTips`]: () => import('./reserchLockTips.layout'),
  [`${folder}reserchTaskListPrefab`]: () => import('./reserchTaskListPrefab.layout'),
};
