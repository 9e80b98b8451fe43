import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/carrierPrefab/reinforce/';

/** The factory of the support robots. */
export const robotPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}reinforcePrefab`]: () => import('./screen/reinforcePrefab.layout'),
  [`${folder}reinforceFactoryPrefab`]: () => import('./pieces/reinforceFactoryPrefab.layout'),
  [`${folder}reinforceSkillTipPrefab`]: () => import('./pieces/reinforceSkillTipPrefab.layout'),
  [`${folder}reinforceBuiltPrefab`]: () => import('./raise/reinforceBuiltPrefab.layout'),
  [`${folder}reinforceComposePrefab`]: () => import('./compose/reinforceComposePrefab.layout'),
  [`${folder}reinforceIndustryToastPrefab`]: () => import('./raise/reinforceIndustryToastPrefab.layout'),
  [`${folder}reinforceToastPrefab`]: () => import('./raise/reinforceToastPrefab.layout'),
  [`${folder}reinforceUplevPrefab`]: () => import('./raise/reinforceUplevPrefab.layout'),
  [`${folder}reinforceUpstarItemPrefab`]: () => import('./raise/reinforceUpstarItemPrefab.layout'),
  [`${folder}reinforceUpstarPrefab`]: () => import('./raise/reinforceUpstarPrefab.layout'),
};
