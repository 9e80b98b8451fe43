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
  /** The days that its postcard shows. */
  postcard: [number, number, number];
  /** Ropes between its parts. */
  ropes?(day: Day): string;
}

/** By area, from the first on. */
export const landmarks: Landmark[] = [
  { solids: lighthouse, postcard: [4, 6, 8] },
  { solids: tree, postcard: [3, 7, 5] },
  { solids: bridge, ropes: cables, postcard: [4, 7, 9] },
  { solids: wheel, postcard: [6, 4, 8] },
  { solids: statue, postcard: [4, 9, 6] },
];
