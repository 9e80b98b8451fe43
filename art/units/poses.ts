import type {
  AnimationData,
  EventKey,
  KeyCurve,
  NumberKey,
  PairKey,
  SlotTimelines,
} from '../../src/engine/skeleton/SkeletonData';
import type { PartName } from './body';

/** Where the joints of a unit that faces right lie, in skeleton units. */
export type Joints = Record<PartName, readonly [x: number, y: number]>;

/** Turns in degrees, counter-clockwise: positive lifts an arm forward and leans the chest back. */
type Turns = Partial<
  Record<Exclude<PartName, `${'thigh' | 'shin' | 'foot' | 'pad'}${'L' | 'R'}` | 'weaponL'> | 'body', number>
>;

/**
 * A pose names the turns of the upper body and where the feet stand; the legs follow from that, so that feet stay on
 * the ground while the weight shifts.
 */
export interface UnitPose extends Turns {
  /** Moves the hips, and with `fly` the whole unit. */
  sink?: number;
  shift?: number;
  fly?: readonly [x: number, y: number];
  /** A shield stays upright, whatever the arm does that holds it. */
  weaponL?: number | 'upright';
  /** A foot's place beside its hip, its height and its turn. */
  footL?: readonly [x: number, y?: number, turn?: number];
  footR?: readonly [x: number, y?: number, turn?: number];
}

type BoneTurns = Record<string, number>;

const degrees = 180 / Math.PI;

function leg(
  joints: Joints,
  side: 'L' | 'R',
  { sink = 0, shift = 0 }: UnitPose,
  foot: readonly [number, number?, number?],
) {
  const [hip, knee, ankle] = [joints[`thigh${side}`], joints[`shin${side}`], joints[`foot${side}`]];
  const upper: [number, number] = [knee[0] - hip[0], knee[1] - hip[1]];
  const lower: [number, number] = [ankle[0] - knee[0], ankle[1] - knee[1]];
  const [upperLength, lowerLength] = [Math.hypot(...upper), Math.hypot(...lower)];
  const target: [number, number] = [ankle[0] + foot[0] - hip[0] - shift, ankle[1] + (foot[1] ?? 0) - hip[1] + sink];
  const distance = Math.min(Math.hypot(...target), (upperLength + lowerLength) * 0.999);
  const towards = Math.atan2(target[1], target[0]);
  const bend = (upperLength ** 2 + distance ** 2 - lowerLength ** 2) / (2 * upperLength * distance);
  const thigh = towards + Math.acos(Math.min(1, Math.max(-1, bend)));
  const kneeAt = [Math.cos(thigh) * upperLength, Math.sin(thigh) * upperLength] as const;
  const shin = Math.atan2(target[1] - kneeAt[1], target[0] - kneeAt[0]);
  const thighTurn = (thigh - Math.atan2(upper[1], upper[0])) * degrees;
  const shinTurn = (shin - Math.atan2(lower[1], lower[0])) * degrees;
  return { thigh: thighTurn, shin: shinTurn - thighTurn, foot: (foot[2] ?? 0) - shinTurn };
}

/** The turn of every bone in a pose, and how far the hips and the whole unit are moved. */
export function solve(joints: Joints, pose: UnitPose) {
  const { sink = 0, shift = 0, fly = [0, 0], footL = [22], footR = [-20], weaponL = 0, ...turns } = pose;
  const [left, right] = [leg(joints, 'L', pose, footL), leg(joints, 'R', pose, footR)];
  // Shoulder pads follow the arm a little.
  const { armR = 0, chest = 0, armL = 0, foreArmL = 0 } = turns;
  const bones: BoneTurns = { ...turns, padR: armR * 0.3, padL: armL * 0.3 };
  bones.weaponL = weaponL === 'upright' ? -chest - armL - foreArmL : weaponL;
  for (const [side, { thigh, shin, foot }] of [
    ['L', left],
    ['R', right],
  ] as const) {
    bones[`thigh${side}`] = thigh;
    bones[`shin${side}`] = shin;
    bones[`foot${side}`] = foot;
  }
  return { bones, hips: [shift, -sink] as const, body: fly };
}

export type PoseKey = readonly [time: number, pose: UnitPose, curve?: KeyCurve];

/** An animation through poses; what a pose doesn't name rests as in `rest`. */
export function animate(
  joints: Joints,
  rest: UnitPose,
  keys: readonly PoseKey[],
  more: { slots?: Record<string, SlotTimelines>; events?: EventKey[]; bones?: AnimationData['bones'] } = {},
): AnimationData {
  const base = solve(joints, rest);
  const solved = keys.map(([time, pose, curve = 'smooth']) => ({
    time,
    curve,
    ...solve(joints, { ...rest, ...pose }),
  }));
  const names = new Set(solved.flatMap((key) => Object.keys(key.bones)));
  const bones: NonNullable<AnimationData['bones']> = { ...more.bones };
  for (const name of names) {
    const turns = solved.map(({ time, curve, bones: own }): NumberKey => {
      const turn = (own[name] ?? 0) - (base.bones[name] ?? 0);
      return [time, round(isLeg.test(name) ? nearest(turn) : turn), curve];
    });
    if (turns.some(([, turn]) => turn !== 0)) bones[name] = { ...bones[name], rotate: turns };
  }
  const moved = (pick: 'hips' | 'body') =>
    solved.map(
      (key): PairKey => [key.time, round(key[pick][0] - base[pick][0]), round(key[pick][1] - base[pick][1]), key.curve],
    );
  for (const name of ['hips', 'body'] as const) {
    const keys = moved(name);
    if (keys.some(([, x, y]) => x || y)) bones[name] = { ...bones[name], move: keys };
  }
  return { duration: keys.at(-1)![0], bones, slots: more.slots, events: more.events };
}

const isLeg = /^(thigh|shin|foot)/;

/** The same turn between -180 and 180 degrees. */
const nearest = (turn: number) => ((((turn + 180) % 360) + 360) % 360) - 180;

const round = (value: number) => Math.round(value * 10) / 10;
