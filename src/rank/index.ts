import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';

/** The leaderboards: their hub, the boards themselves, and what they bring. */
export const rankPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}rankPrefab/rankPrefab`]: () => import('./hub/rankPrefab.layout'),
  [`${folder}rankPrefab/pveFortRank/pveFortRank`]: () => import('./board/pveFortRank.layout'),
  [`${folder}rankPrefab/pvpPointsRaceRank/pvpPointsRaceRank`]: () => import('./board/pvpPointsRaceRank.layout'),
  [`${folder}rankPrefab/rankReward/rankReward`]: () => import('./rewards/rankReward.layout'),
  [`${folder}pveFortressAssault/pveFARankPrefab`]: () => import('./rewards/pveFARankPrefab.layout'),
  [`${folder}pveMobileFortressPrefab/pveMFRankPrefab`]: () => import('./rewards/pveMFRankPrefab.layout'),
  [`${folder}rankSinglePrefab/rankSinglePrefab`]: () => import('./single/rankSinglePrefab.layout'),
  [`${folder}rankSinglePrefab/rankSingleReward`]: () => import('./single/rankSingleReward.layout'),
};
