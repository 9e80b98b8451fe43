/*
 * Maps the path of each robot prefab to a function that imports its module. Nothing is imported
 * until a function is called, so a screen's code loads when it is first needed.
 */
import type { PrefabModule } from '../../engine/assets/assets';

/**
 * Ends in a slash, as the names are joined straight to it.
 */
const folder = 'mainScene/prefabs/carrierPrefab/reinforce/';

/** The factory of the support robots. */
export const robotPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}reinforcePrefab`]: () => import('./screen/reinforcePrefab'),
  [`${folder}reinforceFactoryPrefab`]: () => import('./pieces/reinforceFactoryPrefab'),
  // `SkillWords` spells out this same path when it loads the tip, so the two must change together.
  [`${folder}reinforceSkillTipPrefab`]: () => import('./pieces/reinforceSkillTipPrefab'),
  [`${folder}reinforceComposePrefab`]: () => import('./compose/reinforceComposePrefab'),
  [`${folder}reinforceIndustryToastPrefab`]: () => import('./raise/reinforceIndustryToastPrefab'),
  [`${folder}reinforceToastPrefab`]: () => import('./raise/reinforceToastPrefab'),
  [`${folder}reinforceUplevPrefab`]: () => import('./raise/reinforceUplevPrefab'),
  [`${folder}reinforceUpstarItemPrefab`]: () => import('./raise/reinforceUpstarItemPrefab'),
  [`${folder}reinforceUpstarPrefab`]: () => import('./raise/reinforceUpstarPrefab'),
};
