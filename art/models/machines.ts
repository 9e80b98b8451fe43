import type { ModelData, Vec3 } from '../../src/engine/space/ModelData';
import { shipKind, shipSolids } from '../ships/ship';
import { posedParts, unitBody } from '../units/body';
import { showPose } from '../units/showPoses';
import { modelPart } from './model';

/** A unit stands about 3 units high. */
const unitScale = 3 / 660;

/** The unit of the portraits, to be turned and seen from all sides; clip `idle` lets it breathe. */
export function unitModel(unit: string): ModelData {
  const parts = posedParts(unitBody(unit), showPose(unit));
  const joints = new Map(parts.map(({ name, joint }) => [name, joint]));
  const sway = (time: number, x: number, z: number) => ({ time, rotation: [x, 0, z] as Vec3 });
  return {
    parts: parts.map(({ name, parent, joint, solids }) =>
      modelPart(name, solids, { parent, joint, parentJoint: parent && joints.get(parent), scale: unitScale }),
    ),
    clips: {
      idle: {
        duration: 3,
        loop: true,
        parts: {
          chest: [sway(0, 0, 0), sway(1.4, 1.4, 0), sway(3, 0, 0)],
          head: [sway(0, 0, 0), sway(1.4, -1.6, 0), sway(3, 0, 0)],
          armL: [sway(0, 0, 0), sway(1.5, -2, 2), sway(3, 0, 0)],
          armR: [sway(0, 0, 0), sway(1.5, -2, -2), sway(3, 0, 0)],
        },
      },
    },
  };
}

/** A mother ship about 5 long, its bow towards +x. Empty parts mark where its skills start. */
export function shipModel(name: string): ModelData {
  const mark = (part: string, position: Vec3) => ({ name: part, parent: 'ship', position });
  return {
    parts: [
      modelPart('ship', shipSolids(shipKind(name)), { scale: 5 / 940 }),
      mark('normalSkill', [2.6, -0.05, 0]),
      mark('activeSkill', [1.2, 0.3, 0]),
      mark('uniqueSkill', [0, -0.5, 0]),
    ],
    clips: {
      idle: {
        duration: 4,
        loop: true,
        parts: {
          ship: [
            { time: 0, position: [0, 0, 0] },
            { time: 2, position: [0, 0.08, 0] },
            { time: 4, position: [0, 0, 0] },
          ],
        },
      },
    },
  };
}
