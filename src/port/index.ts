import type { PrefabModule } from '../engine/assets/assets';
import { stationPrefabs } from './station';
import { workshopPrefabs } from './workshop';

const folder = 'mainScene/prefabs/';

/** The space port: its hub, missions, trade, the workshop and the station. */
export const portPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}dispatchPrefab/dispatchPrefab`]: () => import('./dispatch/dispatchPrefab.layout'),
  [`${folder}dispatchPrefab/dispatchDetailsPrefab`]: () => import('./dispatch/dispatchDetailsPrefab.layout'),
  ...workshopPrefabs,
  ...stationPrefabs,
  [`${folder}spacePortPrefab/spacePortPrefab`]: () => import('./hub/spacePortPrefab.layout'),
};
