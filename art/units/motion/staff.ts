/*
 * Builds four skills from five poses of the staff: two make the throw, three the blessing. The
 * skills pass keys, strikes and an end to `actor.act`, with lights from `lit`, which gives each
 * flare a flash at the same moment. Lights start 0.01 to 0.04 seconds before their strike, so the
 * two have to be moved together.
 */
import type { AnimationData } from '../../../src/engine/skeleton/SkeletonData';
import { blinks, fade } from '../../draw/keys';
import type { Act, Actor } from './Actor';
import { type Flare, flares } from './flares';
import type { UnitPose } from './poses';

/** The staff stands beside the unit, its light up. */
export const staffRest: UnitPose = {
  sink: 4,
  footL: [20],
  footR: [-18],
  chest: 1,
  head: -2,
  armR: 26,
  foreArmR: 62,
  weapon: 82,
  armL: 4,
  foreArmL: 22,
};

/** A beacon on its staff: it points, it is lifted, it is planted. */
export function staff(actor: Actor): Record<string, AnimationData> {
  // The zero for the sinks below, as a pose replaces the resting sink. With a rest of 4, `lifted`
  // brings the hips to 0, the height they were built at.
  const low = actor.rest.sink ?? 0;
  // The staff leans back past upright, at 136. `swung` brings it to 4, a sweep of 132 degrees
  // within 0.12 seconds.
  const drawn: UnitPose = {
    sink: low + 8,
    shift: -8,
    chest: 14,
    head: -4,
    armR: 40,
    foreArmR: 100,
    weapon: 136,
    armL: 40,
    foreArmL: 40,
    footL: [26],
    footR: [-34],
  };
  const swung: UnitPose = {
    sink: low + 12,
    shift: 10,
    chest: -18,
    head: 12,
    armR: 82,
    foreArmR: 12,
    weapon: 4,
    armL: -30,
    foreArmL: 40,
    footL: [48],
    footR: [-36],
  };
  // At its height `skill1` goes to `low - 7`, which stretches the legs; `reach` keeps them just
  // short of straight.
  const lifted: UnitPose = {
    sink: low - 4,
    chest: 14,
    head: 20,
    armR: 150,
    foreArmR: 8,
    weapon: 92,
    armL: 110,
    foreArmL: 30,
    footL: [22],
    footR: [-22],
  };
  const bowed: UnitPose = {
    sink: low + 24,
    chest: -28,
    head: 4,
    armR: 50,
    foreArmR: 60,
    weapon: 84,
    armL: 30,
    foreArmL: 90,
    footL: [34],
    footR: [-36],
  };
  // Keeps the head and feet of `bowed`. It names no `fly`, so in `skill2` the unit comes down from
  // 50 to the ground with it, between 0.84 and 0.96.
  const planted: UnitPose = {
    ...bowed,
    sink: low + 18,
    chest: -14,
    armR: 74,
    foreArmR: 30,
    weapon: 88,
    armL: 96,
    foreArmL: 10,
  };

  // Grows from a fifth of its size: 1.5 starts at 0.3.
  const ring = (at: number, size: number, lasts = 0.36): Flare => ({
    at,
    lasts,
    from: { size: size * 0.2 },
    to: { size },
  });
  const thrown = (at: number): Flare => ({ at, lasts: 0.2, from: { size: 0.3, x: 10 }, to: { size: 0.7, x: 360 } });
  // Flares of one list share a slot, so one is cut off when the next begins. The rings of `skill2`
  // just fit: the first ends at 1.21, the second starts at 1.23.
  const lit = (list: readonly Flare[]): Pick<Act, 'slots' | 'bones'> => {
    const { slots, bones } = flares(list);
    return {
      bones,
      slots: {
        ...slots,
        flash: blinks(
          list.map(({ at }) => at),
          0.16,
        ),
      },
    };
  };
  // Made for `skill2`: brightest at 0.9, just before the first ring at 0.93, and out when its last
  // key is reached at 1.5.
  const glow = fade([0, 0], [0.3, 0.4], [0.9, 1], [1.1, 0.6], [1.5, 0]);
  // `skill2` lists its rings twice, once for the bones and once for the slots, because its slots
  // also hold the charge and the jet. Both lists must stay the same, or the flashes part from the
  // rings.
  return {
    skill0: actor.act({
      keys: [
        [0.26, drawn, 'out'],
        [0.38, drawn],
        [0.5, swung, 'in'],
        [0.74, { ...swung, sink: low + 14 }],
      ],
      strikes: [{ at: 0.5, sound: 'beacon' }],
      end: 1.15,
      ...lit([thrown(0.49)]),
    }),
    skill1: actor.act({
      keys: [
        [0.2, bowed, 'out'],
        [0.34, bowed],
        [0.6, lifted, 'out'],
        [1.05, { ...lifted, sink: low - 7, fly: [0, 6] }],
      ],
      strikes: [{ at: 0.66, sound: 'blessing' }],
      end: 1.55,
      ...lit([ring(0.62, 1.5, 0.5)]),
    }),
    skill2: actor.act({
      keys: [
        [0.22, bowed, 'out'],
        [0.52, { ...lifted, fly: [0, 40] }, 'out'],
        [0.84, { ...lifted, fly: [0, 50], footL: [14, 8, -24], footR: [-16, 12, -36] }],
        [0.96, planted, 'in'],
        [1.5, { ...planted, sink: low + 21 }],
      ],
      strikes: [
        { at: 0.95, sound: 'blessing' },
        { at: 1.25, sound: 'blessing' },
      ],
      end: 2,
      bones: lit([ring(0.93, 1.7, 0.28), ring(1.23, 2.4, 0.5)]).bones,
      slots: {
        ...lit([ring(0.93, 1.7, 0.28), ring(1.23, 2.4, 0.5)]).slots,
        charge: glow,
        jet: fade([0, 0], [0.3, 0], [0.4, 0.8], [0.86, 0.8], [0.95, 0]),
      },
      events: [[5, 'sound', `charge_${actor.maker}`]],
    }),
    skill3: actor.act({
      keys: [
        [0.2, drawn, 'out'],
        [0.36, swung, 'in'],
        [0.48, drawn, 'out'],
        [0.6, swung, 'in'],
        [0.82, swung],
      ],
      strikes: [
        { at: 0.36, sound: 'beacon' },
        { at: 0.6, sound: 'beacon' },
      ],
      end: 1.2,
      ...lit([thrown(0.35), thrown(0.59)]),
    }),
  };
}
