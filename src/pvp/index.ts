/*
 * Maps the prefab path of each arena screen and popup to a function that imports its module.
 * Building the table loads nothing: an import runs only when its function is called, so a screen's
 * code can wait until somebody opens it. The keys are the strings that openers pass on, for
 * example 'mainScene/prefabs/pvpQualifying/pvpQualifyingBuy' from the ladder screen, so a changed
 * key breaks its openers.
 */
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
  // The layout module is the one to import: it brings in the screen's class and joins both in its
  // default export.
  [`${qualifying}pvpQualifying`]: () => import('./qualifying/pvpQualifying.layout'),
  [`${qualifying}pvpQualifyingGroup`]: () => import('./qualifying/pvpQualifyingGroup'),
  [`${qualifying}pvpQualifyingBuy`]: () => import('./qualifying/pvpQualifyingBuy'),
  [`${qualifying}pvpQualifyingReward`]: () => import('./qualifying/pvpQualifyingReward'),
  [`${qualifying}pvpQualifyingRecord`]: () => import('./qualifying/pvpQualifyingRecord'),
  [`${elite}pvpElite`]: () => import('./elite/pvpElite'),
  // The key stays flat while the source lies in a subfolder; moving the source changes the import
  // alone.
  [`${elite}pvpEliteHall`]: () => import('./elite/hall/pvpEliteHall'),
  [`${elite}pvpEliteInteract`]: () => import('./elite/stands/pvpEliteInteract'),
  [`${elite}pvpEliteInteractBet`]: () => import('./elite/stands/pvpEliteInteractBet'),
  [`${elite}pvpEliteSchedule`]: () => import('./elite/bracket/pvpEliteSchedule'),
  [`${elite}pvpEliteTask`]: () => import('./elite/hall/pvpEliteTask'),
  [`${elite}pvpEliteRecord`]: () => import('./elite/ownMatches/pvpEliteRecord'),
  [`${elite}pvpElitePreview`]: () => import('./elite/notices/pvpElitePreview'),
  [`${elite}pvpEliteStart`]: () => import('./elite/notices/pvpEliteStart'),
  [`${elite}pvpEliteRank123`]: () => import('./elite/hall/pvpEliteRank123'),
  [`${elite}pvpEliteEnd`]: () => import('./elite/notices/pvpEliteEnd'),
  [`${elite}pvpEliteNotMatch`]: () => import('./elite/notices/pvpEliteNotMatch'),
};
