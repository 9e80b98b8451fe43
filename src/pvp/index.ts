import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';
const qualifying = `${folder}pvpQualifying/`;
const race = `${folder}pvpPointsRace/`;

/** Players against players: the arena and its ways to fight. */
export const pvpPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}pvpPrefab/pvpPrefab`]: () => import('./hub/pvpPrefab.layout'),
  [`${race}pvpPointsRace`]: () => import('./race/pvpPointsRace.layout'),
  [`${race}pvpPointsRaceRecord`]: () => import('./race/pvpPointsRaceRecord.layout'),
  [`${race}pvpPointsRaceReward`]: () => import('./race/pvpPointsRaceReward.layout'),
  [`${qualifying}pvpQualifying`]: () => import('./qualifying/pvpQualifying.layout'),
  [`${qualifying}pvpQualifyingGroup`]: () => import('./qualifying/pvpQualifyingGroup.layout'),
  [`${qualifying}pvpQualifyingBuy`]: () => import('./qualifying/pvpQualifyingBuy.layout'),
  [`${qualifying}pvpQualifyingReward`]: () => import('./qualifying/pvpQualifyingReward.layout'),
  [`${qualifying}pvpQualifyingRecord`]: () => import('./qualifying/pvpQualifyingRecord.layout'),
};
