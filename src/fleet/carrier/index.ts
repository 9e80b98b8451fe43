import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/carrierPrefab/';
const tactics = `${folder}carrierTactics/`;
const captain = `${folder}carrierCaptain/`;
const studies = `${folder}commander/`;
const ships = `${folder}carrierPage/`;

/** One of the bands that tell what the fleet has gained. */
const gain = (name: keyof typeof import('./gains/fleetGains.layout')) => async (): Promise<PrefabModule> => ({
  default: (await import('./gains/fleetGains.layout'))[name],
});

/** The bridge and what it leads to. */
export const carrierPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}carrierTeamPrefab`]: () => import('./carrierTeamPrefab.layout'),

  [`${ships}carrierTeamDetailPrefab`]: () => import('./ships/carrierTeamDetailPrefab.layout'),
  [`${ships}carrierTeamDetailSkillPrefab`]: () => import('./ships/carrierTeamDetailSkillPrefab.layout'),
  [`${ships}carrierPageScienceUnLockPrefab`]: () => import('./ships/carrierPageScienceUnLockPrefab.layout'),
  [`${ships}carrierPageScienceSuccPrefab`]: gain('shipActive'),
  [`${ships}carrierPageScienceSkillSuccPrefab`]: gain('skillActive'),
  [`${ships}carrierPageSuccPrefab`]: gain('shipComplete'),

  [`${tactics}carrierTacticsPrefab`]: () => import('./tactics/carrierTacticsPrefab.layout'),
  [`${tactics}carrierTacticsDetailsPrefab`]: () => import('./tactics/carrierTacticsDetailsPrefab.layout'),
  [`${tactics}carrierTacticsFettersPrefab`]: () => import('./tactics/carrierTacticsFettersPrefab.layout'),
  [`${tactics}carrierTacticsResetPrefab`]: () => import('./tactics/carrierTacticsResetPrefab.layout'),
  [`${tactics}carrierTacticsResetSuccPrefab`]: () => import('./tactics/carrierTacticsResetSuccPrefab.layout'),
  [`${tactics}carrierTacticsActiveSuccPrefab`]: gain('tacticActive'),
  [`${tactics}carrierTacticsUpgradeSuccPrefab`]: gain('tacticRaised'),
  [`${tactics}carrierTacticsGetSkillSuccPrefab`]: gain('tacticEffect'),

  [`${captain}carrierTeamCaptainPrefab`]: () => import('./captain/carrierTeamCaptainPrefab.layout'),
  [`${captain}carrierTeamCaptainStepPrefab`]: () => import('./captain/carrierTeamCaptainStepPrefab.layout'),
  [`${captain}carrierCaptainSuccPrefab`]: gain('promoted'),

  [`${studies}knowledgePrefab`]: () => import('./study/knowledgePrefab.layout'),
  [`${studies}commanderAttributePrefab`]: () => import('./study/commanderAttributePrefab.layout'),
  [`${studies}commanderResetPrefab`]: () => import('./study/commanderResetPrefab.layout'),
  [`${studies}commanderToastPrefab`]: () => import('./study/commanderToastPrefab.layout'),
};
