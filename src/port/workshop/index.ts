/*
 * Maps the paths of the workshop's prefabs to functions that import their modules, so that an
 * entry's import starts only when it is called.
 */
import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/workshop/';

/** What the station makes while the player is away. */
export const workshopPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}workshop`]: () => import('./workshop'),
  // Paths are matched by exact spelling: this one has a capital S, as where production.ts opens
  // it, unlike `workshop` above.
  [`${folder}workShopGetItems`]: () => import('./workShopGetItems'),
  [`${folder}workShopLoginTips`]: () => import('./workShopLoginTips'),
  [`${folder}workshopLabActivity`]: () => import('./workshopLabActivity'),
  [`${folder}workshopSpeedUp`]: () => import('./workshopSpeedUp'),
};
