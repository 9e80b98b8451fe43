import type { SkeletonData } from '../src/engine/skeleton/SkeletonData';
import type { ModelData } from '../src/engine/space/ModelData';
import { effectSkeleton } from './effects/effects';
import { numberSkeleton } from './effects/numbers';
import { clash, orderBand, pilotStrip } from './effects/strips';
import { shipModel, unitModel } from './models/machines';
import { battleRail, missile, showroom } from './models/places';
import { shipSkeleton } from './ships/skeleton';
import { showSkeleton } from './units/showSkeleton';
import { unitSkeleton } from './units/skeleton';

export { picture } from './pictures';
export { songs, sound } from './sounds/sounds';

const lastOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** A skeleton and the atlas picture of its parts. */
export function skeleton(path: string): { data: SkeletonData; picture: string } {
  const name = lastOf(path);
  // The player's own units turn to whoever looks at them; battles ask for the side view and for everyone else.
  if (/heroSpine\/2[1-6]\d{3}$/.test(path)) return showSkeleton(name);
  if (/heroSpine\//.test(path)) return unitSkeleton(name);
  if (/pilotSpine\//.test(path)) return pilotStrip(name);
  if (/uiSpine\/(captain|reinforce)$/.test(path)) return orderBand(name);
  if (name === 'battleStart') return clash();
  if (name === 'numbers') return numberSkeleton();
  if (/shipSpine\//.test(path)) return shipSkeleton(name);
  return effectSkeleton(name, !/uiSpine\//.test(path));
}

/** A 3D model: units by their number, the showroom, the rail of battle maps, missiles and mother ships. */
export function model(path: string): ModelData {
  const name = lastOf(path);
  if (/^\d{4,5}$/.test(name)) return unitModel(name);
  if (/missile|daodan/i.test(path)) return missile(name);
  if (/ship/i.test(path)) return shipModel(name);
  return /hero3d|hangar|showroom|zhuanpan/i.test(path) ? showroom() : battleRail();
}
