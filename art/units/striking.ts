/*
 * Builds the key frames of a unit that fights at close range, as one record of animations by name.
 * Body poses are set up once, relative to the depth of the rest pose, and each skill strings them
 * together with its own times. `strike` puts the same rush before them, adds the arcs from `arcs`
 * and the jet, and hands everything to `animate`. Poses, blows and events are three separate lists
 * on one time line, so moving a blow means changing all three.
 */
import type { AnimationData, EventKey, NumberKey } from '../../src/engine/skeleton/SkeletonData';
import { events, fade } from '../draw/keys';
import { animate, type Joints, type PoseKey, type UnitPose } from './poses';

/** A blow's moment, the turn of its arc and its size. */
type Blow = readonly [time: number, turn: number, size: number];

/** Striking: a rush to the target, blows from above and below, and the way back. */
export function striking(joints: Joints, rest: UnitPose): Record<string, AnimationData> {
  // A rest pose may leave out `sink`, which then counts as 0; with a rest of 10, `cut` sinks to 30
  // and `land` to 40.
  const low = rest.sink ?? 0;
  const rush: UnitPose = {
    fly: [0, 6],
    sink: low + 16,
    chest: -26,
    head: 16,
    armR: -44,
    foreArmR: 40,
    weapon: 108,
    armL: 40,
    footL: [48, 6],
    footR: [-50, 14, -30],
  };
  const raise: UnitPose = {
    sink: low - 2,
    shift: -10,
    chest: 12,
    head: -6,
    armR: 130,
    foreArmR: 40,
    weapon: 40,
    armL: 20,
    footL: [38],
    footR: [-34],
  };
  const cut: UnitPose = {
    sink: low + 20,
    shift: 14,
    chest: -26,
    head: 14,
    armR: 44,
    foreArmR: 10,
    weapon: 26,
    armL: -20,
    foreArmL: 60,
    footL: [54],
    footR: [-36],
  };
  // The arm swings back from 44 to -30 while the feet stay as in `cut`, which gives the upward
  // sweep to 120 its room.
  const sweepFrom: UnitPose = { ...cut, armR: -30, foreArmR: 30, weapon: 40, chest: -30 };
  const sweep: UnitPose = {
    sink: low + 4,
    shift: 12,
    chest: 6,
    head: -2,
    armR: 120,
    foreArmR: 14,
    weapon: 20,
    armL: -10,
    footL: [54],
    footR: [-30],
  };
  // Spreads `raise` first, so the fields after it win: the arm goes to 150 instead of 130, while
  // `sink` and `shift` stay.
  const leap: UnitPose = {
    ...raise,
    fly: [-10, 84],
    chest: 16,
    armR: 150,
    footL: [16, 20, -20],
    footR: [-30, 26, -40],
  };
  // Built on `cut`, which sets no `fly`, so the height of the leap isn't carried into the landing.
  const land: UnitPose = { ...cut, sink: low + 30, chest: -36 };

  /** The sweep of light that follows a blow: shown for a moment, turned and stretched with it. */
  const arcs = (blows: readonly Blow[]) => {
    // An arc is gone when the next blow falls.
    const lasts = (i: number) => Math.min(0.18, (blows[i + 1]?.[0] ?? Infinity) - blows[i][0] - 0.01);
    // Slot and bone share the same times, so the light turns and grows just while it fades. A blow
    // [0.6, -10, 1] turns from 20 to -34 by 0.78. In `skill3` the blows at 0.94 and 1.1 leave only
    // 0.15 for the first arc.
    return {
      slots: {
        slash: {
          alpha: [
            [0, 0, 'step'] as NumberKey,
            ...blows.flatMap(([time], i): NumberKey[] => [
              [time, 1],
              [time + lasts(i), 0, 'step'],
            ]),
          ],
        },
      },
      bones: {
        front: {
          rotate: blows.flatMap(([time, turn], i): NumberKey[] => [
            [time, turn + 30, 'out'],
            [time + lasts(i), turn - 24, 'step'],
          ]),
          scale: blows.flatMap(([time, , size], i): [number, number, number, 'out' | 'step'][] => [
            [time, size * 0.7, size * 0.8, 'out'],
            [time + lasts(i), size * 1.15, size, 'step'],
          ]),
        },
      },
    };
  };
  const dash = { jet: fade([0, 0], [0.12, 0], [0.16, 1], [0.44, 0.9], [0.52, 0]) };
  // The shared opening runs to 0.42, so the first of `keys` must come later than that.
  const strike = (keys: readonly PoseKey[], blows: readonly Blow[], list: EventKey[]) => {
    const { slots, bones } = arcs(blows);
    return animate(
      joints,
      rest,
      [[0, {}], [0.12, { sink: low + 16, chest: -10, armR: -30 }], [0.2, rush, 'out'], [0.42, rush], ...keys],
      {
        slots: { ...slots, ...dash },
        bones,
        events: list,
      },
    );
  };
  // Event times count thirtieths of a second: 18 is the blow at 0.6, and 4 falls where the jet
  // lights up.
  const start: [number, string, string?][] = [
    [4, 'move'],
    [4, 'sound', 'jet'],
  ];
  // In each skill the last blow sends `hit_end` and those before it `hit`, so the blows listed and
  // these events must agree in number: 1, 2, 3 and 5.
  return {
    aim: animate(joints, rest, [
      [0, { armR: 80, weapon: 20 }],
      [0.5, { armR: 82, weapon: 20 }],
      [1, { armR: 80, weapon: 20 }],
    ]),
    skill0: strike(
      [
        [0.54, raise, 'out'],
        [0.64, cut, 'in'],
        [0.86, { ...cut, sink: low + 22 }],
        [1.25, {}],
      ],
      [[0.6, -10, 1]],
      events(...start, [18, 'sound', 'slash'], [19, 'hit_end'], [27, 'back1']),
    ),
    skill1: strike(
      [
        [0.54, raise, 'out'],
        [0.64, cut, 'in'],
        [0.8, sweepFrom],
        [0.92, sweep, 'out'],
        [1.14, sweep],
        [1.55, {}],
      ],
      [
        [0.6, -10, 1],
        [0.84, 12, 1.1],
      ],
      events(
        ...start,
        [18, 'sound', 'slash'],
        [19, 'hit'],
        [25, 'sound', 'slash'],
        [27, 'hit_end'],
        [27, 'shake', '5,3,7'],
        [35, 'back1'],
      ),
    ),
    skill2: strike(
      [
        [0.54, raise, 'out'],
        [0.64, cut, 'in'],
        [0.78, sweepFrom],
        [0.9, sweep, 'out'],
        [1.16, leap, 'out'],
        [1.3, leap],
        [1.42, land, 'in'],
        [1.7, land],
        [2.15, {}],
      ],
      [
        [0.6, -10, 1],
        [0.82, 12, 1.1],
        [1.38, -14, 1.6],
      ],
      events(
        ...start,
        [18, 'sound', 'slash'],
        [19, 'hit'],
        [25, 'sound', 'slash'],
        [26, 'hit'],
        [41, 'sound', 'slash_heavy'],
        [43, 'hit_end'],
        [43, 'shake', '8,4,10'],
        [43, 'shake2', '8,3,8'],
        [52, 'back1'],
      ),
    ),
    skill3: strike(
      [
        [0.5, raise, 'out'],
        [0.58, cut, 'in'],
        [0.68, sweepFrom],
        [0.76, sweep, 'out'],
        [0.9, raise],
        [0.98, cut, 'in'],
        [1.08, sweepFrom],
        [1.16, sweep, 'out'],
        [1.5, leap, 'out'],
        [1.9, { ...leap, fly: [-12, 92] }],
        [2.02, land, 'in'],
        [2.4, land],
        [2.9, {}],
      ],
      [
        [0.54, -10, 1],
        [0.7, 12, 1],
        [0.94, -10, 1.1],
        [1.1, 12, 1.2],
        [1.98, -14, 1.9],
      ],
      events(
        ...start,
        [16, 'sound', 'slash'],
        [17, 'hit'],
        [21, 'sound', 'slash'],
        [22, 'hit'],
        [28, 'sound', 'slash'],
        [29, 'hit'],
        [33, 'sound', 'slash'],
        [34, 'hit'],
        [45, 'sound', 'charge'],
        [59, 'sound', 'slash_heavy'],
        [61, 'hit_end'],
        [61, 'shake', '10,5,12'],
        [61, 'shake2', '10,4,10'],
        [74, 'back1'],
      ),
    ),
  };
}
