/*
 * Maps the path of each prefab of the sorties to a function that imports its module. Nothing is
 * loaded until such a function is called, and a failed import reaches the caller as a rejected
 * promise, since nothing here catches it. The import paths are written out as plain strings
 * because bundlers need them so to split the modules into chunks.
 */
import type { PrefabModule } from '../engine/assets/assets';

/**
 * This and the folders built on it end with a slash, so a prefab's name can follow directly.
 */
const folder = 'mainScene/prefabs/';
const hunt = `${folder}pveMAwarPrefab/`;
const drill = `${folder}pveVirtualDrill/`;
const fortress = `${folder}pveFortressAssault/`;
/**
 * The space-time rifts, which are PLANE in ENUM_PVE_TYPE. The type called RIFT there belongs to
 * the dimension war, the folder below.
 */
const rifts = `${folder}pveSpaceTimePrefab/`;
const war = `${folder}pveDimensionWar/`;
const boss = `${folder}pveMobileFortressPrefab/`;

/** The sorties: their hub and its modes. */
export const pvePrefabs: Record<string, () => Promise<PrefabModule>> = {
  // The keys are plain strings to the compiler: a mistyped path is not reported and a lookup with
  // it gives undefined. Of two equal keys the later one would win.
  [`${folder}pvePrefab/pvePrefab`]: () => import('./hub/pvePrefab'),
  [`${folder}pveBattlePrefab/pveBattlePrefab`]: () => import('./everyday/pveBattlePrefab'),
  [`${hunt}pveMAwarPrefab`]: () => import('./annihilation/pveMAwarPrefab'),
  [`${hunt}pveMASweepPrefab`]: () => import('./annihilation/pveMASweepPrefab'),
  [`${hunt}pveMAnewsPrefab`]: () => import('./annihilation/pveMAnewsPrefab'),
  [`${hunt}pveMArankReward`]: () => import('./annihilation/pveMArankReward'),
  [`${hunt}pveMACurrentScore`]: () => import('./annihilation/pveMACurrentScore'),
  [`${drill}pveVirtualDrill`]: () => import('./drill/pveVirtualDrill'),
  [`${drill}pveVirtualDrillReward`]: () => import('./drill/pveVirtualDrillReward'),
  // The module imported here ends in .layout, but the key leaves that ending out.
  [`${fortress}pveFortressAssaultPrefab`]: () => import('./fortressAssault/pveFortressAssaultPrefab.layout'),
  [`${fortress}pveSweepPrefab`]: () => import('./fortressAssault/pveSweepPrefab'),
  [`${fortress}pveFASelectSkill`]: () => import('./fortressAssault/pveFASelectSkill'),
  [`${fortress}pveFASkillList`]: () => import('./fortressAssault/pveFASkillList'),
  [`${fortress}pveFABattleWave`]: () => import('./fortressAssault/pveFABattleWave'),
  [`${boss}pveMobileFortressPrefab`]: () => import('./mobileFortress/pveMobileFortressPrefab.layout'),
  [`${boss}pveMFnewsPrefab`]: () => import('./mobileFortress/pveMFnewsPrefab'),
  [`${boss}pveMFHurtsPrefab`]: () => import('./mobileFortress/pveMFHurtsPrefab'),
  [`${boss}pveMFHurtRewardPrefab`]: () => import('./mobileFortress/pveMFHurtRewardPrefab'),
  [`${rifts}pveSpaceTimePrefab`]: () => import('./rifts/pveSpaceTimePrefab.layout'),
  [`${rifts}pveSpaceTimeSweepPrefab`]: () => import('./rifts/pveSpaceTimeSweepPrefab'),
  [`${rifts}pveSTStarRewardPrefab`]: () => import('./rifts/pveSTStarRewardPrefab'),
  [`${rifts}pveSTDetailEmbattle`]: () => import('./rifts/pveSTDetailEmbattle'),
  [`${war}pveDimensionWar1`]: () => import('./dimensionWar/map/pveDimensionWar1.layout'),
  // The keys of the dimension war are flat, while the modules are spread over map, stops, unit and
  // the folder itself; moving a module changes the import and not the key.
  [`${war}DimensionWarBattle`]: () => import('./dimensionWar/stops/DimensionWarBattle'),
  [`${war}DimensionWarRepair`]: () => import('./dimensionWar/stops/DimensionWarRepair'),
  [`${war}DimensionWarSupport`]: () => import('./dimensionWar/stops/DimensionWarSupport'),
  [`${war}DimensionWarShop`]: () => import('./dimensionWar/stops/DimensionWarShop'),
  [`${war}DimensionWarSpoils`]: () => import('./dimensionWar/stops/DimensionWarSpoils'),
  [`${war}DimensionWarMaterial`]: () => import('./dimensionWar/DimensionWarMaterial'),
  [`${war}DimensionDifficulty`]: () => import('./dimensionWar/DimensionDifficulty'),
  [`${war}DimensionWarPass`]: () => import('./dimensionWar/stops/DimensionWarPass'),
  [`${war}DimensionWarCardInfo`]: () => import('./dimensionWar/unit/DimensionWarCardInfo'),
};
