/*
 * Builds a record of named animations from an actor's resting pose and temper. Keys of time and
 * pose go to `actor.play`, some with slot fades and sound events beside them; the idle breath and
 * the fall get their keys from helpers of their own. Poses are sparse: what one leaves out stays
 * as in the resting pose, so an empty pose means a return to rest. `unitMoves` spreads a role's
 * skills over this record, so a skill with the same name would win.
 */
import type { AnimationData } from '../../../src/engine/skeleton/SkeletonData';
import { blinks, events, fade } from '../../draw/keys';
import type { Actor } from './Actor';
import type { PoseKey, UnitPose } from './poses';

/** Everything that any unit can do, whatever it holds. */
export function common(actor: Actor): Record<string, AnimationData> {
  const { rest, temper, maker } = actor;
  // A sink named in a pose replaces the resting one instead of adding to it, so crouches are
  // counted from here. Without it a unit that rests low would jump up at the first key.
  const low = rest.sink ?? 0;
  // `give` scales how far a hit throws the unit: at 0.5 the light hit shifts it by -7 instead of
  // -14. Sink and head are not scaled, so even a unit with a `give` of 0 visibly flinches.
  const { give, triumph } = temper;
  // Naming `armL` makes `animate` drop a resting `grip`, so the left arm can leave the weapon.
  // `shield` ends in this pose with its slot at 0.75, and `share` starts and ends there, so the
  // two join without a jump.
  const guard: UnitPose = {
    sink: low + 10,
    shift: -6,
    chest: 4,
    head: -4,
    armL: 78,
    foreArmL: 62,
    armR: 30,
    foreArmR: 80,
    weapon: 20,
  };
  // The feet are lifted and turned as well as the body, or the unit would seem to stand on air.
  const hovering = (rise: number): UnitPose => ({
    fly: [0, rise],
    chest: -8,
    footL: [14, 6, -22],
    footR: [-24, 12, -36],
  });
  return {
    idle: breathing(actor),
    idle2: actor.play(
      [
        [0, hovering(16)],
        [0.9, { ...hovering(24), chest: -5 }],
        [1.8, hovering(16)],
      ],
      {
        slots: {
          jet: fade([0, 0.7], [0.45, 1], [0.9, 0.7], [1.35, 1], [1.8, 0.7]),
          charge: fade([0, 0.4], [0.9, 0.8], [1.8, 0.4]),
        },
      },
    ),
    damL: actor.play([
      [0, {}],
      [0.06, { shift: -14 * give, sink: low + 4, chest: 18 * give, head: -16, fly: [-9 * give, 0] }, 'out'],
      [0.2, { shift: -9 * give, sink: low + 8, chest: 9 * give, head: -4, fly: [-6 * give, 0] }],
      [0.45, {}],
    ]),
    damH: actor.play([
      [0, {}],
      [
        0.07,
        { shift: -24 * give, sink: low, chest: 30 * give, head: -28, fly: [-26 * give, 8], footL: [34, 8, 14] },
        'out',
      ],
      [
        0.2,
        { shift: -22 * give, sink: low + 22, chest: 18 * give, head: -6, fly: [-32 * give, 0], footR: [-44] },
        'out',
      ],
      [0.42, { shift: -6, sink: low + 26, chest: -14, head: 8, fly: [-22 * give, 0], footR: [-40] }],
      [0.78, {}],
    ]),
    die: actor.play(fall(actor), {
      slots: { charge: blinks([0.12, 0.34, 0.5, 0.66, 0.86, 1], 0.08) },
      events: events([1, 'sound', `break_${maker}`], [12, 'sound', 'explode']),
    }),
    shield: actor.play(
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
    share: actor.play(
      [
        [0, guard],
        [0.6, { ...guard, sink: low + 13, chest: 3 }],
        [1.2, guard],
      ],
      {
        slots: { guard: fade([0, 0.75], [0.6, 0.5], [1.2, 0.75]) },
      },
    ),
    xuli: actor.play(
      [
        [0, {}],
        [0.22, { sink: low + 20, chest: -16, head: 8 }, 'out'],
        [0.42, { sink: low + 22, chest: -18, head: 10 }],
        [0.62, triumph, 'out'],
        [1.1, { ...triumph, sink: (triumph.sink ?? low) + 3 }],
      ],
      {
        slots: { charge: fade([0, 0], [0.3, 0.5], [0.45, 1], [0.62, 0.7], [1.1, 0]) },
        events: events([4, 'sound', `charge_${maker}`]),
      },
    ),
    run: actor.play(
      [0, 0.3, 0.6].map((time, i): PoseKey => {
        // Only the middle key is higher: chest -27, left foot 7 and body 11, against -24, 4 and 8
        // at both ends. Equal ends let the run repeat without a jolt.
        const lift = i === 1 ? 3 : 0;
        return [
          time,
          { chest: -24 - lift, sink: low + 12, footL: [46, 4 + lift], footR: [-54, 16, -30], fly: [0, 8 + lift] },
        ];
      }),
      { slots: { jet: fade([0, 1], [0.15, 0.7], [0.3, 1], [0.45, 0.7], [0.6, 1]) } },
    ),
    aim: actor.play([
      [0, { head: 4 }],
      [0.5, { head: 5 }],
      [1, { head: 4 }],
    ]),
  };
}

/**
 * One breath from rest to rest, with its depth and length taken from the temper.
 */
function breathing(actor: Actor): AnimationData {
  const { rest, temper } = actor;
  const { seconds, sink, chest, head, arms, sway } = temper.breath;
  const { sink: low = 0, shift = 0, armR = 0, armL = 0 } = rest;
  // The camp's way to hold chest and head is in the resting pose already, and is added once more when a pose names them.
  const [restingChest, restingHead] = [(rest.chest ?? 0) - temper.chest, (rest.head ?? 0) - temper.head];
  // `share` is how much of the breath is drawn, while the head has its own turn so that it can lag
  // behind the chest. With a resting chest of 5, of which the camp gives 2, the pose names 3 plus
  // the breath. The left arm is left out when there is a `grip`, since naming it would let go of
  // the weapon.
  const drawn = (share: number, turn: number): UnitPose => ({
    sink: low + sink * share,
    shift: shift + sway * share,
    chest: restingChest + chest * share,
    head: restingHead + turn,
    armR: armR + arms * share,
    ...(rest.grip === undefined && { armL: armL + arms * 1.3 * share }),
  });
  // Times are parts of the whole breath: for 2 seconds it is deepest at 1 and the head is level
  // again at 1.64, before the chest has settled.
  return actor.play([
    [0, {}],
    [seconds * 0.24, drawn(0.6, 0)],
    [seconds * 0.32, drawn(0.8, head)],
    [seconds * 0.5, drawn(1, head)],
    [seconds * 0.74, drawn(0.4, head * 0.9)],
    [seconds * 0.82, drawn(0.25, 0)],
    [seconds, {}],
  ]);
}

/**
 * Picks one of three ways to fall. They share the first blow and all end at 1.2 seconds, so the
 * blinks and sounds of `die` fit each of them.
 */
function fall({ rest, temper: { falls } }: Actor): PoseKey[] {
  const low = rest.sink ?? 0;
  const struck: PoseKey[] = [
    [0, {}],
    [0.1, { shift: -12, chest: 20, head: -18, armL: 60, armR: 30, fly: [-8, 0] }, 'out'],
  ];
  // Spread first in the later keys, so that a key can still name an arm of its own.
  const limp: UnitPose = { armL: 2, foreArmL: 8, armR: -6, foreArmR: 8, weapon: -24, weaponL: -90 };
  if (falls === 'back') {
    // `body` tips the whole unit about its feet. It lands at 74, springs back to 70 while `fly`
    // lifts it to 12, and comes to lie at 76.
    return [
      ...struck,
      [0.35, { ...limp, shift: -16, sink: low + 6, chest: 16, head: 6, armL: 70, body: 6 }, 'smooth'],
      [0.78, { ...limp, sink: low + 12, chest: 10, head: -10, armL: 120, armR: 90, body: 74, fly: [-20, 6] }, 'in'],
      [0.86, { ...limp, sink: low + 12, chest: 10, head: 10, armL: 90, armR: 70, body: 70, fly: [-20, 12] }, 'out'],
      [1.2, { ...limp, sink: low + 12, chest: 6, head: 0, armL: 100, armR: 80, body: 76, fly: [-22, 6] }],
    ];
  }
  if (falls === 'down') {
    // The sinks of 84 and 92 don't count from `low`: the hips end at the same depth however the
    // unit stood before.
    return [
      ...struck,
      [0.4, { ...limp, sink: low + 10, chest: 2, head: 14 }, 'smooth'],
      [0.8, { ...limp, sink: 84, chest: -14, head: -30, footL: [40, 0, 20], footR: [-40, 0, -30] }, 'in'],
      [1.2, { ...limp, sink: 92, chest: -20, head: -36, footL: [44, 0, 24], footR: [-44, 0, -34] }],
    ];
  }
  // Any other value of `falls` ends here: the unit drops to its knees and folds forward, again to
  // a fixed depth.
  return [
    ...struck,
    [0.35, { ...limp, shift: 4, sink: low + 26, chest: -12, head: -10 }, 'in'],
    [0.62, { ...limp, shift: 2, sink: 60, chest: -26, head: -22, footR: [-50, 8, -44] }, 'out'],
    [1.2, { ...limp, shift: 10, sink: 66, chest: -52, head: -34, armL: 30, armR: 20, footR: [-54, 8, -48] }],
  ];
}
