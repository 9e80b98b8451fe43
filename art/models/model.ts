import type { ModelPart, Vec3 } from '../../src/engine/space/ModelData';
import type { Solid } from '../solids/solid';

const round = (value: number) => Math.round(value * 1000) / 1000;

interface PartPlace {
  parent?: string;
  /** Where the part turns, in the solids' own space, and where its parent turns. */
  joint?: Vec3;
  parentJoint?: Vec3;
  scale?: number;
}

/** Solids as one part of a 3D model. */
export function modelPart(
  name: string,
  solids: readonly Solid[],
  { parent, joint = [0, 0, 0], parentJoint = [0, 0, 0], scale = 1 }: PartPlace = {},
): ModelPart {
  const corners: Vec3[] = [];
  const faces: NonNullable<ModelPart['faces']> = [];
  for (const solid of solids) {
    const first = corners.length;
    for (const [x, y, z] of solid.corners)
      corners.push([round((x - joint[0]) * scale), round((y - joint[1]) * scale), round((z - joint[2]) * scale)]);
    solid.faces.forEach((face, i) => {
      if (solid.covered?.has(i)) return;
      faces.push({
        corners: face.map((corner) => first + corner),
        color: solid.paint.mid,
        ...(solid.paint.glow && { glow: 1 }),
      });
    });
  }
  const position: Vec3 = [0, 1, 2].map((axis) => round((joint[axis] - parentJoint[axis]) * scale)) as Vec3;
  return { name, ...(parent && { parent }), position, corners, faces };
}

/** A flat colour as paint: light and shade come from the scene's lamps. */
export const plain = (color: string, glow = false) => ({ dark: color, mid: color, light: color, glow });
