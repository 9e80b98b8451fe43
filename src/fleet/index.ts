/*
 * Gathers the fleet's prefabs into one map from path to a function that imports the module. The
 * dynamic imports of the pilot screens run only when their function is called. Entries further
 * down replace earlier ones of the same path, so the pilot paths would win over the spread maps.
 */
import type { PrefabModule } from '../engine/assets/assets';
import { assemblyPrefabs } from './assembly';
import { carrierPrefabs } from './carrier';
import { researchPrefabs } from './research';
import { syncPrefabs } from './sync';

const pilots = 'mainScene/prefabs/pilotPrefab/';

/** The captain's side of the game: who flies the units, and the ship. */
export const fleetPrefabs: Record<string, () => Promise<PrefabModule>> = {
  ...carrierPrefabs,
  ...syncPrefabs,
  ...assemblyPrefabs,
  ...researchPrefabs,
  [`${pilots}pilotPrefab`]: () => import('./pilots/pilotPrefab.layout'),
  [`${pilots}pilotItemPrefab`]: () => import('./pilots/pilotItemPrefab'),
  [`${pilots}pilotListPrefab`]: () => import('./pilots/pilotListPrefab'),
  [`${pilots}pilotStrongUpPrefab`]: () => import('./pilots/pilotStrongUpPrefab'),
  [`${pilots}pilotUpStarPrefab`]: () => import('./pilots/pilotUpStarPrefab'),
  [`${pilots}pilotUpStarSuccPrefab`]: () => import('./pilots/pilotUpStarSuccPrefab'),
};
