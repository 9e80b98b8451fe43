import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/workshop/';

/** What the station makes while the player is away. */
export const workshopPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}workshop`]: () => import('./workshop.layout'),
  [`${folder}workShopGetItems`]: () => import('./workShopGetItems.layout'),
  [`${folder}workShopLoginTips`]: () => import('./workShopLoginTips.layout'),
  [`${folder}workshopLabActivity`]: () => import('./workshopLabActivity.layout'),
  [`${folder}workshopSpeedUp`]: () => import('./workshopSpeedUp.layout'),
};
