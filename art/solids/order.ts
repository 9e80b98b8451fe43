import type { Vec3 } from '../../src/engine/space/ModelData';
import { facing, type Solid } from './solid';

interface Body {
  index: number;
  corners: readonly Vec3[];
  planes: readonly { normal: Vec3; distance: number }[];
  box: readonly [left: number, low: number, right: number, high: number];
  depth: number;
  /** The point nearest to the viewer. */
  front: number;
}

const body = (solid: Solid, index: number): Body => {
  const { corners, faces } = solid;
  let [left, low, right, high, depth, front] = [Infinity, Infinity, -Infinity, -Infinity, 0, -Infinity];
  for (const [x, y, z] of corners) {
    left = Math.min(left, x);
    right = Math.max(right, x);
    low = Math.min(low, y);
    high = Math.max(high, y);
    depth += z;
    front = Math.max(front, z);
  }
  const planes = faces.map((face) => {
    const normal = facing(solid, face);
    let distance = 0;
    for (const corner of face) distance += dot(normal, corners[corner]);
    return { normal, distance: distance / face.length };
  });
  return { index, corners, planes, box: [left, low, right, high], depth: depth / corners.length, front };
};

const dot = (a: Vec3, b: Vec3) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];

const meet = (a: Body['box'], b: Body['box']) => a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];

/** The face of `a` that parts it best from `b`: how far `b` stays beyond it, and whether it looks at the viewer. */
function parting(a: Body, b: Body): { gap: number; towards: boolean } {
  let [gap, towards] = [-Infinity, true];
  for (const { normal, distance } of a.planes) {
    if (Math.abs(normal[2]) < 0.04) continue;
    let nearest = Infinity;
    for (const corner of b.corners) {
      nearest = Math.min(nearest, dot(normal, corner) - distance);
      if (nearest <= gap) break;
    }
    if (nearest > gap) [gap, towards] = [nearest, normal[2] > 0];
  }
  return { gap, towards };
}

/** Solids that reach deeper than this into each other have no face between them: the one that sticks out is in front. */
const deep = -7;

function isInFront(b: Body, a: Body): boolean {
  const [fromA, fromB] = [parting(a, b), parting(b, a)];
  if (Math.max(fromA.gap, fromB.gap) < deep) return b.front > a.front;
  return fromA.gap >= fromB.gap ? fromA.towards : !fromB.towards;
}

/** Solids from the farthest to the nearest for a viewer who looks along -z. */
export function backToFront(solids: readonly Solid[]): Solid[] {
  const bodies = solids.map(body);
  /** What lies in front of each solid, and how many lie behind it that are not drawn yet. */
  const inFront: number[][] = bodies.map(() => []);
  const behind = bodies.map(() => 0);
  for (let i = 0; i < bodies.length; i++) {
    for (let k = i + 1; k < bodies.length; k++) {
      const [a, b] = [bodies[i], bodies[k]];
      if (!meet(a.box, b.box)) continue;
      const [far, near] = isInFront(b, a) ? [i, k] : [k, i];
      inFront[far].push(near);
      behind[near]!++;
    }
  }
  const waiting = bodies.toSorted((a, b) => a.depth - b.depth);
  const order: Solid[] = [];
  while (waiting.length > 0) {
    // Three solids may cover each other in a ring: then the farthest one goes first.
    const free = Math.max(
      0,
      waiting.findIndex(({ index }) => behind[index] === 0),
    );
    const { index } = waiting.splice(free, 1)[0];
    for (const near of inFront[index]) behind[near]!--;
    order.push(solids[index]);
  }
  return order;
}
