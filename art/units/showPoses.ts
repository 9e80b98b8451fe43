import { ASSAULT, CONTROL, DEFENCE, MOBILITY, SUPPORT } from '../../content/cast';
import type { Vec3 } from '../../src/engine/space/ModelData';
import type { Pose } from './body';
import { unitBuild } from './build';

/** How the machines of the camps 1 to 6 carry themselves when nobody fights. */
const tempers: readonly Pose[] = [
  // Crystal Core is on guard: heels together, upright, chin down.
  {
    thighL: [-2, 10, 3],
    shinL: [4, 0, -1],
    footL: [-2, 0, -2],
    thighR: [2, -10, -4],
    shinR: [2, 0, 2],
    footR: [-4, 0, 2],
    chest: [-2, -6, 0],
    head: [6, -14, 0],
    armL: [4, 0, 12],
    foreArmL: [-30, 0, -10],
  },
  // Sub-Reactor stands as a stove does: wide, low, belly first.
  {
    thighL: [-16, 16, 13],
    shinL: [20, 0, -5],
    footL: [-4, 0, -8],
    thighR: [-8, -16, -13],
    shinR: [14, 0, 5],
    footR: [-6, 0, 8],
    chest: [3, -4, 2],
    head: [2, -14, -3],
    armL: [2, 0, 20],
    foreArmL: [-44, 0, -22],
  },
  // Hydrocarbon struts: chest out, head cocked, wings off the body.
  {
    thighL: [-16, 14, 10],
    shinL: [10, 0, -4],
    footL: [6, 0, -6],
    thighR: [8, -14, -11],
    shinR: [2, 0, 4],
    footR: [-10, 0, 7],
    chest: [-9, -10, 0],
    head: [9, -12, -7],
    armL: [12, 0, 30],
    foreArmL: [-34, 0, -16],
  },
  // Light Frame leans as if there were wind, and opens its hands.
  {
    thighL: [-10, 18, 12],
    shinL: [16, 0, -6],
    footL: [-6, 0, -6],
    thighR: [4, -8, -3],
    shinR: [2, 0, 1],
    footR: [-6, 0, 2],
    chest: [-3, -8, -5],
    head: [4, -10, 9],
    armL: [-4, 0, 34],
    foreArmL: [-56, 0, 12],
  },
  // Black Engine doesn't move, but for the hand that is about to take a piece.
  {
    thighL: [-5, 12, 7],
    shinL: [7, 0, -4],
    footL: [-2, 0, -2],
    thighR: [4, -10, -7],
    shinR: [3, 0, 4],
    footR: [-2, 0, 2],
    chest: [0, -6, 0],
    head: [9, -16, 5],
    armL: [-24, 0, 14],
    foreArmL: [-72, 0, 4],
  },
  // Beam Net is paid by the hour: weight on one leg, a fist on the hip.
  {
    thighL: [-8, 20, 12],
    shinL: [12, 0, -5],
    footL: [-4, 0, -7],
    thighR: [2, -10, -6],
    shinR: [2, 0, 2],
    footR: [-4, 0, 4],
    chest: [3, -8, 4],
    head: [2, -12, -8],
    armL: [14, 0, 38],
    foreArmL: [-20, 0, -62],
  },
];

/** Shoulders that hang a little outwards. */
const pads: Pose = { padL: [4, 0, 7], padR: [-3, 0, -9] };

/** What each role does with what it carries. */
const grips: Record<number, Pose> = {
  [ASSAULT]: { armR: [-6, 0, -16], foreArmR: [-40, 0, 2], weapon: [20, 0, 0] },
  [CONTROL]: { armR: [-6, 0, -26], foreArmR: [-96, -64, -16], weapon: [-30, 0, 0] },
  [MOBILITY]: {
    armR: [-10, 0, -40],
    foreArmR: [-20, 0, -20],
    weapon: [0, 60, -120],
    armL: [4, 0, 26],
    foreArmL: [-40, 0, -6],
    weaponL: [0, -60, 20],
  },
  [DEFENCE]: {
    armR: [-10, 0, -40],
    foreArmR: [-20, 0, -20],
    weapon: [0, 0, -120],
    armL: [-8, 0, 18],
    foreArmL: [-40, 0, -12],
    weaponL: [48, 0, -6],
  },
  [SUPPORT]: { armR: [-10, 0, -24], foreArmR: [-70, 0, 0], weapon: [-100, -32, 0] },
};

/** A cannon would hide the face from its side: who has one turns the other shoulder to the viewer. */
const aside = (unit: string) => {
  const { role, enemy } = unitBuild(unit);
  return role === ASSAULT && !enemy;
};

/** From where a unit on show is seen. */
export const showView = (unit: string): Vec3 => [3, aside(unit) ? -16 : 24, 0];

/** How a unit stands when it is looked at. */
export function showPose(unit: string): Pose {
  const { camp, role, kind, enemy, design } = unitBuild(unit);
  if (enemy) return {};
  const pose: Pose = { ...pads, ...tempers[camp - 1], ...grips[role] };
  // On their short legs they have to carry a long weapon higher.
  if (kind === 'robot' && role === ASSAULT) pose.foreArmR = [-84, 0, 0];
  if (!aside(unit)) return { ...pose, ...design?.pose };
  const turned = ([x, y, z]: Vec3 = [0, 0, 0]): Vec3 => [x, -y, z];
  return { ...pose, chest: turned(pose.chest), head: turned(pose.head), ...design?.pose };
}
