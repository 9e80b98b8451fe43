/*
 * Builds four skills from a handful of whole-body poses, which the skills string together at their
 * own times. Each goes to `actor.act` as keys, strikes and an end, along with the lights of its
 * slots and bones. Poses, sounds and lights are tied only by their numbers: a blow's light comes
 * first, its strike follows, and the pose is reached about 0.01 seconds later. Moving one of them
 * means moving all three.
 */
import type { AnimationData } from '../../../src/engine/skeleton/SkeletonData';
import { blinks, fade } from '../../draw/keys';
import type { Actor } from './Actor';
import { type Flare, flares } from './flares';
import type { UnitPose } from './poses';

/** Behind the shield, the ram drawn back. */
export const ramRest: UnitPose = {
  sink: 12,
  footL: [30],
  footR: [-30],
  chest: -5,
  head: 4,
  armR: -24,
  foreArmR: 60,
  weapon: -30,
  armL: 38,
  foreArmL: 46,
  weaponL: -90,
};

/** Ram and tower shield: all weight goes into one blow. */
export function ram(actor: Actor): Record<string, AnimationData> {
  // Sinks in poses are absolute, so they count from the resting one: with a rest of 12, `charge`
  // lies at 30.
  const low = actor.rest.sink ?? 0;
  /** The shield goes first. */
  const charge: UnitPose = {
    sink: low + 18,
    chest: -30,
    head: 18,
    armL: 72,
    foreArmL: 30,
    weaponL: -78,
    armR: -50,
    foreArmR: 60,
    weapon: -20,
    footL: [58, 6],
    footR: [-60, 14, -34],
  };
  // The ram arm stays drawn back as in `charge` while the shield arm goes from 72 to 96 and almost
  // straightens. A foot's list is replaced whole, so `[66]` also drops the height of 6 and puts
  // the foot on the ground.
  const bash: UnitPose = {
    ...charge,
    shift: 20,
    sink: low + 10,
    chest: -16,
    armL: 96,
    foreArmL: 6,
    weaponL: -68,
    footL: [66],
    footR: [-52],
  };
  // Weapon angles are absolute, and `solve` takes the turns of chest and arm out again. For these
  // numbers the ram's bone turns by 0 + 90 - 14 + 80 - 64 = 92 degrees to point straight ahead.
  const back: UnitPose = {
    ...charge,
    shift: -14,
    sink: low + 14,
    chest: 14,
    head: -6,
    armL: 30,
    foreArmL: 40,
    weaponL: -96,
    armR: -80,
    foreArmR: 64,
    weapon: 0,
    footL: [40],
    footR: [-46],
  };
  // `shift` moves the hips and not the feet, whose places count from the joints as built. If the
  // hips go further than a leg can stretch, `reach` stops short and the foot slides.
  const thrust: UnitPose = {
    shift: 26,
    sink: low + 18,
    chest: -34,
    head: 22,
    armR: 104,
    foreArmR: 4,
    weapon: -4,
    armL: 26,
    foreArmL: 66,
    weaponL: -104,
    footL: [70],
    footR: [-58, 0, -16],
  };
  // The hips rise 4 above the resting stance and the ram points past upright. `skill2` lowers its
  // arm to 120 for the blows on the shield.
  const over: UnitPose = {
    shift: -10,
    sink: low - 4,
    chest: 26,
    head: -14,
    armR: 176,
    foreArmR: 26,
    weapon: 130,
    armL: 60,
    foreArmL: 50,
    weaponL: -84,
    footL: [44],
    footR: [-44],
  };
  // The skills that end in this pose sink 9 or 10 further in a last key, so the weight settles
  // after the blow.
  const slam: UnitPose = {
    shift: 20,
    sink: low + 34,
    chest: -48,
    head: 28,
    armR: 58,
    foreArmR: 2,
    weapon: -36,
    armL: 70,
    foreArmL: 60,
    weaponL: -76,
    footL: [72],
    footR: [-62, 0, -14],
  };
  // The feet are pulled up as well. `slam` names no `fly`, so in `skill2` the unit drops from 116
  // to the ground between 1.16 and 1.28.
  const jump: UnitPose = { ...over, fly: [0, 110], footL: [26, 24, -16], footR: [-26, 34, -44] };

  // Timed to the dash in `charge`, which is reached at 0.22 or 0.24 and held to about 0.45. `lit`
  // adds it to each skill that uses it, so these must keep their dash at that time.
  const rush = { jet: fade([0, 0], [0.14, 0], [0.18, 1], [0.46, 0.9], [0.54, 0]) };
  /** Dust and cracks where the ground was struck. */
  const quake = (at: number, size: number, x = 0): Flare => ({
    at,
    lasts: 0.4,
    from: { size: size * 0.35, x },
    to: { size, x },
  });
  /** A spark where the ram strikes, a flash where the shield does. */
  const knocks = (rams: readonly number[], shields: readonly number[] = []) => ({
    flash: blinks(rams, 0.12),
    guard: blinks(shields, 0.14),
  });
  // Joins the sparks, the jet and any flares of a skill. Without flares both parts are undefined,
  // and spreading undefined adds nothing.
  const lit = (sparks: ReturnType<typeof knocks>, list: readonly Flare[] = []) => {
    const { slots, bones } = flares(list);
    return { slots: { ...slots, ...rush, ...sparks }, bones };
  };
  // `skill2` has no dash and takes its flares directly, without the jet. Its two blows on the
  // shield, at 0.24 and 0.46, are events and not strikes; only the landing strikes.
  return {
    skill0: actor.act({
      keys: [
        [0.14, back, 'out'],
        [0.24, charge, 'out'],
        [0.46, charge],
        [0.58, back, 'out'],
        [0.68, thrust, 'in'],
        [0.9, { ...thrust, sink: low + 21 }],
      ],
      strikes: [{ at: 0.67, sound: 'ram' }],
      end: 1.3,
      ...lit(knocks([0.66])),
    }),
    skill1: actor.act({
      keys: [
        [0.14, back, 'out'],
        [0.24, charge, 'out'],
        [0.46, charge],
        [0.54, bash, 'in'],
        [0.7, bash],
        [0.88, over, 'out'],
        [0.98, slam, 'in'],
        [1.24, { ...slam, sink: low + 43 }],
      ],
      strikes: [
        { at: 0.53, sound: 'shield_bash' },
        { at: 0.97, sound: 'ram' },
      ],
      end: 1.7,
      heavy: true,
      ...lit(knocks([0.95], [0.52]), [quake(0.95, 1.1)]),
    }),
    skill2: actor.act({
      keys: [
        // The ram strikes the shield: everybody looks here.
        [0.16, { ...over, armR: 120, weapon: 100 }, 'out'],
        [0.24, { armR: 70, foreArmR: 50, weapon: 10, chest: -10, sink: low + 14 }, 'in'],
        [0.36, { ...over, armR: 120, weapon: 100 }, 'out'],
        [0.46, { armR: 70, foreArmR: 50, weapon: 10, chest: -12, sink: low + 20 }, 'in'],
        [0.66, { sink: low + 40, chest: -30, head: 20, armR: -60, foreArmR: 40, weapon: -60 }],
        [0.92, jump, 'out'],
        [1.16, { ...jump, fly: [0, 116] }],
        [1.28, slam, 'in'],
        [1.75, { ...slam, sink: low + 44 }],
      ],
      strikes: [{ at: 1.27, sound: 'ram_heavy' }],
      end: 2.25,
      heavy: true,
      events: [
        [7, 'sound', `shield_bash_${actor.maker}`],
        [14, 'sound', `shield_bash_${actor.maker}`],
      ],
      ...flares([quake(1.25, 2)]),
    }),
    skill3: actor.act({
      keys: [
        [0.12, back, 'out'],
        [0.22, charge, 'out'],
        [0.44, { ...charge, fly: [30, 0] }],
        [0.52, { ...bash, fly: [40, 0] }, 'in'],
        [0.8, { ...bash, fly: [34, 0] }],
      ],
      strikes: [{ at: 0.51, sound: 'shield_bash' }],
      end: 1.2,
      ...lit(knocks([], [0.5])),
    }),
  };
}
