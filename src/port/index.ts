/*
 * Maps prefab paths to functions that import their modules, so a screen's code is fetched when its
 * entry is called and not at start. The workshop and station tables are spread into the same
 * record, where a later entry with the same path would replace an earlier one.
 */
import type { PrefabModule } from '../engine/assets/assets';
import { stationPrefabs } from './station';
import { workshopPrefabs } from './workshop';

/**
 * Ends in a slash, because the paths are joined to it without one.
 */
const folder = 'mainScene/prefabs/';
const trade = `${folder}spacePortPrefab/tradePrefab/`;

/** The space port: its hub, missions, trade, the workshop and the station. */
export const portPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}dispatchPrefab/dispatchPrefab`]: () => import('./dispatch/dispatchPrefab.layout'),
  [`${folder}dispatchPrefab/dispatchDetailsPrefab`]: () => import('./dispatch/dispatchDetailsPrefab'),
  ...workshopPrefabs,
  ...stationPrefabs,
  [`${folder}spacePortPrefab/spacePortPrefab`]: () => import('./hub/spacePortPrefab.layout'),
  [`${trade}tradeStartPrefab`]: () => import('./trade/tradeStartPrefab'),
  [`${trade}tradeCityPrefab`]: () => import('./trade/tradeCityPrefab'),
  [`${trade}tradeWarehouseLayerPrefab`]: () => import('./trade/tradeWarehouseLayerPrefab'),
  [`${trade}tradeHelpPrefab`]: () => import('./trade/tradeHelpPrefab'),
};
