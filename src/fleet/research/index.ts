/*
 * Ties the path of each lab screen to a function that imports its module, so a screen's code is
 * loaded only when it is asked for.
 */
import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/reserchPrefab/';

/** The research lab of the space port. */
export const researchPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}reserchPrefab`]: () => import('./reserchPrefab'),
  [`${folder}reserchDetailsPrefab`]: () => import('./reserchDetailsPrefab'),
  [`${folder}reserchLockTips`]: () => import('./reserchLockTips'),
  [`${folder}reserchTaskListPrefab`]: () => import('./reserchTaskListPrefab'),
};
