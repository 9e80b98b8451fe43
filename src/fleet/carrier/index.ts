/*
 * Maps the path of each carrier prefab to a function that imports its module, so a screen's code
 * is fetched when its entry is called and not when this table is loaded. Most entries import a
 * module whose default export is the layout. The gain bands live together in one module under
 * separate names, so their entries await that module and wrap one band as the default.
 */
import type { PrefabModule } from '../../engine/assets/assets';

/**
 * The prefixes below are joined into the keys, for example
 * mainScene/prefabs/carrierPrefab/carrierPage/carrierPageSuccPrefab. Callers load by that full
 * string, so changing a prefix changes what they must ask for.
 */
const folder = 'mainScene/prefabs/carrierPrefab/';
const tactics = `${folder}carrierTactics/`;
const captain = `${folder}carrierCaptain/`;
const studies = `${folder}commander/`;
const ships = `${folder}carrierPage/`;

/** The bands that tell what the fleet has gained. */
const gains = () => import('./gains/gainBands');

/** The bridge and what it leads to. */
export const carrierPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}carrierTeamPrefab`]: () => import('./carrierTeamPrefab'),

  [`${ships}carrierTeamDetailPrefab`]: () => import('./ships/carrierTeamDetailPrefab'),
  [`${ships}carrierTeamDetailSkillPrefab`]: () => import('./ships/carrierTeamDetailSkillPrefab'),
  [`${ships}carrierPageScienceUnLockPrefab`]: () => import('./ships/carrierPageScienceUnLockPrefab'),
  // Repeated calls to gains share one module, since a dynamic import of the same path is evaluated
  // once.
  [`${ships}carrierPageScienceSuccPrefab`]: async () => ({ default: (await gains()).shipActive }),
  [`${ships}carrierPageScienceSkillSuccPrefab`]: async () => ({ default: (await gains()).skillActive }),
  [`${ships}carrierPageSuccPrefab`]: async () => ({ default: (await gains()).shipComplete }),

  [`${tactics}carrierTacticsPrefab`]: () => import('./tactics/carrierTacticsPrefab'),
  [`${tactics}carrierTacticsDetailsPrefab`]: () => import('./tactics/carrierTacticsDetailsPrefab'),
  [`${tactics}carrierTacticsFettersPrefab`]: () => import('./tactics/carrierTacticsFettersPrefab'),
  [`${tactics}carrierTacticsResetPrefab`]: () => import('./tactics/carrierTacticsResetPrefab'),
  [`${tactics}carrierTacticsResetSuccPrefab`]: () => import('./tactics/carrierTacticsResetSuccPrefab'),
  [`${tactics}carrierTacticsActiveSuccPrefab`]: async () => ({ default: (await gains()).tacticActive }),
  [`${tactics}carrierTacticsUpgradeSuccPrefab`]: async () => ({ default: (await gains()).tacticRaised }),
  [`${tactics}carrierTacticsGetSkillSuccPrefab`]: async () => ({ default: (await gains()).tacticEffect }),

  // carrierDetailScienceItem spells this path out in full when it sends the player to the rank
  // screen, so the two must change together.
  [`${captain}carrierTeamCaptainPrefab`]: () => import('./captain/carrierTeamCaptainPrefab'),
  [`${captain}carrierTeamCaptainStepPrefab`]: () => import('./captain/carrierTeamCaptainStepPrefab'),
  [`${captain}carrierCaptainSuccPrefab`]: async () => ({ default: (await gains()).promoted }),
  [`${captain}card_level_up`]: async () => ({ default: (await gains()).trained }),

  // The key says commander while the module sits in the study folder; the two paths are
  // independent, and callers depend on the key.
  [`${studies}knowledgePrefab`]: () => import('./study/knowledgePrefab'),
  [`${studies}commanderAttributePrefab`]: () => import('./study/commanderAttributePrefab'),
  [`${studies}commanderResetPrefab`]: () => import('./study/commanderResetPrefab'),
  [`${studies}commanderToastPrefab`]: () => import('./study/commanderToastPrefab'),
};
