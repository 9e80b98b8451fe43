import type { Point } from '../../engine/node/matrix';

export type Side = 1 | 2;

/** Where the places 1 to 10 of the own side stand on the formation screen, from its middle; the enemy's are mirrored. */
const ownPoints: readonly Point[] = [
  { x: -253.403, y: -192.495 },
  { x: -198.975, y: -127.736 },
  { x: -146.076, y: -62.49 },
  { x: -428.355, y: -225.294 },
  { x: -383.121, y: -160.067 },
  { x: -337.249, y: -92.88 },
  { x: -288.048, y: -29.438 },
  { x: -572.577, y: -192.058 },
  { x: -517.971, y: -127.587 },
  { x: -467.079, y: -61.712 },
];

/** The scale of markers and figures. */
export const gridScale = 0.8;

export function gridPoint(side: Side, position: number): Point {
  const { x, y } = ownPoints[position - 1] ?? ownPoints[0];
  return { x: side === 1 ? x : -x, y };
}
