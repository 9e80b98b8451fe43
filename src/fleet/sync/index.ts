import type { PrefabModule } from '../../engine/assets/assets';
import { folder } from './paths';

/** The sync centre and its popups. */
export const syncPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}syncDataPrefab`]: () => import('./syncDataPrefab.layout'),
  [`${folder}syncBreachLevel`]: () => import('./level/syncBreachLevel.layout'),
  [`${folder}syncUpgrade`]: () => import('./level/syncUpgrade.layout'),
  [`${folder}syncTarget`]: () => import('./slots/syncTarget.layout'),
  [`${folder}syncTargetSelect`]: () => import('./slots/syncTargetSelect.layout'),
  [`${folder}syncTargetDel`]: () => import('./slots/syncTargetDel.layout'),
  [`${folder}syncUnlock`]: () => import('./slots/syncUnlock.layout'),
  [`${folder}syncCleanCD`]: () => import('./slots/syncCleanCD.layout'),
  [`${folder}syncLink`]: () => import('./link/syncLink.layout'),
  [`${folder}syncLinkReward`]: () => import('./link/syncLinkReward.layout'),
  [`${folder}syncLinkHelp`]: () => import('./link/syncLinkHelp.layout'),
};
