import type { ModelClip, ModelData, ModelPart, Vec3 } from './ModelData';
import { apply3D, combine3D, identity, type Matrix3D, type Point3, place3D } from './matrix3d';

/** What moves as one: a part that some clip moves, with every part on it that none does. The first is the model itself. */
export interface Joint {
  part: ModelPart | null;
  /** Number of the joint that it hangs on; -1: none. */
  parent: number;
  /** From the joint that it hangs on to the parent of its part. */
  base: Matrix3D;
  solid: Solid;
}

/** Triangles, each with its own three corners, so that every face keeps its flat shade. */
interface Solid {
  positions: Float32Array;
  normals: Float32Array;
  /** Red, green, blue and glow of each corner, 0 to 255. */
  colors: Uint8Array;
}

/** The same while it is gathered. */
interface Triangles {
  corners: number[];
  normals: number[];
  colors: number[];
}

const rigs = new WeakMap<ModelData, Joint[]>();

export function jointsOf(data: ModelData): Joint[] {
  let joints = rigs.get(data);
  if (!joints) {
    joints = build(data);
    rigs.set(data, joints);
  }
  return joints;
}

const point = ([x, y, z]: Vec3) => ({ x, y, z });

function placeOf(position: Vec3 = [0, 0, 0], rotation: Vec3 = [0, 0, 0], scale: Vec3 = [1, 1, 1]): Matrix3D {
  return place3D(point(position), point(rotation), point(scale));
}

/** Where a part stands in its parent's space when a clip has run for so many seconds. */
export function placeAt(clip: ModelClip | null, time: number, part: ModelPart): Matrix3D {
  const keys = clip?.parts[part.name] ?? [];
  const at = (value: 'position' | 'rotation' | 'scale'): Vec3 | undefined => {
    const own = keys.filter((key) => key[value]);
    if (own.length === 0) return part[value];
    const next = own.findIndex((key) => key.time > time);
    if (next <= 0) return own[next === 0 ? 0 : own.length - 1][value];
    const from = own[next - 1];
    const to = own[next];
    const share = (time - from.time) / (to.time - from.time);
    return from[value]!.map((start, i) => start + (to[value]![i] - start) * share) as Vec3;
  };
  return placeOf(at('position'), at('rotation'), at('scale'));
}

function build(data: ModelData): Joint[] {
  const moving = new Set(Object.values(data.clips ?? {}).flatMap((clip) => Object.keys(clip.parts)));
  const parts = new Map(data.parts.map((part) => [part.name, part]));
  const joints: { joint: Omit<Joint, 'solid'>; triangles: Triangles }[] = [];
  const known = new Map<ModelPart, { joint: number; matrix: Matrix3D }>();

  const open = (part: ModelPart | null, parent: number, base: Matrix3D): number =>
    joints.push({ joint: { part, parent, base }, triangles: { corners: [], normals: [], colors: [] } }) - 1;
  open(null, -1, identity());

  /** The joint that a part belongs to and its place there. */
  const find = (part: ModelPart): { joint: number; matrix: Matrix3D } => {
    const found = known.get(part);
    if (found) return found;
    const parent = parts.get(part.parent ?? '');
    const base = parent ? find(parent) : { joint: 0, matrix: identity() };
    const own = moving.has(part.name)
      ? { joint: open(part, base.joint, base.matrix), matrix: identity() }
      : { joint: base.joint, matrix: combine3D(base.matrix, placeOf(part.position, part.rotation, part.scale)) };
    known.set(part, own);
    return own;
  };

  for (const part of data.parts) {
    const { joint, matrix } = find(part);
    for (const face of part.faces ?? []) {
      const spots = face.corners.map((corner) => apply3D(matrix, point(part.corners![corner])));
      addFace(joints[joint].triangles, mirrors(matrix) ? spots.reverse() : spots, face.color, face.glow);
    }
  }
  return joints.map(({ joint, triangles: { corners, normals, colors } }) => ({
    ...joint,
    solid: {
      positions: new Float32Array(corners),
      normals: new Float32Array(normals),
      colors: new Uint8Array(colors),
    },
  }));
}

function addFace({ corners, normals, colors }: Triangles, spots: Point3[], hex: string, glow = 0): void {
  const color = Number.parseInt(hex.slice(1), 16);
  for (let i = 2; i < spots.length; i++) {
    const [a, b, c] = [spots[0], spots[i - 1], spots[i]];
    const [ux, uy, uz] = [b.x - a.x, b.y - a.y, b.z - a.z];
    const [vx, vy, vz] = [c.x - a.x, c.y - a.y, c.z - a.z];
    const normal = [uy * vz - uz * vy, uz * vx - ux * vz, ux * vy - uy * vx];
    const length = Math.hypot(...normal) || 1;
    for (const spot of [a, b, c]) {
      corners.push(spot.x, spot.y, spot.z);
      normals.push(normal[0] / length, normal[1] / length, normal[2] / length);
      colors.push(color >> 16, (color >> 8) & 255, color & 255, glow * 255);
    }
  }
}

/** Whether a matrix turns left hands into right ones, and so every face inside out. */
function mirrors(m: Matrix3D): boolean {
  const size =
    m[0] * (m[4] * m[8] - m[5] * m[7]) + m[1] * (m[5] * m[6] - m[3] * m[8]) + m[2] * (m[3] * m[7] - m[4] * m[6]);
  return size < 0;
}
