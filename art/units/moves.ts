/*
 * Builds a unit's table of animations by name. The moves that don't depend on a weapon are written
 * as short lists of poses, which `animate` fills up from the resting pose and turns into bone keys
 * relative to it. Attacks come from one of two other builders, for close or distant fighting, and
 * are laid over the common ones. Joints and resting pose go to both, so that all moves start from
 * the same stance.
 */
import type { AnimationData } from '../../src/engine/skeleton/SkeletonData';
import { blinks, events, fade } from '../draw/keys';
import { animate, type Joints, type PoseKey, type UnitPose } from './poses';
import { shooting } from './shooting';
import { striking } from './striking';

/** Everything that any unit can do, whatever it holds. */
function common(joints: Joints, rest: UnitPose): Record<string, AnimationData> {
  // The last key's time becomes the length of the animation, so a list of keys must not be empty
  // and must end with its latest key.
  const run = (keys: readonly PoseKey[], more?: Parameters<typeof animate>[3]) => animate(joints, rest, keys, more);
  // A sink named in a pose replaces the resting one instead of adding to it, so poses build on
  // `low`. With a resting sink of 16, `low + 4` is 20, and the hips go down by 4; a bare 4 would
  // lift them by 12.
  const low = rest.sink ?? 0;
  // For the same reason a small change of a turn starts from the rest's own angle, or from 0 where
  // the rest names none.
  const turned = (part: 'chest' | 'armR' | 'armL' | 'foreArmL' | 'foreArmR' | 'head', by: number) => ({
    [part]: (rest[part] ?? 0) + by,
  });
  const breathe = {
    sink: low + 4,
    ...turned('chest', -1.5),
    ...turned('armR', -3),
    ...turned('armL', -4),
    ...turned('head', 1.5),
  };
  // These angles are absolute, so every unit lifts its arms to the same guard; only the depth of
  // the hips follows its stance.
  const guard: UnitPose = {
    sink: low + 8,
    shift: -4,
    chest: 4,
    head: -4,
    armL: 74,
    foreArmL: 62,
    armR: 30,
    foreArmR: 80,
  };
  // Some moves fit together at their ends: `shield` stops in the guard pose with its light at
  // 0.75, just where `share` begins, and `xuli` ends at the flying height and with the lights that
  // `idle2` starts from. `idle2`, `share` and `run` close on their first pose, so they can repeat
  // without a jump; change both ends together. In `die` the last sinks, 52 and 56, leave out
  // `low`, so that low and high stances end equally deep.
  return {
    idle: run([
      [0, {}],
      [0.5, { ...breathe, ...turned('foreArmR', 2) }],
      [1.1, breathe],
      [2, {}],
    ]),
    idle2: run(
      [
        [0, { fly: [0, 16], sink: low + 2, chest: -8, armL: 12, foreArmL: 40 }],
        [0.9, { fly: [0, 23], sink: low - 2, chest: -5, armL: 20, foreArmL: 34 }],
        [1.8, { fly: [0, 16], sink: low + 2, chest: -8, armL: 12, foreArmL: 40 }],
      ],
      {
        slots: {
          jet: fade([0, 0.7], [0.45, 1], [0.9, 0.7], [1.35, 1], [1.8, 0.7]),
          charge: fade([0, 0.4], [0.9, 0.8], [1.8, 0.4]),
        },
      },
    ),
    damL: run([
      [0, {}],
      [0.07, { shift: -14, sink: low + 4, chest: 15, head: -14, armR: -8, armL: 8, foreArmL: 24, fly: [-8, 0] }, 'out'],
      [0.2, { shift: -9, sink: low + 7, chest: 10, head: -6, fly: [-5, 0] }],
      [0.45, {}],
    ]),
    damH: run([
      [0, {}],
      [
        0.08,
        { shift: -22, sink: low + 2, chest: 26, head: -22, armR: -20, armL: 26, foreArmL: 34, fly: [-24, 6] },
        'out',
      ],
      [0.22, { shift: -20, sink: low + 20, chest: 16, head: -4, fly: [-26, 0] }, 'out'],
      [0.42, { shift: -8, sink: low + 22, chest: -10, head: 6, fly: [-18, 0] }],
      [0.75, {}],
    ]),
    die: run(
      [
        [0, {}],
        [0.1, { shift: -12, chest: 18, head: -16, armL: 60, armR: 30, fly: [-6, 0] }, 'out'],
        [
          0.35,
          { shift: 4, sink: low + 24, chest: -16, head: -10, armL: 12, foreArmL: 18, armR: 4, foreArmR: 16 },
          'in',
        ],
        [
          0.62,
          {
            shift: 2,
            sink: 52,
            chest: -30,
            head: -22,
            armL: 6,
            foreArmL: 10,
            armR: -4,
            foreArmR: 10,
            footR: [-46, 8, -40],
          },
          'out',
        ],
        [
          1.2,
          {
            shift: 2,
            sink: 56,
            chest: -34,
            head: -26,
            armL: 2,
            foreArmL: 8,
            armR: -6,
            foreArmR: 8,
            footR: [-46, 8, -40],
          },
        ],
      ],
      {
        slots: { charge: blinks([0.12, 0.34, 0.5, 0.66, 0.86, 1], 0.08) },
        events: events([1, 'sound', 'unit_break'], [12, 'sound', 'explode']),
      },
    ),
    shield: run(
      [
        [0, {}],
        [0.12, { ...guard, sink: low - 2 }, 'out'],
        [0.36, guard],
      ],
      {
        slots: { guard: fade([0, 0], [0.1, 0], [0.24, 1], [0.36, 0.75]) },
        events: events([3, 'sound', 'shield']),
      },
    ),
    share: run(
      [
        [0, guard],
        [0.6, { ...guard, sink: low + 11, chest: 3 }],
        [1.2, guard],
      ],
      {
        slots: { guard: fade([0, 0.75], [0.6, 0.5], [1.2, 0.75]) },
      },
    ),
    xuli: run(
      [
        [0, {}],
        [0.25, { sink: low + 18, chest: -14, head: 6, armL: -16, armR: -20, foreArmL: 60 }, 'out'],
        [0.9, { sink: low + 20, chest: -16, head: 8, armL: -20, armR: -24, foreArmL: 66 }],
        [1.1, { sink: low - 4, chest: 4, armL: 30, armR: 16, fly: [0, 16] }, 'in'],
      ],
      {
        slots: {
          charge: fade([0, 0], [0.3, 0.5], [0.45, 0.3], [0.6, 0.8], [0.72, 0.5], [0.9, 1], [1.1, 0.4]),
          jet: fade([0, 0], [0.85, 0], [0.95, 1], [1.1, 0.7]),
        },
        events: events([4, 'sound', 'charge']),
      },
    ),
    run: run(
      [
        [0, { chest: -22, sink: low + 12, footL: [44, 4], footR: [-54, 16, -30], fly: [0, 8] }],
        [0.3, { chest: -24, sink: low + 14, footL: [46, 5], footR: [-52, 14, -28], fly: [0, 11] }],
        [0.6, { chest: -22, sink: low + 12, footL: [44, 4], footR: [-54, 16, -30], fly: [0, 8] }],
      ],
      { slots: { jet: fade([0, 1], [0.15, 0.7], [0.3, 1], [0.45, 0.7], [0.6, 1]) } },
    ),
  };
}

export function unitMoves(joints: Joints, rest: UnitPose, close: boolean): Record<string, AnimationData> {
  const attacks = close ? striking(joints, rest) : shooting(joints, rest);
  // Attacks are spread last and win over a common move of the same name. `attack` is the very
  // object of `skill0`, not a copy.
  return { ...common(joints, rest), ...attacks, attack: attacks['skill0'] };
}
