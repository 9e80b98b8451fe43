import type { PrefabModule } from '../engine/assets/assets';

const pilots = 'mainScene/prefabs/pilotPrefab/';

/** The captain's side of the game: who flies the units, and the ship. */
export const fleetPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${pilots}pilotPrefab`]: () => import('./pilots/pilotPrefab.layout'),
};
