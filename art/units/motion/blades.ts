/*
 * Turns an actor into four skill animations for a pair of blades. All of them open with the same
 * rush and jet, then string together cuts from a small set of poses, and `actor.act` adds the
 * events and the return to rest. Several poses are spread from others, so a change to `high`,
 * `down` or `up` also reaches the poses built on them.
 */
import type { AnimationData } from '../../../src/engine/skeleton/SkeletonData';
import { fade } from '../../draw/keys';
import type { Actor } from './Actor';
import { flares, sweep } from './flares';
import type { PoseKey, UnitPose } from './poses';

/** One blade up, the other forward. */
export const bladesRest: UnitPose = {
  sink: 10,
  footL: [30],
  footR: [-28],
  chest: -5,
  head: 4,
  armR: -14,
  foreArmR: 70,
  weapon: 38,
  armL: 34,
  foreArmL: 50,
  weaponL: 8,
};

/** Two blades: a rush to the target, cuts that cross, a leap, and the way back. */
export function blades(actor: Actor): Record<string, AnimationData> {
  const low = actor.rest.sink ?? 0;
  const rush: UnitPose = {
    fly: [0, 6],
    sink: low + 14,
    chest: -34,
    head: 24,
    armR: -64,
    foreArmR: 20,
    weapon: -168,
    armL: -40,
    foreArmL: 18,
    weaponL: -160,
    footL: [56, 10, -10],
    footR: [-58, 22, -50],
  };
  const high: UnitPose = {
    sink: low - 4,
    shift: -8,
    chest: 16,
    head: -8,
    armR: 150,
    foreArmR: 40,
    weapon: 146,
    armL: 40,
    foreArmL: 60,
    weaponL: 60,
    footL: [42],
    footR: [-36],
  };
  const down: UnitPose = {
    sink: low + 22,
    shift: 16,
    chest: -30,
    head: 18,
    armR: 34,
    foreArmR: 8,
    weapon: -58,
    armL: -46,
    foreArmL: 40,
    weaponL: -150,
    footL: [60],
    footR: [-44],
  };
  // Between two cuts the right arm stays where `down` left it, while the left blade starts to rise
  // towards `up`.
  const low2: UnitPose = { ...down, armL: -20, foreArmL: 30, weaponL: -100, chest: -34 };
  const up: UnitPose = {
    sink: low + 2,
    shift: 14,
    chest: 10,
    head: -6,
    armL: 124,
    foreArmL: 14,
    weaponL: 62,
    armR: -10,
    foreArmR: 30,
    weapon: -96,
    footL: [58],
    footR: [-34],
  };
  // Climbs to 96 and drifts on to 104 in `skill2`. `land` has no `fly`, so the body drops in the
  // 0.1 seconds between 1.3 and 1.4, just as the heavy blow falls at 1.38.
  const leap: UnitPose = {
    ...high,
    fly: [-8, 96],
    chest: 24,
    head: -18,
    armR: 168,
    weapon: 158,
    armL: 158,
    foreArmL: 30,
    weaponL: 150,
    footL: [20, 26, -20],
    footR: [-24, 36, -50],
  };
  const land: UnitPose = {
    ...down,
    sink: low + 36,
    chest: -42,
    armL: 30,
    foreArmL: 8,
    weaponL: -44,
    weapon: -70,
    footL: [70],
    footR: [-56],
  };
  // Both arms are held out almost level, with the stance of the feet kept from `up`.
  const spin: UnitPose = {
    ...up,
    armR: 96,
    foreArmR: 6,
    weapon: 6,
    armL: 92,
    foreArmL: 8,
    weaponL: -8,
    chest: -12,
    sink: low + 10,
  };

  // Takes up the first 0.42 seconds of every skill here, so a skill's own keys have to come later.
  // `act` sorts keys by time, and an earlier one would land in the middle of the rush.
  const start: PoseKey[] = [
    [0.1, { sink: low + 18, chest: -14, armR: -36, footL: [34], footR: [-40] }, 'out'],
    [0.18, rush, 'out'],
    [0.42, rush],
  ];
  // The jet is full at 0.14, just before the rush pose at 0.18, and dies by 0.5. These times are
  // not derived from `start`, so both need to change together.
  const dash = { jet: fade([0, 0], [0.1, 0], [0.14, 1], [0.42, 0.9], [0.5, 0]) };
  // A sweep begins 0.02 to 0.04 before its strike in the skills below, so the arc is already
  // visible when the blow is told.
  const cutDown = (at: number, size = 1) => sweep(at, 80, -34, size);
  const cutUp = (at: number, size = 1) => sweep(at, -70, 40, size);
  // The jet is spread last and would replace a slot of the same name from the flares.
  const lit = (list: Parameters<typeof flares>[0]) => {
    const { slots, bones } = flares(list);
    return { slots: { ...slots, ...dash }, bones };
  };
  // The way back is told 0.36 after the last strike, but no later than 0.3 before the end. In
  // `skill2` that is 1.38 + 0.36 = 1.74, ahead of the limit of 1.9; in `skill3` the limit of 1.1
  // comes before 1.12. Shortening `end` therefore also moves that event.
  return {
    skill0: actor.act({
      keys: [...start, [0.52, high, 'out'], [0.6, down, 'in'], [0.8, { ...down, sink: low + 25 }]],
      strikes: [{ at: 0.58, sound: 'blade' }],
      end: 1.15,
      ...lit([cutDown(0.56)]),
    }),
    skill1: actor.act({
      keys: [
        ...start,
        [0.5, high, 'out'],
        [0.58, down, 'in'],
        [0.72, low2],
        [0.8, up, 'out'],
        [1.02, { ...up, sink: low }],
      ],
      strikes: [
        { at: 0.56, sound: 'blade' },
        { at: 0.78, sound: 'blade' },
      ],
      end: 1.4,
      ...lit([cutDown(0.54), cutUp(0.75, 1.12)]),
    }),
    skill2: actor.act({
      keys: [
        ...start,
        [0.5, high, 'out'],
        [0.58, down, 'in'],
        [0.74, low2],
        [0.82, up, 'out'],
        [1.08, leap, 'out'],
        [1.3, { ...leap, fly: [-2, 104] }],
        [1.4, land, 'in'],
        [1.78, { ...land, sink: low + 38 }],
      ],
      strikes: [
        { at: 0.56, sound: 'blade' },
        { at: 0.8, sound: 'blade' },
        { at: 1.38, sound: 'blade_heavy' },
      ],
      end: 2.2,
      heavy: true,
      ...lit([cutDown(0.54), cutUp(0.77, 1.12), sweep(1.34, 96, -30, 1.7, 0.34)]),
    }),
    skill3: actor.act({
      keys: [
        ...start,
        [0.5, { ...rush, armR: 60, weapon: 10, armL: 80, weaponL: 0, chest: -24 }, 'out'],
        [0.58, spin, 'out'],
        [0.7, high],
        [0.78, down, 'in'],
        [1, down],
      ],
      strikes: [
        { at: 0.54, sound: 'blade' },
        { at: 0.76, sound: 'blade_heavy' },
      ],
      end: 1.4,
      ...lit([sweep(0.5, -60, 60, 1.1), cutDown(0.74, 1.4)]),
    }),
  };
}
