import type { Solid } from '../solids/solid';
import { bridge, cables } from './bridge';
import type { Day } from './days';
import { lighthouse } from './lighthouse';
import { statue } from './statue';
import { tree } from './tree';
import { wheel } from './wheel';

/** Every area is one landmark and ten days: what stands on the shore, by the day. */
export interface Landmark {
  solids(day: Day): Solid[];
  /** Ropes between its parts. */
  ropes?(day: Day): string;
}

/** By area, from the first on. */
export const landmarks: Landmark[] = [
  { solids: lighthouse },
  { solids: tree },
  { solids: bridge, ropes: cables },
  { solids: wheel },
  { solids: statue },
];
