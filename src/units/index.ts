import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/torvikPrefab/';
const handbook = 'mainScene/prefabs/handbookPrefab/';
const growth = 'mainScene/prefabs/CardDetails/cardProperty/';

/** The unit screen, its panels and the popups of growing units. */
export const unitPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}torvikPrefab`]: () => import('./torvikPrefab.layout'),
  [`${folder}torvikHeroSelectPrefab`]: () => import('./roster/torvikHeroSelectPrefab.layout'),
  [`${folder}torvikSelectRacePrefab`]: () => import('./roster/torvikSelectRacePrefab.layout'),
  [`${folder}torvikSelectJobPrefab`]: () => import('./roster/torvikSelectJobPrefab.layout'),
  [`${folder}torvikAddHeroBag`]: () => import('./roster/torvikAddHeroBag.layout'),
  [`${folder}torvikHeroDataPrefab`]: () => import('./growth/torvikHeroDataPrefab.layout'),
  [`${folder}torvikHeroAttrPrefab`]: () => import('./growth/torvikHeroAttrPrefab.layout'),
  [`${folder}torvikUpStarPrefab`]: () => import('./star/torvikUpStarPrefab.layout'),
  [`${folder}torvikReformPrefab`]: () => import('./reform/torvikReformPrefab.layout'),
  [`${folder}torvikReformItem`]: () => import('./reform/torvikReformItem.layout'),
  [`${folder}torvikReformSelHeroPrefab`]: () => import('./reform/torvikReformSelHeroPrefab.layout'),
  [`${folder}torvikReformSkillPrefab`]: () => import('./reform/torvikReformSkillPrefab.layout'),
  [`${folder}torvikReformSkillPrePrefab`]: () => import('./reform/torvikReformSkillPrePrefab.layout'),
  [`${folder}torvikReformSkillUpPrePrefab`]: () => import('./reform/torvikReformSkillUpPrePrefab.layout'),
  [`${handbook}handbookPrefab`]: () => import('./handbook/handbookPrefab.layout'),
  [`${handbook}handbookScreenPrefab`]: () => import('./handbook/handbookScreenPrefab.layout'),
  [`${handbook}handbookInfoPrefab`]: () => import('./handbook/handbookInfoPrefab.layout'),
  [`${handbook}handbookInfoDataPrefab`]: () => import('./handbook/handbookInfoDataPrefab.layout'),
  [`${handbook}handbookDataPrefab`]: () => import('./handbook/handbookDataPrefab.layout'),
  [`${handbook}handbookCollectPrefab`]: () => import('./handbook/handbookCollectPrefab.layout'),
  [`${handbook}handbookTipsPrefab`]: () => import('./handbook/handbookTipsPrefab.layout'),
  [`${handbook}handbookGlobalPrefab`]: () => import('./handbook/handbookGlobalPrefab.layout'),
  [`${growth}card_tips`]: () => import('./growth/card_tips.layout'),
  [`${growth}card_step_up`]: () => import('./rise/card_step_up.layout'),
  [`${growth}card_step_success`]: () => import('./rise/card_step_success.layout'),
  [`${growth}card_skill_success`]: () => import('./rise/card_skill_success.layout'),
  [`${growth}card_star_success`]: () => import('./rise/card_star_success.layout'),
  'mainScene/prefabs/robotPrefab/card': () => import('./pieces/cardItem.layout'),
  'mainScene/prefabs/fetterPrefab/fetterPrefab': () => import('./bonds/fetterPrefab.layout'),
  'public/prefabs/cardSkill/skill_details': () => import('./skill/skill_details.layout'),
};
