/*
 * Maps prefab paths to dynamic imports, so a screen's module is fetched only when its function is
 * called. The keys are full paths, the same spelling that openRanks and rankReward pass to the
 * loader, so a changed key needs the same change in its callers.
 */
import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';

/** The leaderboards: their hub, the boards themselves, and what they bring. */
export const rankPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}rankPrefab/rankPrefab`]: () => import('./hub/rankPrefab'),
  [`${folder}rankPrefab/pveFortRank/pveFortRank`]: () => import('./board/pveFortRank'),
  [`${folder}rankPrefab/pvpPointsRaceRank/pvpPointsRaceRank`]: () => import('./board/pvpPointsRaceRank'),
  [`${folder}rankPrefab/rankReward/rankReward`]: () => import('./rewards/rankReward'),
  [`${folder}pveFortressAssault/pveFARankPrefab`]: () => import('./rewards/pveFARankPrefab'),
  [`${folder}pveMobileFortressPrefab/pveMFRankPrefab`]: () => import('./rewards/pveMFRankPrefab'),
  [`${folder}rankSinglePrefab/rankSinglePrefab`]: () => import('./single/rankSinglePrefab'),
  [`${folder}rankSinglePrefab/rankSingleReward`]: () => import('./single/rankSingleReward'),
};
