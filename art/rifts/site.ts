import type { Vec3 } from '../../src/engine/space/ModelData';
import { type Tones, tones } from '../draw/palette';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import type { Day } from './days';

/** What all landmarks have in common: their rock, what builders leave there, and what the days do to them. */

export const rock = ({ stone }: Day): Solid[] =>
  loft(stone, [-14, 120, 90, 0, 0, 30], [-40, 170, 120, 0, 0, 44], [-80, 190, 130, 0, 0, 50]);

export const boards = tones(40, 84, 48, 14);
export const moss = tones(104, 46, 34, 12);
export const snow: Tones = { dark: '#a9c2d6', mid: '#dceaf4', light: '#ffffff' };
/** It holds together what comes apart on the day that never was. */
export const violet: Paint = { dark: '#7a3ad0', mid: '#b46cff', light: '#efdcff', glow: true };

const degrees = 180 / Math.PI;

/** Leans what stands upright at 0, 0, so that it stands at one point and looks up to another. */
export function between(solids: readonly Solid[], from: Vec3, to: Vec3): Solid[] {
  const [x, y, z] = [0, 1, 2].map((axis) => to[axis] - from[axis]);
  const angles: Vec3 = [Math.asin(z / Math.hypot(x, y, z)) * degrees, 0, Math.atan2(-x, y) * degrees];
  return move(turn(solids, angles), from);
}

/** A beam, `end` wide where it arrives. */
export function bar(paint: Paint, from: Vec3, to: Vec3, width: number, end = width, cut = 0): Solid[] {
  const length = Math.hypot(...[0, 1, 2].map((axis) => to[axis] - from[axis]));
  return between(loft(paint, [length, end, end, 0, 0, end * cut], [0, width, width, 0, 0, width * cut]), from, to);
}
