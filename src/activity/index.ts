import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/ActivityPrefab/';

/** The screens of events and their panels. */
export const activityPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}limitTimeActivities/limitTimeActivities`]: () => import('./hosts/limitTimeActivities.layout'),
  [`${folder}wonderfulActivities/wonderfulActivities`]: () => import('./hosts/wonderfulActivities.layout'),
  [`${folder}limitTimeOpenServerActivities/limitTimeOpenServerActivities`]: () =>
    import('./hosts/limitTimeOpenServerActivities.layout'),

  [`${folder}sevenActivity/sevenActivity`]: () => import('./loginGift/sevenActivity.layout'),
};
