/*
 * Ties each prefab path to a function that imports the module behind it. Nothing loads while the
 * table is built: an import starts when its function is called, and the caller gets a promise of
 * the module. The paths are full ones without a file extension, so whoever looks one up has to
 * spell it exactly like the key.
 */
import type { PrefabModule } from '../engine/assets/assets';

/**
 * The three prefixes end in a slash because the keys append the prefab's name directly: this one
 * with `torvikPrefab` gives `mainScene/prefabs/torvikPrefab/torvikPrefab`.
 */
const folder = 'mainScene/prefabs/torvikPrefab/';
const handbook = 'mainScene/prefabs/handbookPrefab/';
const growth = 'mainScene/prefabs/CardDetails/cardProperty/';

/** The unit screen, its panels and the popups of growing units. */
export const unitPrefabs: Record<string, () => Promise<PrefabModule>> = {
  // The key leaves out the `.layout` of the module's name. Import paths are written out as
  // literals, which lets a bundler find each module and split it off.
  [`${folder}torvikPrefab`]: () => import('./torvikPrefab.layout'),
  [`${folder}torvikHeroSelectPrefab`]: () => import('./roster/torvikHeroSelectPrefab'),
  [`${folder}torvikSelectRacePrefab`]: () => import('./roster/torvikSelectRacePrefab'),
  [`${folder}torvikSelectJobPrefab`]: () => import('./roster/torvikSelectJobPrefab'),
  [`${folder}torvikAddHeroBag`]: () => import('./roster/torvikAddHeroBag'),
  [`${folder}torvikHeroDataPrefab`]: () => import('./growth/torvikHeroDataPrefab.layout'),
  [`${folder}torvikHeroAttrPrefab`]: () => import('./growth/torvikHeroAttrPrefab'),
  [`${folder}torvikUpStarPrefab`]: () => import('./star/torvikUpStarPrefab.layout'),
  [`${folder}torvikReformPrefab`]: () => import('./reform/torvikReformPrefab'),
  [`${folder}torvikReformItem`]: () => import('./reform/torvikReformItem'),
  [`${folder}torvikReformSelHeroPrefab`]: () => import('./reform/torvikReformSelHeroPrefab'),
  [`${folder}torvikReformSkillPrefab`]: () => import('./reform/torvikReformSkillPrefab'),
  [`${folder}torvikReformSkillPrePrefab`]: () => import('./reform/torvikReformSkillPrePrefab'),
  [`${folder}torvikReformSkillUpPrePrefab`]: () => import('./reform/torvikReformSkillUpPrePrefab'),
  [`${handbook}handbookPrefab`]: () => import('./handbook/handbookPrefab'),
  [`${handbook}handbookScreenPrefab`]: () => import('./handbook/handbookScreenPrefab'),
  [`${handbook}handbookInfoPrefab`]: () => import('./handbook/handbookInfoPrefab'),
  [`${handbook}handbookInfoDataPrefab`]: () => import('./handbook/handbookInfoDataPrefab'),
  [`${handbook}handbookDataPrefab`]: () => import('./handbook/handbookDataPrefab'),
  [`${handbook}handbookCollectPrefab`]: () => import('./handbook/handbookCollectPrefab'),
  [`${handbook}handbookTipsPrefab`]: () => import('./handbook/handbookTipsPrefab'),
  [`${handbook}handbookGlobalPrefab`]: () => import('./handbook/handbookGlobalPrefab'),
  [`${growth}card_tips`]: () => import('./growth/card_tips'),
  // Prefix and source folder are independent: this key lies under `cardProperty/`, its module
  // under `./rise`. Moving a module changes the import alone; the key has to stay as callers know
  // it.
  [`${growth}card_step_up`]: () => import('./rise/card_step_up'),
  [`${growth}card_step_success`]: () => import('./rise/card_step_success'),
  [`${growth}card_skill_success`]: () => import('./rise/card_skill_success'),
  [`${growth}card_star_success`]: () => import('./rise/card_star_success'),
  'mainScene/prefabs/robotPrefab/card': () => import('./pieces/cardItem'),
  'mainScene/prefabs/fetterPrefab/fetterPrefab': () => import('./bonds/fetterPrefab'),
  'public/prefabs/cardSkill/skill_details': () => import('./skill/skill_details'),
};
