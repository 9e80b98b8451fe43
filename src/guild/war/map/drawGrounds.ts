/*
 * Paints the map in two passes: first a faint fill for each owned ground, then glowing strips
 * along the borders between different owners, so that no fill covers a strip. Holds, owners and
 * grounds share one index, and an owner below 0 leaves its ground unpainted.
 */
import type { Graphics } from '../../../engine/draw/Graphics';
import { colorOf, type Hold } from '../warState';
import { bordersOf, groundOnScreen, groundsOf } from './grounds';

/** What the border of a ground lights up, from the outside in. */
const bands = [
  [44, 0.2],
  [20, 0.3],
  [6, 1],
] as const;

/** Everybody's ground in their colour; where two guilds meet, both borders burn. */
export function drawGrounds(graphics: Graphics, holds: readonly Hold[], owners: readonly number[]): void {
  graphics.clear();
  const grounds = groundsOf(holds);
  for (const [index, shape] of grounds.entries()) {
    if (owners[index] < 0) continue;
    graphics.polygon(shape.map(([x, z]) => groundOnScreen({ x, z }))).fill(colorOf(owners[index]), 0.28);
  }
  for (const [index, borders] of bordersOf(grounds).entries()) {
    if (owners[index] < 0) continue;
    const middle = groundOnScreen(holds[index]);
    for (const { from, to, neighbour } of borders) {
      if (neighbour < 0 || owners[neighbour] === owners[index]) continue;
      const [a, b] = [from, to].map(([x, z]) => groundOnScreen({ x, z }));
      const [dx, dy] = [b.x - a.x, b.y - a.y];
      const long = Math.hypot(dx, dy) || 1;
      // Picks the normal that points to the stronghold, so the glow stays on its own ground. For a
      // = (0, 0), b = (10, 0) and a middle at (5, 8) the sum is 80, and the normal is (0, 1).
      const side = Math.sign((middle.x - a.x) * -dy + (middle.y - a.y) * dx) || 1;
      const [nx, ny] = [(-dy / long) * side, (dx / long) * side];
      for (const [wide, alpha] of bands) {
        const inner = [b, a].map(({ x, y }) => ({ x: x + nx * wide, y: y + ny * wide }));
        graphics.polygon([a, b, ...inner]).fill(colorOf(owners[index]), alpha);
      }
    }
  }
}
