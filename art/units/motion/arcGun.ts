/*
 * Turns an actor into the four skill animations of the arc gun. Whole-body poses are defined once,
 * then each skill sets them on a timeline beside its strikes and the flares of its bolts, and
 * `actor.act` adds events, the way back and the camp's pace. Poses, strikes and bolts are timed
 * separately, so moving a shot means moving all three.
 */
import type { AnimationData } from '../../../src/engine/skeleton/SkeletonData';
import { blinks, fade } from '../../draw/keys';
import type { Act, Actor } from './Actor';
import { type Flare, flares } from './flares';
import type { PoseKey, UnitPose } from './poses';

/** The gun rests in the crook of the arm, the free hand open. */
export const arcRest: UnitPose = {
  sink: 6,
  footL: [24],
  footR: [-22],
  chest: 0,
  head: 0,
  armR: -8,
  foreArmR: 74,
  weapon: -22,
  armL: 16,
  foreArmL: 54,
};

/** Arc gun and jammer's mast: it conducts a storm more than it shoots. */
export function arcGun(actor: Actor): Record<string, AnimationData> {
  // Only `sink` is read from the rest pose. The actor adds its temper to chest and head when it
  // plays a key, so values taken from its rest would count that twice.
  const low = actor.rest.sink ?? 0;
  const pointed: UnitPose = {
    sink: low + 8,
    shift: 6,
    chest: -10,
    head: 8,
    armR: 72,
    foreArmR: 20,
    weapon: -2,
    armL: -40,
    foreArmL: 50,
    footL: [44],
    footR: [-34],
  };
  // The recoil: body and gun jerk back from `pointed` while the feet and left arm stay as they
  // were.
  const thrown: UnitPose = { ...pointed, shift: -4, chest: 2, armR: 66, foreArmR: 36, weapon: 12 };
  const called: UnitPose = {
    sink: low - 2,
    chest: 16,
    head: 18,
    armR: 156,
    foreArmR: 10,
    weapon: 96,
    armL: 130,
    foreArmL: 20,
    footL: [30],
    footR: [-30],
  };
  const gathered: UnitPose = {
    sink: low + 26,
    chest: -26,
    head: 14,
    armR: 10,
    foreArmR: 96,
    weapon: 70,
    armL: 14,
    foreArmL: 100,
    footL: [40],
    footR: [-40],
  };
  const released: UnitPose = {
    sink: low + 18,
    shift: 14,
    chest: -24,
    head: 20,
    armR: 88,
    foreArmR: 4,
    weapon: -10,
    armL: 100,
    foreArmL: 6,
    footL: [62],
    footR: [-52, 0, -14],
  };

  // In 0.12 seconds a bolt turns by 3, thins to 0.8 and grows by 15 percent, so 1.3 becomes 1.495.
  // The calls below start it 0.01 before its strike.
  const bolt = (at: number, turn = 0, long = 1.3): Flare => ({
    at,
    lasts: 0.12,
    from: { turn, size: 1, long },
    to: { turn: turn + 3, size: 0.8, long: long * 1.15 },
  });
  // The flash blinks at the bolts' own times, so it cannot drift from them.
  const lit = (bolts: readonly Flare[]): Pick<Act, 'slots' | 'bones'> => {
    const { slots, bones } = flares(bolts);
    return {
      bones,
      slots: {
        ...slots,
        flash: blinks(
          bolts.map(({ at }) => at),
          0.1,
        ),
      },
    };
  };
  // Times must ascend and not be empty, because `act` takes the last entry as the final blow.
  const zaps = (times: readonly number[], sound = 'arc') => times.map((at) => ({ at, sound }));
  const glide: PoseKey = [
    0.32,
    { fly: [0, 12], chest: -14, armL: -30, footL: [34, 12, -14], footR: [-40, 18, -36] },
    'out',
  ];
  // Each shot adds a kick after 0.05 and a return after 0.12. With shots 0.14 apart that leaves
  // 0.02 before the next; a gap under 0.12 would mix their keys. The bolts of `skill2` are written
  // out by hand, in two equal lists, and do not follow this array.
  const storm = [1.06, 1.2, 1.34];
  return {
    skill0: actor.act({
      keys: [
        [0.18, { chest: 8, armR: -30, foreArmR: 96, weapon: 40, sink: low + 4 }, 'out'],
        [0.42, pointed, 'out'],
        [0.5, pointed],
        [0.54, thrown, 'out'],
        [0.8, pointed],
      ],
      strikes: zaps([0.5]),
      end: 1.2,
      ...lit([bolt(0.49)]),
    }),
    skill1: actor.act({
      keys: [
        glide,
        [0.5, called, 'out'],
        [0.66, called],
        [0.74, pointed, 'in'],
        [0.8, thrown, 'out'],
        [0.88, pointed],
        [0.94, thrown, 'out'],
        [1.2, pointed],
      ],
      strikes: zaps([0.74, 0.9]),
      end: 1.6,
      ...lit([bolt(0.73), bolt(0.89, -6)]),
    }),
    skill2: actor.act({
      keys: [
        [0.24, gathered, 'out'],
        [0.6, { ...gathered, sink: low + 30 }],
        [0.84, { ...called, fly: [0, 26] }, 'out'],
        [0.98, { ...called, fly: [0, 30] }],
        [1.06, released, 'in'],
        ...storm.flatMap((time): PoseKey[] => [
          [time + 0.05, { ...released, shift: 6, chest: -16 }, 'out'],
          [time + 0.12, released],
        ]),
        [1.7, released],
      ],
      strikes: zaps(storm, 'storm'),
      end: 2.15,
      heavy: true,
      bones: lit([bolt(1.05, 0, 1.9), bolt(1.19, 9, 1.7), bolt(1.33, -8, 2)]).bones,
      slots: {
        ...lit([bolt(1.05, 0, 1.9), bolt(1.19, 9, 1.7), bolt(1.33, -8, 2)]).slots,
        charge: fade([0, 0], [0.3, 0.5], [0.5, 0.3], [0.7, 0.9], [1, 1], [1.1, 0]),
      },
      events: [[6, 'sound', `charge_${actor.maker}`]],
    }),
    skill3: actor.act({
      keys: [
        [0.14, { chest: 8, armR: -20, weapon: 30 }, 'out'],
        glide,
        [0.46, pointed, 'out'],
        [0.52, thrown, 'out'],
        [0.62, pointed],
        [0.68, thrown, 'out'],
        [0.9, pointed],
      ],
      strikes: zaps([0.46, 0.64]),
      end: 1.3,
      ...lit([bolt(0.45, 5), bolt(0.63, -5)]),
    }),
  };
}
