import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/';

/** The space port: its hub, missions, trade and the workshop. */
export const portPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}dispatchPrefab/dispatchPrefab`]: () => import('./dispatch/dispatchPrefab.layout'),
  [`${folder}dispatchPrefab/dispatchDetailsPrefab`]: () => import('./dispatch/dispatchDetailsPrefab.layout'),
  [`${folder}spacePortPrefab/spacePortPrefab`]: () => import('./hub/spacePortPrefab.layout'),
};
