import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';
const race = `${folder}pvpPointsRace/`;

/** Players against players: the arena and its ways to fight. */
export const pvpPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}pvpPrefab/pvpPrefab`]: () => import('./hub/pvpPrefab.layout'),
  [`${race}pvpPointsRace`]: () => import('./race/pvpPointsRace.layout'),
  [`${race}pvpPointsRaceRecord`]: () => import('./race/pvpPointsRaceRecord.layout'),
  [`${race}pvpPointsRaceReward`]: () => import('./race/pvpPointsRaceReward.layout'),
};
