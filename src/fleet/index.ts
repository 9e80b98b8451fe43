import type { PrefabModule } from '../engine/assets/assets';

const carrier = 'mainScene/prefabs/carrierPrefab/';
const pilots = 'mainScene/prefabs/pilotPrefab/';

/** The captain's side of the game: who flies the units, and the ship. */
export const fleetPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${carrier}carrierTeamPrefab`]: () => import('./carrier/carrierTeamPrefab.layout'),
  [`${pilots}pilotPrefab`]: () => import('./pilots/pilotPrefab.layout'),
  [`${pilots}pilotItemPrefab`]: () => import('./pilots/pilotItemPrefab.layout'),
  [`${pilots}pilotListPrefab`]: () => import('./pilots/pilotListPrefab.layout'),
  [`${pilots}pilotStrongUpPrefab`]: () => import('./pilots/pilotStrongUpPrefab.layout'),
  [`${pilots}pilotUpStarPrefab`]: () => import('./pilots/pilotUpStarPrefab.layout'),
  [`${pilots}pilotUpStarSuccPrefab`]: () => import('./pilots/pilotUpStarSuccPrefab.layout'),
};
