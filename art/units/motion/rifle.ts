/*
 * Builds four skills in which lists of shot times drive everything else. `burst` makes such a
 * list, `volley` turns it into pose keys, `sounds` into strikes and `fired` into lights, so a
 * shot's recoil, sound and flash stay together when its time changes. Rifle and cannon shots have
 * separate lists, as they light different slots.
 */
import type { AnimationData } from '../../../src/engine/skeleton/SkeletonData';
import { blinks, fade } from '../../draw/keys';
import type { Act, Actor } from './Actor';
import { type Flare, flares } from './flares';
import type { PoseKey, UnitPose } from './poses';

/** Both hands at the weapon, barrel forward and down. */
export const rifleRest: UnitPose = {
  sink: 8,
  footL: [26],
  footR: [-24],
  chest: -3,
  head: 2,
  armR: 2,
  foreArmR: 52,
  weapon: -34,
  grip: 44,
};

/** Rifle and shoulder cannon. `shots` is how often a pull of the trigger fires. */
export function rifle(actor: Actor, shots: 1 | 3): Record<string, AnimationData> {
  const low = actor.rest.sink ?? 0;
  // With `grip` the left arm is worked out from the right one. No pose here names `armL`, which
  // would take that hand off the weapon.
  const level: UnitPose = {
    sink: low + 8,
    chest: -8,
    head: 8,
    armR: 30,
    foreArmR: 62,
    weapon: 0,
    grip: 44,
    footL: [38],
    footR: [-38],
  };
  // Recoil: 9 back, 3 lower, and the barrel up by 4 degrees.
  const kick: UnitPose = { ...level, shift: -9, chest: -2, armR: 22, foreArmR: 72, weapon: 4, sink: low + 11 };
  /** On one knee, so that the cannon looks over the shoulder. */
  const braced: UnitPose = {
    sink: low + 30,
    shift: -6,
    chest: -18,
    head: 18,
    back: -12,
    armR: 6,
    foreArmR: 70,
    weapon: -10,
    grip: 44,
    footL: [60],
    footR: [-60, 0, -30],
  };
  // The feet stay where `braced` put them while the hips are thrown back by 20 and the cannon's
  // bone tips from -12 to 8.
  const blown: UnitPose = { ...braced, shift: -26, chest: 2, head: 4, back: 8, sink: low + 26 };
  // The barrel points 14 degrees down, since the unit fires from 70 above the ground.
  const hover: UnitPose = {
    ...level,
    fly: [0, 70],
    chest: -14,
    weapon: -14,
    footL: [6, 16, -30],
    footR: [-34, 26, -46],
  };
  const shaken: UnitPose = { ...hover, shift: -10, chest: -6, weapon: -9, armR: 24, foreArmR: 70 };

  // Gives two keys for each shot: 0.46 and 0.55 become aim at 0.46, recoil at 0.5, aim at 0.55 and
  // recoil at 0.59. Shots must lie more than 0.04 apart to keep the keys in order. The last key is
  // a recoil, so the caller has to bring the weapon back.
  const volley = (times: readonly number[], aim: UnitPose, back: UnitPose): PoseKey[] =>
    times.flatMap((time): PoseKey[] => [
      [time, aim, 'out'],
      [time + 0.04, back, 'out'],
    ]);
  const burst = (from: number, count: number, gap = 0.09) => Array.from({ length: count }, (_, i) => from + i * gap);
  // Longer than the gap of 0.09 in a burst, so `flares` cuts it: a shot at 0.46 is gone at 0.545,
  // yet still covers the whole way to 520. Only the last one lasts its full 0.14.
  const tracer = (at: number): Flare => ({
    at,
    lasts: 0.14,
    from: { long: 0.4, size: 0.9, x: 20 },
    to: { long: 1.6, size: 1, x: 520 },
  });
  // Cannon shots get a blink but no tracer, so `bones` is undefined when there are only cannon
  // shots.
  const fired = (times: readonly number[], cannon: readonly number[] = []): Pick<Act, 'slots' | 'bones'> => {
    const { slots, bones } = flares(times.map(tracer));
    return { bones, slots: { ...slots, flash: blinks(times, 0.06), cannon: blinks(cannon, 0.12) } };
  };
  const sounds = (times: readonly number[], sound: string) => times.map((at) => ({ at, sound }));
  // Shared by two skills: their first key must come before 0.34 and the next one after it.
  const step: PoseKey = [0.34, { ...level, fly: [0, 8], chest: -20, footL: [46, 8], footR: [-46, 14, -30] }, 'out'];

  // Three shots fall at 0.46, 0.55 and 0.64 and `skill0` ends at 1.3; a single one ends it at
  // 1.12.
  const first = burst(0.46, shots);
  const salvo = [0.72, 1.04];
  // Five shots from 0.86 to 1.26 for either kind of rifle; here `shots` changes only the sound.
  const rake = burst(0.86, 5, 0.1);
  // Four shots up to 0.73, or two at 0.46 and 0.62. Both leave time to level the weapon before the
  // fixed end at 1.4.
  const quick = burst(0.46, shots === 3 ? 4 : 2, shots === 3 ? 0.09 : 0.16);
  // `skill2` writes its slots out in one object, because a second `slots` would replace the one
  // from `fired` and lose its flashes. Its charge swells twice, before the burst and before the
  // cannon at 1.52.
  return {
    skill0: actor.act({
      keys: [
        [0.16, { sink: low + 6, chest: 3 }],
        [0.34, level, 'out'],
        ...volley(first, level, kick),
        [first.at(-1)! + 0.24, level],
      ],
      strikes: sounds(first, shots === 3 ? 'gun' : 'gun_heavy'),
      end: first.at(-1)! + 0.66,
      ...fired(first),
    }),
    skill1: actor.act({
      keys: [
        [0.12, { sink: low + 12, chest: -12 }],
        step,
        [0.56, braced, 'out'],
        ...volley(salvo, braced, blown),
        [salvo[0] + 0.24, braced],
        [salvo[1] + 0.34, blown],
      ],
      strikes: sounds(salvo, 'cannon'),
      end: 1.85,
      heavy: true,
      ...fired([], salvo),
    }),
    skill2: actor.act({
      keys: [
        [0.2, { sink: low + 28, chest: -18, footL: [36], footR: [-36] }],
        [0.48, hover, 'out'],
        [0.8, { ...hover, fly: [0, 78] }],
        ...volley(rake, hover, shaken),
        [1.5, { ...hover, fly: [0, 84], back: -14 }],
        [1.56, { ...shaken, fly: [-30, 90], chest: 16, head: -6, back: 12 }, 'out'],
        [1.9, { ...hover, fly: [-20, 60] }],
      ],
      strikes: [...sounds(rake, shots === 3 ? 'gun' : 'gun_heavy'), { at: 1.52, sound: 'cannon' }],
      end: 2.35,
      heavy: true,
      events: [[8, 'sound', `jet_${actor.maker}`]],
      bones: fired(rake).bones,
      slots: {
        ...fired(rake, [1.52]).slots,
        charge: fade([0, 0], [0.5, 0.2], [0.8, 1], [0.9, 0], [1.36, 0], [1.5, 1], [1.56, 0]),
        jet: fade([0, 0], [0.24, 0], [0.32, 1], [1.9, 0.8], [2.2, 0]),
      },
    }),
    skill3: actor.act({
      keys: [
        [0.12, { sink: low + 12, chest: -10 }],
        step,
        ...volley(quick, level, kick),
        [quick.at(-1)! + 0.24, level],
      ],
      strikes: sounds(quick, shots === 3 ? 'gun' : 'gun_heavy'),
      end: 1.4,
      ...fired(quick),
    }),
  };
}
