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
  [`${folder}pvePrefab/pvePrefab`]: () => import('./hub/pvePrefab.layout'),
  [`${folder}pveBattlePrefab/pveBattlePrefab`]: () => import('./everyday/pveBattlePrefab.layout'),
  [`${hunt}pveMAwarPrefab`]: () => import('./annihilation/pveMAwarPrefab.layout'),
  [`${hunt}pveMASweepPrefab`]: () => import('./annihilation/pveMASweepPrefab.layout'),
  [`${hunt}pveMAnewsPrefab`]: () => import('./annihilation/pveMAnewsPrefab.layout'),
  [`${hunt}pveMArankReward`]: () => import('./annihilation/pveMArankReward.layout'),
  [`${hunt}pveMACurrentScore`]: () => import('./annihilation/pveMACurrentScore.layout'),
  [`${drill}pveVirtualDrill`]: () => import('./drill/pveVirtualDrill.layout'),
  [`${drill}pveVirtualDrillReward`]: () => import('./drill/pveVirtualDrillReward.layout'),
  [`${fortress}pveFortressAssaultPrefab`]: () => import('./fortress/pveFortressAssaultPrefab.layout'),
  [`${fortress}pveSweepPrefab`]: () => import('./fortress/pveSweepPrefab.layout'),
  [`${fortress}pveFASelectSkill`]: () => import('./fortress/pveFASelectSkill.layout'),
  [`${fortress}pveFASkillList`]: () => import('./fortress/pveFASkillList.layout'),
  [`${fortress}pveFABattleWave`]: () => import('./fortress/pveFABattleWave.layout'),
  [`${boss}pveMobileFortressPrefab`]: () => import('./worldBoss/pveMobileFortressPrefab.layout'),
  [`${boss}pveMFnewsPrefab`]: () => import('./worldBoss/pveMFnewsPrefab.layout'),
  [`${boss}pveMFHurtsPrefab`]: () => import('./worldBoss/pveMFHurtsPrefab.layout'),
  [`${boss}pveMFHurtRewardPrefab`]: () => import('./worldBoss/pveMFHurtRewardPrefab.layout'),
  [`${rifts}pveSpaceTimePrefab`]: () => import('./rifts/pveSpaceTimePrefab.layout'),
  [`${rifts}pveSpaceTimeSweepPrefab`]: () => import('./rifts/pveSpaceTimeSweepPrefab.layout'),
  [`${rifts}pveSTStarRewardPrefab`]: () => import('./rifts/pveSTStarRewardPrefab.layout'),
  [`${rifts}pveSTDetailEmbattle`]: () => import('./rifts/pveSTDetailEmbattle.layout'),
  [`${war}pveDimensionWar1`]: () => import('./dimension/pveDimensionWar1.layout'),
  [`${war}DimensionWarBattle`]: () => import('./dimension/DimensionWarBattle.layout'),
  [`${war}DimensionWarRepair`]: () => import('./dimension/DimensionWarRepair.layout'),
  [`${war}DimensionWarSupport`]: () => import('./dimension/DimensionWarSupport.layout'),
  [`${war}DimensionWarShop`]: () => import('./dimension/DimensionWarShop.layout'),
  [`${war}DimensionWarSpoils`]: () => import('./dimension/DimensionWarSpoils.layout'),
  [`${war}DimensionWarMaterial`]: () => import('./dimension/DimensionWarMaterial.layout'),
  [`${war}DimensionDifficulty`]: () => import('./dimension/DimensionDifficulty.layout'),
  [`${war}DimensionWarPass`]: () => import('./dimension/DimensionWarPass.layout'),
  [`${war}DimensionWarCardInfo`]: () => import('./dimension/DimensionWarCardInfo.layout'),
};
