import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';
const qualifying = `${folder}pvpQualifying/`;
const elite = `${folder}pvpElite/`;
const race = `${folder}pvpPointsRace/`;

/** Players against players: the arena and its ways to fight. */
export const pvpPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}pvpPrefab/pvpPrefab`]: () => import('./hub/pvpPrefab.layout'),
  [`${race}pvpPointsRace`]: () => import('./race/pvpPointsRace.layout'),
  [`${race}pvpPointsRaceRecord`]: () => import('./race/pvpPointsRaceRecord'),
  [`${race}pvpPointsRaceReward`]: () => import('./race/pvpPointsRaceReward'),
  [`${qualifying}pvpQualifying`]: () => import('./qualifying/pvpQualifying.layout'),
  [`${qualifying}pvpQualifyingGroup`]: () => import('./qualifying/pvpQualifyingGroup'),
  [`${qualifying}pvpQualifyingBuy`]: () => import('./qualifying/pvpQualifyingBuy'),
  [`${qualifying}pvpQualifyingReward`]: () => import('./qualifying/pvpQualifyingReward'),
  [`${qualifying}pvpQualifyingRecord`]: () => import('./qualifying/pvpQualifyingRecord'),
  [`${elite}pvpElite`]: () => import('./elite/pvpElite'),
  [`${elite}pvpEliteHall`]: () => import('./elite/pvpEliteHall'),
  [`${elite}pvpEliteInteract`]: () => import('./elite/pvpEliteInteract'),
  [`${elite}pvpEliteInteractBet`]: () => import('./elite/pvpEliteInteractBet'),
  [`${elite}pvpEliteSchedule`]: () => import('./elite/pvpEliteSchedule'),
  [`${elite}pvpEliteTask`]: () => import('./elite/pvpEliteTask'),
  [`${elite}pvpEliteRecord`]: () => import('./elite/pvpEliteRecord'),
  [`${elite}pvpElitePreview`]: () => import('./elite/pvpElitePreview'),
  [`${elite}pvpEliteStart`]: () => import('./elite/pvpEliteStart'),
  [`${elite}pvpEliteRank123`]: () => import('./elite/pvpEliteRank123'),
  [`${elite}pvpEliteEnd`]: () => import('./elite/pvpEliteEnd'),
  [`${elite}pvpEliteNotMatch`]: () => import('./elite/pvpEliteNotMatch'),
};
