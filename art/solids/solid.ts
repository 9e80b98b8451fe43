import type { Vec3 } from '../../src/engine/space/ModelData';
import type { Tones } from '../draw/palette';

/**
 * Units, ships and towers are built once, from convex solids; pictures, skeleton parts and 3D models all come from
 * them. x points right, y up, z towards the viewer.
 */
export interface Solid {
  corners: Vec3[];
  /** Corner numbers counter-clockwise seen from outside. */
  faces: number[][];
  /** Faces that another solid covers: they count for the drawing order but are not drawn. */
  covered?: ReadonlySet<number>;
  paint: Paint;
}

export interface Paint extends Tones {
  /** Shines by itself: no shade, and a halo where there is room for one. */
  glow?: boolean;
}

/** A cross-section: height, width, depth, then its centre's x and z, and how much of each corner is cut. */
export type Section = readonly [y: number, width: number, depth: number, x?: number, z?: number, cut?: number];

const outline = ([y, width, depth, x = 0, z = 0, cut = 0]: Section, cornered: boolean): Vec3[] => {
  const [w, d] = [width / 2, depth / 2];
  if (!cornered) {
    return [
      [x + w, y, z + d],
      [x + w, y, z - d],
      [x - w, y, z - d],
      [x - w, y, z + d],
    ];
  }
  const c = Math.min(cut, w * 0.95, d * 0.95);
  return [
    [x + w - c, y, z + d],
    [x + w, y, z + d - c],
    [x + w, y, z - d + c],
    [x + w - c, y, z - d],
    [x - w + c, y, z - d],
    [x - w, y, z - d + c],
    [x - w, y, z + d - c],
    [x - w + c, y, z + d],
  ];
};

/** A body through cross-sections from the top down, one convex solid between each two of them. */
export function loft(paint: Paint, ...sections: Section[]): Solid[] {
  const cornered = sections.some((section) => (section[5] ?? 0) > 0);
  const rings = sections.map((section) => outline(section, cornered));
  return rings.slice(1).map((lower, i) => {
    const upper = rings[i];
    const n = upper.length;
    const sides = upper.map((_, k) => [k, n + k, n + ((k + 1) % n), (k + 1) % n]);
    const top = upper.map((_, k) => k);
    const bottom = upper.map((_, k) => n + (n - 1 - k));
    const covered = new Set<number>();
    if (i > 0) covered.add(n);
    if (i < rings.length - 2) covered.add(n + 1);
    return { corners: [...upper, ...lower], faces: [...sides, top, bottom], covered, paint };
  });
}

export const move = (solids: readonly Solid[], [dx, dy, dz]: Vec3): Solid[] =>
  solids.map((solid) => ({ ...solid, corners: solid.corners.map(([x, y, z]): Vec3 => [x + dx, y + dy, z + dz]) }));

export const grow = (solids: readonly Solid[], [sx, sy, sz]: Vec3): Solid[] =>
  solids.map((solid) => ({ ...solid, corners: solid.corners.map(([x, y, z]): Vec3 => [x * sx, y * sy, z * sz]) }));

/** The same solids on the other side of the body. */
export const mirror = (solids: readonly Solid[]): Solid[] =>
  solids.map((solid) => ({
    ...solid,
    corners: solid.corners.map(([x, y, z]): Vec3 => [-x, y, z]),
    faces: solid.faces.map((face) => [...face].reverse()),
  }));

export type Turn = (point: Vec3) => Vec3;

/** Turns by degrees about x, then y, then z, round a point. */
export function turning([ax, ay, az]: Vec3, [px, py, pz]: Vec3 = [0, 0, 0]): Turn {
  const radians = Math.PI / 180;
  const [sx, cx] = [Math.sin(ax * radians), Math.cos(ax * radians)];
  const [sy, cy] = [Math.sin(ay * radians), Math.cos(ay * radians)];
  const [sz, cz] = [Math.sin(az * radians), Math.cos(az * radians)];
  return ([x0, y0, z0]) => {
    const [x, y, z] = [x0 - px, y0 - py, z0 - pz];
    const [y1, z1] = [y * cx - z * sx, y * sx + z * cx];
    const [x2, z2] = [x * cy + z1 * sy, z1 * cy - x * sy];
    return [x2 * cz - y1 * sz + px, x2 * sz + y1 * cz + py, z2 + pz];
  };
}

export const turn = (solids: readonly Solid[], angles: Vec3, pivot?: Vec3): Solid[] => {
  const turned = turning(angles, pivot);
  return solids.map((solid) => ({ ...solid, corners: solid.corners.map(turned) }));
};

/** Seen from a camera so far away that looks at the height `eye`: what is nearer is larger. */
export const inPerspective = (solids: readonly Solid[], camera: number, eye: number): Solid[] =>
  solids.map((solid) => ({
    ...solid,
    corners: solid.corners.map(([x, y, z]): Vec3 => {
      const size = camera / (camera - z);
      return [x * size, eye + (y - eye) * size, z];
    }),
  }));

/** The outward direction of a face, length 1 (by Newell's sum, so that a slightly bent face has one too). */
export function facing({ corners }: Solid, face: readonly number[]): Vec3 {
  let [nx, ny, nz] = [0, 0, 0];
  for (let i = 0; i < face.length; i++) {
    const a = corners[face[i]];
    const b = corners[face[(i + 1) % face.length]];
    nx += (a[1] - b[1]) * (a[2] + b[2]);
    ny += (a[2] - b[2]) * (a[0] + b[0]);
    nz += (a[0] - b[0]) * (a[1] + b[1]);
  }
  const length = Math.hypot(nx, ny, nz) || 1;
  return [nx / length, ny / length, nz / length];
}
