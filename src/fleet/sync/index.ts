/*
 * Maps each prefab path of the sync centre to a function that imports its module, so a popup's
 * code is asked for only when its function is called. The keys must equal the paths used for
 * opening, such as the folder plus syncBreachSucc in syncBreachLevel; a new popup needs its entry
 * here.
 */
import type { PrefabModule } from '../../engine/assets/assets';
import { folder } from './paths';

/** The sync centre and its popups. */
export const syncPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}syncDataPrefab`]: () => import('./syncDataPrefab'),
  [`${folder}syncBreachLevel`]: () => import('./level/syncBreachLevel'),
  [`${folder}syncBreachSucc`]: () => import('./level/syncBreachSucc'),
  [`${folder}syncUpgrade`]: () => import('./level/syncUpgrade'),
  [`${folder}syncTarget`]: () => import('./slots/syncTarget'),
  [`${folder}syncTargetSelect`]: () => import('./slots/syncTargetSelect'),
  [`${folder}syncTargetDel`]: () => import('./slots/syncTargetDel'),
  [`${folder}syncUnlock`]: () => import('./slots/syncUnlock'),
  [`${folder}syncCleanCD`]: () => import('./slots/syncCleanCD'),
  [`${folder}syncLink`]: () => import('./link/syncLink'),
  [`${folder}syncLinkReward`]: () => import('./link/syncLinkReward'),
  [`${folder}syncLinkHelp`]: () => import('./link/syncLinkHelp'),
};
