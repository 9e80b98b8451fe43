import type { Vec3 } from '../../src/engine/space/ModelData';
import type { Section } from '../solids/solid';
import type { PaintName } from '../units/paints';
import { ahead, group, one, type Piece, placed, tilted, twins } from '../units/pieces';

/** How much to cut from the corners of a square so that it has eight equal sides. */
const eighth = 0.293;

const round = (y: number, width: number, depth = width, x = 0, z = 0): Section => [
  y,
  width,
  depth,
  x,
  z,
  Math.min(width, depth) * eighth,
];

/** An upright round body through widths at heights, from the top down. */
export const turnedBody = (paint: PaintName, ...rings: [y: number, width: number, x?: number, z?: number][]): Piece =>
  one(paint, ...rings.map(([y, width, x, z]) => round(y, width, width, x, z)));

/** About its middle. */
export const ball = (paint: PaintName, width: number, height = width, depth = width): Piece =>
  one(
    paint,
    ...[
      [0.5, 0.5],
      [0.24, 0.94],
      [-0.24, 0.94],
      [-0.5, 0.5],
    ].map(([y, share]) => round(y * height, width * share, depth * share)),
  );

/** A disc that looks ahead, about its middle. */
export const disc = (paint: PaintName, width: number, thick: number): Piece =>
  ahead(turnedBody(paint, [thick / 2, width], [-thick / 2, width]));

/** A disc that looks aside, about its middle. */
export const wheel = (paint: PaintName, width: number, thick: number): Piece =>
  tilted([0, 0, 90], [0, 0, 0], turnedBody(paint, [thick / 2, width], [-thick / 2, width]));

/** A wheel with a hub on either side. */
export const tyre = (width: number, thick: number, hub: PaintName, paint: PaintName = 'joint'): Piece =>
  group(wheel(paint, width, thick), twins(placed([thick / 2 + 4, 0, 0], wheel(hub, width * 0.56, 8))));

/** A bar from 0 to a point. */
export function strut(paint: PaintName, [x, y, z]: Vec3, width: number, end = width): Piece {
  const length = Math.hypot(x, y, z);
  const degrees = 180 / Math.PI;
  const angles: Vec3 = [Math.asin(z / length) * degrees, 0, Math.atan2(-x, y) * degrees];
  return tilted(angles, [0, 0, 0], one(paint, [length, end, end], [0, width, width]));
}

/** A bar between two points. */
export const bar = (paint: PaintName, from: Vec3, to: Vec3, width: number, end = width): Piece =>
  placed(from, strut(paint, [to[0] - from[0], to[1] - from[1], to[2] - from[2]], width, end));

/** A lamp that looks ahead, in its rim. */
export const lamp = (width: number, rim: PaintName = 'joint'): Piece =>
  placed([0, 0, 5], disc(rim, width * 1.4, 14), placed([0, 0, 10], disc('glow', width, 10)));

export const lamps = (apart: number, y: number, z: number, width: number, rim?: PaintName): Piece =>
  twins(placed([apart, y, z], lamp(width, rim)));
