import type {
  AnimationData,
  EventKey,
  KeyCurve,
  NumberKey,
  PairKey,
  SlotTimelines,
} from '../../../src/engine/skeleton/SkeletonData';
import type { PartName } from '../body';

export type Point = readonly [x: number, y: number];

/** Where the joints of a unit that faces right lie, in skeleton units; `handL` is the left hand, whatever it holds. */
export type Joints = Record<PartName | 'handL', Point>;

/** Degrees counter-clockwise: positive lifts an arm forward, leans the chest back and the head up. */
interface Turns {
  chest?: number;
  head?: number;
  back?: number;
  armR?: number;
  foreArmR?: number;
  armL?: number;
  foreArmL?: number;
  /** The whole unit, about the point between its feet. */
  body?: number;
}

/**
 * A pose names the turns of the upper body and where the feet stand; the legs follow from that, so that feet stay on
 * the ground while the weight shifts.
 */
export interface UnitPose extends Turns {
  /** Moves the hips, and with `fly` the whole unit. */
  sink?: number;
  shift?: number;
  fly?: Point;
  /** Where a weapon points, whatever the arm does: 0 ahead, 90 up, -90 down. A shield stands upright at -90. */
  weapon?: number;
  weaponL?: number;
  /** The left hand holds the right one's weapon too, so far along it. */
  grip?: number;
  /** A foot's place beside its hip, its height and its turn. */
  footL?: readonly [x: number, y?: number, turn?: number];
  footR?: readonly [x: number, y?: number, turn?: number];
}

const degrees = 180 / Math.PI;

export const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
export const plus = (a: Point, b: Point): Point => [a[0] + b[0], a[1] + b[1]];
/** Turned about 0, 0 by degrees. */
export const turned = ([x, y]: Point, by: number): Point => {
  const [sin, cos] = [Math.sin(by / degrees), Math.cos(by / degrees)];
  return [x * cos - y * sin, x * sin + y * cos];
};
const angleOf = ([x, y]: Point) => Math.atan2(y, x) * degrees;

/** Turns two bones in a row so that the end of the second comes to lie on a point; `bend` 1 bends them counter-clockwise. */
export function reach(upper: Point, lower: Point, target: Point, bend: 1 | -1): [first: number, second: number] {
  const [a, b] = [Math.hypot(...upper), Math.hypot(...lower)];
  const far = Math.min(Math.max(Math.hypot(...target), Math.abs(a - b) + 0.1), (a + b) * 0.999);
  const inner = Math.acos((a * a + far * far - b * b) / (2 * a * far)) * degrees;
  const first = angleOf(target) - bend * inner;
  const elbow = turned([a, 0], first);
  const second = angleOf(minus(turned([far, 0], angleOf(target)), elbow));
  const firstTurn = first - angleOf(upper);
  return [firstTurn, second - angleOf(lower) - firstTurn];
}

function leg(
  joints: Joints,
  side: 'L' | 'R',
  { sink = 0, shift = 0 }: UnitPose,
  [x, y = 0, turn = 0]: NonNullable<UnitPose['footL']>,
) {
  const [hip, knee, ankle] = [joints[`thigh${side}`], joints[`shin${side}`], joints[`foot${side}`]];
  const target = minus(plus(ankle, [x, y]), plus(hip, [shift, -sink]));
  const [thigh, shin] = reach(minus(knee, hip), minus(ankle, knee), target, -1);
  return { thigh, shin, foot: turn - thigh - shin };
}

/** The left arm's turns when its hand lies on the right one's weapon. */
function holding(joints: Joints, pose: UnitPose, grip: number): [arm: number, foreArm: number] {
  const { chest = 0, armR = 0, foreArmR = 0, weapon = -90 } = pose;
  const from = (joint: PartName, parent: PartName, by: number) => turned(minus(joints[joint], joints[parent]), by);
  const right = plus(
    plus(from('armR', 'chest', chest), from('foreArmR', 'armR', chest + armR)),
    from('weapon', 'foreArmR', chest + armR + foreArmR),
  );
  const hold = plus(right, turned([grip, 0], weapon));
  const shoulder = from('armL', 'chest', chest);
  const [upper, lower] = [minus(joints.foreArmL, joints.armL), minus(joints.handL, joints.foreArmL)];
  const [arm, foreArm] = reach(upper, lower, minus(hold, shoulder), 1);
  return [nearest(arm - chest), nearest(foreArm)];
}

/** The turn of every bone in a pose, and how far the hips and the whole unit are moved. */
export interface Solved {
  bones: Record<string, number>;
  hips: Point;
  body: Point;
}

/** How a body of some build takes a pose. */
export type Solver = (pose: UnitPose) => Solved;

/** A body with two arms and two legs. */
export function solve(joints: Joints, pose: UnitPose): Solved {
  const { sink = 0, shift = 0, fly = [0, 0], footL = [22], footR = [-20], grip, weapon = -90, weaponL = -90 } = pose;
  const { chest = 0, head = 0, back = 0, body = 0, armR = 0, foreArmR = 0 } = pose;
  const [armL, foreArmL] = grip === undefined ? [pose.armL ?? 0, pose.foreArmL ?? 0] : holding(joints, pose, grip);
  const bones: Solved['bones'] = {
    body,
    chest,
    head,
    back,
    armR,
    foreArmR,
    armL,
    foreArmL,
    weapon: weapon + 90 - chest - armR - foreArmR,
    // Not everybody holds something in the left hand.
    ...('weaponL' in joints && { weaponL: weaponL + 90 - chest - armL - foreArmL }),
    // Shoulder pads follow the arm a little.
    padR: armR * 0.3,
    padL: armL * 0.3,
  };
  for (const [side, foot] of [
    ['L', footL],
    ['R', footR],
  ] as const) {
    const turns = leg(joints, side, pose, foot);
    bones[`thigh${side}`] = turns.thigh;
    bones[`shin${side}`] = turns.shin;
    bones[`foot${side}`] = turns.foot;
  }
  return { bones, hips: [shift, -sink], body: fly };
}

export type PoseKey = readonly [time: number, pose: UnitPose, curve?: KeyCurve];

export interface More {
  slots?: Record<string, SlotTimelines>;
  events?: EventKey[];
  bones?: AnimationData['bones'];
}

/** An animation through poses; what a pose doesn't name rests as in `rest`. */
export function animate(solve: Solver, rest: UnitPose, keys: readonly PoseKey[], more: More = {}): AnimationData {
  const base = solve(rest);
  const solved = keys.map(([time, pose, curve = 'smooth']) => ({
    time,
    curve,
    // Arms that are posed let go of what both hands held.
    ...solve({ ...rest, ...(pose.armL !== undefined && { grip: undefined }), ...pose }),
  }));
  const bones: NonNullable<AnimationData['bones']> = { ...more.bones };
  for (const name of Object.keys(base.bones)) {
    const turns = solved.map(({ time, curve, bones: own }): NumberKey => {
      const turn = own[name] - base.bones[name];
      return [time, round(isLeg.test(name) ? nearest(turn) : turn), curve];
    });
    if (turns.some(([, turn]) => turn !== 0)) bones[name] = { ...bones[name], rotate: turns };
  }
  for (const name of ['hips', 'body'] as const) {
    const moves = solved.map(
      (key): PairKey => [key.time, round(key[name][0] - base[name][0]), round(key[name][1] - base[name][1]), key.curve],
    );
    if (moves.some(([, x, y]) => x || y)) bones[name] = { ...bones[name], move: moves };
  }
  return { duration: keys.at(-1)![0], bones, slots: more.slots, events: more.events };
}

const isLeg = /^(thigh|shin|foot)/;

/** The same turn between -180 and 180 degrees. */
export const nearest = (turn: number) => ((((turn + 180) % 360) + 360) % 360) - 180;

const round = (value: number) => Math.round(value * 10) / 10;
