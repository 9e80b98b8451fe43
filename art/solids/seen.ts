/*
 * Finds which faces of a flat picture can be seen by painting them, front to back, into one shared
 * grid of bytes. `rowsWithin` turns a polygon into runs of grid points; a face counts as seen if
 * its runs still hold a 0, and an opaque one then fills them with 1.
 */
import type { Outline } from './outline';

export interface Face {
  paint: string;
  corners: Outline;
  isOpaque: boolean;
}

/** The faces, given from back to front, of which something shows: looked at on a grid whose points lie `grain` apart. */
export function seenFaces<Any extends Face>(faces: readonly Any[], grain: number): Any[] {
  // Without corners the bounds would be infinite and the grid could not be allocated.
  if (!faces.length) return [];
  const all = faces.flatMap(({ corners }) => corners);
  const [lefts, tops] = [all.map(([x]) => x / grain), all.map(([, y]) => y / grain)];
  const [left, top] = [Math.floor(least(lefts)), Math.floor(least(tops))];
  const width = Math.ceil(most(lefts)) - left + 1;
  const covered = new Uint8Array(width * (Math.ceil(most(tops)) - top + 1));
  const isSeen = ({ corners, isOpaque }: Any) => {
    let seen = false;
    for (const [row, from, to] of rowsWithin(corners, grain)) {
      // Index of column 0 in this row: with `left` -4, column -4 lands on the row's first byte.
      const start = (row - top) * width - left;
      // Look before filling, or an opaque face would hide itself.
      seen ||= covered.subarray(start + from, start + to + 1).includes(0);
      if (isOpaque) covered.fill(1, start + from, start + to + 1);
    }
    return seen;
  };
  return faces.toReversed().filter(isSeen).reverse();
}

const least = (values: number[]) => values.reduce((one, other) => Math.min(one, other), Number.POSITIVE_INFINITY);
const most = (values: number[]) => values.reduce((one, other) => Math.max(one, other), Number.NEGATIVE_INFINITY);

/** The grid's points inside a convex polygon: of each row the first and the last one. */
function rowsWithin(corners: Outline, grain: number): [row: number, from: number, to: number][] {
  const ys = corners.map(([, y]) => y / grain);
  const rows: [number, number, number][] = [];
  for (let row = Math.ceil(Math.min(...ys)); row <= Math.max(...ys); row++) {
    const crossings = corners.flatMap(([x, y], i) => {
      const [nextX, nextY] = corners[(i + 1) % corners.length];
      // A level edge divides by zero and drops out; its neighbours supply its ends.
      const share = (row * grain - y) / (nextY - y);
      return share >= 0 && share <= 1 ? [(x + (nextX - x) * share) / grain] : [];
    });
    const [from, to] = [Math.ceil(Math.min(...crossings)), Math.floor(Math.max(...crossings))];
    if (from <= to) rows.push([row, from, to]);
  }
  return rows;
}
