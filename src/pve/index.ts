import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';
const hunt = `${folder}pveMAwarPrefab/`;
const drill = `${folder}pveVirtualDrill/`;
const fortress = `${folder}pveFortressAssault/`;
const rifts = `${folder}pveSpaceTimePrefab/`;
const war = `${folder}pveDimensionWar/`;
const boss = `${folder}pveMobileFortressPrefab/`;

/** The sorties: their hub and its modes. */
export const pvePrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}pvePrefab/pvePrefab`]: () => import('./hub/pvePrefab'),
  [`${folder}pveBattlePrefab/pveBattlePrefab`]: () => import('./everyday/pveBattlePrefab'),
  [`${hunt}pveMAwarPrefab`]: () => import('./annihilation/pveMAwarPrefab'),
  [`${hunt}pveMASweepPrefab`]: () => import('./annihilation/pveMASweepPrefab'),
  [`${hunt}pveMAnewsPrefab`]: () => import('./annihilation/pveMAnewsPrefab'),
  [`${hunt}pveMArankReward`]: () => import('./annihilation/pveMArankReward'),
  [`${hunt}pveMACurrentScore`]: () => import('./annihilation/pveMACurrentScore'),
  [`${drill}pveVirtualDrill`]: () => import('./drill/pveVirtualDrill'),
  [`${drill}pveVirtualDrillReward`]: () => import('./drill/pveVirtualDrillReward'),
  [`${fortress}pveFortressAssaultPrefab`]: () => import('./fortress/pveFortressAssaultPrefab.layout'),
  [`${fortress}pveSweepPrefab`]: () => import('./fortress/pveSweepPrefab'),
  [`${fortress}pveFASelectSkill`]: () => import('./fortress/pveFASelectSkill'),
  [`${fortress}pveFASkillList`]: () => import('./fortress/pveFASkillList'),
  [`${fortress}pveFABattleWave`]: () => import('./fortress/pveFABattleWave'),
  [`${boss}pveMobileFortressPrefab`]: () => import('./worldBoss/pveMobileFortressPrefab.layout'),
  [`${boss}pveMFnewsPrefab`]: () => import('./worldBoss/pveMFnewsPrefab'),
  [`${boss}pveMFHurtsPrefab`]: () => import('./worldBoss/pveMFHurtsPrefab'),
  [`${boss}pveMFHurtRewardPrefab`]: () => import('./worldBoss/pveMFHurtRewardPrefab'),
  [`${rifts}pveSpaceTimePrefab`]: () => import('./rifts/pveSpaceTimePrefab.layout'),
  [`${rifts}pveSpaceTimeSweepPrefab`]: () => import('./rifts/pveSpaceTimeSweepPrefab'),
  [`${rifts}pveSTStarRewardPrefab`]: () => import('./rifts/pveSTStarRewardPrefab'),
  [`${rifts}pveSTDetailEmbattle`]: () => import('./rifts/pveSTDetailEmbattle'),
  [`${war}pveDimensionWar1`]: () => import('./dimension/pveDimensionWar1.layout'),
  [`${war}DimensionWarBattle`]: () => import('./dimension/DimensionWarBattle'),
  [`${war}DimensionWarRepair`]: () => import('./dimension/DimensionWarRepair'),
  [`${war}DimensionWarSupport`]: () => import('./dimension/DimensionWarSupport'),
  [`${war}DimensionWarShop`]: () => import('./dimension/DimensionWarShop'),
  [`${war}DimensionWarSpoils`]: () => import('./dimension/DimensionWarSpoils'),
  [`${war}DimensionWarMaterial`]: () => import('./dimension/DimensionWarMaterial'),
  [`${war}DimensionDifficulty`]: () => import('./dimension/DimensionDifficulty'),
  [`${war}DimensionWarPass`]: () => import('./dimension/DimensionWarPass'),
  [`${war}DimensionWarCardInfo`]: () => import('./dimension/DimensionWarCardInfo'),
};
