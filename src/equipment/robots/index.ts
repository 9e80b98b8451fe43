import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/carrierPrefab/reinforce/';

/** The factory of the support robots. */
export const robotPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}reinforcePrefab`]: () => import('./reinforcePrefab.layout'),
  [`${folder}reinforceFactoryPrefab`]: () => import('./reinforceFactoryPrefab.layout'),
  [`${folder}reinforceSkillTipPrefab`]: () => import('./reinforceSkillTipPrefab.layout'),
  [`${folder}reinforceComposePrefab`]: () => import('./reinforceComposePrefab.layout'),
  [`${folder}reinforceIndustryToastPrefab`]: () => import('./reinforceIndustryToastPrefab.layout'),
  [`${folder}reinforceToastPrefab`]: () => import('./reinforceToastPrefab.layout'),
  [`${folder}reinforceUplevPrefab`]: () => import('./reinforceUplevPrefab.layout'),
  [`${folder}reinforceUpstarItemPrefab`]: () => import('./reinforceUpstarItemPrefab.layout'),
  [`${folder}reinforceUpstarPrefab`]: () => import('./reinforceUpstarPrefab.layout'),
};
