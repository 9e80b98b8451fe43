import type { AnimationData, BoneTimelines } from '../../src/engine/skeleton/SkeletonData';
import {
  type Joints,
  minus,
  nearest,
  type Point,
  plus,
  reach,
  type Solver,
  type UnitPose,
} from '../units/motion/poses';
import { clearanceOf } from './body';
import type { Enemy, Habit } from './Enemy';

/** Every second leg steps with the left foot, the others with the right one. */
const stepsLeft = (leg: string) => leg.startsWith('L') === (Number(leg[1] ?? 0) % 2 === 0);

/**
 * Takes the poses of fighters with two arms and two legs on any body: the hull leans as a chest does, the weapon swings
 * as theirs, and all feet stay on the ground. It stands as it is drawn while a fighter rests.
 */
export function enemySolver(joints: Joints, rest: UnitPose, enemy: Enemy): Solver {
  const { swing = 0.4, lean = 0.5 } = enemy;
  const legs = Object.keys(joints).flatMap((name) => (name.startsWith('thigh') ? [name.slice(5)] : []));
  // Who falls sinks as deep as its hull hangs high, or as its legs bend.
  const low = Math.min(legs.length ? 1.3 : 3, clearanceOf(enemy) / 120);
  return (pose) => {
    const by = (turn: 'sink' | 'shift' | 'chest' | 'head' | 'armL' | 'weapon' | 'weaponL') =>
      (pose[turn] ?? 0) - (rest[turn] ?? 0);
    const hips: Point = [by('shift'), -by('sink') * low];
    const bones: Record<string, number> = {
      body: pose.body ?? 0,
      chest: by('chest') * lean,
      head: by('head') * 0.6,
      weapon: nearest(by('weapon')) * swing,
      weaponL: nearest(by('weaponL') || by('armL')) * swing,
    };
    for (const leg of legs) {
      const [thigh, shin, foot] = ['thigh', 'shin', 'foot'].map((joint) => joints[`${joint}${leg}` as keyof Joints]);
      const side = stepsLeft(leg) ? 'footL' : 'footR';
      const [x = 0, y = 0, turn = 0] = pose[side] ?? [];
      const [upper, lower] = [minus(shin, thigh), minus(foot, shin)];
      const step: Point = [(x - (rest[side]?.[0] ?? 0)) * 0.5, y];
      const bend = upper[0] * lower[1] > upper[1] * lower[0] ? 1 : -1;
      const [first, second] = reach(upper, lower, minus(plus(foot, step), plus(thigh, hips)), bend).map(nearest);
      Object.assign(bones, { [`thigh${leg}`]: first, [`shin${leg}`]: second, [`foot${leg}`]: turn - first - second });
    }
    return {
      bones: Object.fromEntries(Object.entries(bones).filter(([name]) => name === 'body' || name in joints)),
      hips,
      body: pose.fly ?? [0, 0],
    };
  };
}

/** The same keys so many times in so many seconds; each is a share of one time and what follows it. */
const beats = <Value extends readonly number[]>(times: number, seconds: number, ...keys: [share: number, ...Value][]) =>
  Array.from({ length: times }, (_, i) =>
    keys.map(([share, ...value]) => [Math.round(((i + share) / times) * seconds * 1000) / 1000, ...value, 'smooth']),
  ).flat() as [number, ...Value, 'smooth'][];

const habits: Record<Habit['does'], (times: number, seconds: number) => BoneTimelines> = {
  whirls: (times, seconds) => ({
    scale: beats<[number, number]>(times, seconds, [0, 1, 1], [0.5, 0.12, 1], [1, 1, 1]),
  }),
  flaps: (times, seconds) => ({ rotate: beats<[number]>(times, seconds, [0, 0], [0.25, 18], [0.75, -18], [1, 0]) }),
  hops: (times, seconds) => ({ move: beats<[number, number]>(times, seconds, [0, 0, 0], [0.5, 0, 14], [1, 0, 0]) }),
};

/** The same animation, with what never stands still on top. */
export function restless(animation: AnimationData, { fittings = [] }: Enemy): AnimationData {
  const bones = { ...animation.bones };
  fittings.forEach(({ habit }, i) => {
    if (!habit) return;
    const times = Math.max(1, Math.round(animation.duration / habit.seconds));
    bones[`fitting${i + 1}`] = habits[habit.does](times, animation.duration);
  });
  return { ...animation, bones };
}
