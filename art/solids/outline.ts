import type { Point } from '../draw/svg';

/** A convex polygon, its corners going round in one direction. */
export type Outline = readonly Point[];

const area = (corners: Outline) =>
  corners.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length];
    return sum + x * nextY - nextX * y;
  }, 0);

/** The polygon with every edge moved outwards. */
export function grown(corners: Outline, by: number): Outline {
  const side = area(corners) > 0 ? by : -by;
  const outwards = corners.map(([x, y], i): Point => {
    const [nextX, nextY] = corners[(i + 1) % corners.length];
    const length = Math.hypot(nextX - x, nextY - y) || 1;
    return [((nextY - y) / length) * side, ((x - nextX) / length) * side];
  });
  return corners.map(([x, y], i) => {
    const [ax, ay] = outwards[(i + corners.length - 1) % corners.length];
    const [bx, by] = outwards[i];
    // At a sharp corner the two moved edges meet far away: such a corner is held back.
    const meet = 1 / Math.max(0.4, 1 + (ax * bx + ay * by) / (side * side || 1));
    return [x + (ax + bx) * meet, y + (ay + by) * meet];
  });
}

/** What of a polygon lies within another one, edge by edge. */
export function clipped(corners: Outline, within: Outline): Outline {
  const turn = Math.sign(area(within));
  let rest = corners;
  within.forEach(([x, y], i) => {
    const [nextX, nextY] = within[(i + 1) % within.length];
    const depth = ([px, py]: Point) => ((nextX - x) * (py - y) - (nextY - y) * (px - x)) * turn;
    if (rest.every((corner) => depth(corner) >= 0)) return;
    rest = rest.flatMap((corner, k): Point[] => {
      const next = rest[(k + 1) % rest.length];
      const [here, there] = [depth(corner), depth(next)];
      const cross: Point[] = [];
      if (here >= 0 !== there >= 0) {
        const share = here / (here - there);
        cross.push([corner[0] + (next[0] - corner[0]) * share, corner[1] + (next[1] - corner[1]) * share]);
      }
      return here >= 0 ? [corner, ...cross] : cross;
    });
  });
  return rest;
}
