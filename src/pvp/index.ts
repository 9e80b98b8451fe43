import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';
const qualifying = `${folder}pvpQualifying/`;
const elite = `${folder}pvpElite/`;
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
  [`${elite}pvpElite`]: () => import('./elite/pvpElite.layout'),
  [`${elite}pvpEliteHall`]: () => import('./elite/pvpEliteHall.layout'),
  [`${elite}pvpEliteInteract`]: () => import('./elite/pvpEliteInteract.layout'),
  [`${elite}pvpEliteInteractBet`]: () => import('./elite/pvpEliteInteractBet.layout'),
  [`${elite}pvpEliteSchedule`]: () => import('./elite/pvpEliteSchedule.layout'),
  [`${elite}pvpEliteTask`]: () => import('./elite/pvpEliteTask.layout'),
  [`${elite}pvpEliteRecord`]: () => import('./elite/pvpEliteRecord.layout'),
  [`${elite}pvpElitePreview`]: () => import('./elite/pvpElitePreview.layout'),
  [`${elite}pvpEliteStart`]: () => import('./elite/pvpEliteStart.layout'),
  [`${elite}pvpEliteRank123`]: () => import('./elite/pvpEliteRank123.layout'),
  [`${elite}pvpEliteEnd`]: () => import('./elite/pvpEliteEnd.layout'),
  [`${elite}pvpEliteNotMatch`]: () => import('./elite/pvpEliteNotMatch.layout'),
};
