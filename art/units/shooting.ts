/*
 * Builds the animations of a unit that fires in bursts: a steady aim and four skills, the last two
 * fired from the air. Each skill states its shot times twice, once for the pose keys and once for
 * the events, and both lists must agree or the sounds and hits drift from the recoil. Pose keys
 * count in seconds, events in frames at 30 a second, so extra events with fixed frames have to be
 * moved by hand when the shots move.
 */
import type { AnimationData, EventKey, SlotTimelines } from '../../src/engine/skeleton/SkeletonData';
import { blinks, events, fade } from '../draw/keys';
import { animate, type Joints, type PoseKey, type UnitPose } from './poses';

/** Shooting: the barrel comes up level, every shot throws the unit back a little. */
export function shooting(joints: Joints, rest: UnitPose): Record<string, AnimationData> {
  // The unit's own sink is added to that of each pose: with 10 at rest, level has 18 and the kick
  // 21.
  const low = rest.sink ?? 0;
  const level: UnitPose = {
    sink: low + 8,
    chest: -4,
    head: 4,
    armR: 46,
    foreArmR: 46,
    weapon: 2,
    armL: 56,
    foreArmL: 36,
    footL: [34],
    footR: [-34],
  };
  const kick: UnitPose = { ...level, shift: -9, chest: 0, armR: 47, foreArmR: 49, sink: low + 11 };
  // Needs at least one shot, with shots in rising order and more than 0.05 s apart, or a recoil
  // key would land on or after the next shot's. The end must lie beyond the last shot plus 0.22: a
  // last shot at 0.74 settles at 0.96, before the end at 1.15.
  const volley = (
    shots: readonly number[],
    before: readonly PoseKey[],
    end: number,
    hits: EventKey[],
    more: Record<string, SlotTimelines> = {},
    aim = level,
    back = kick,
  ) =>
    animate(
      joints,
      rest,
      [
        [0, {}],
        ...before,
        ...shots.flatMap((time): PoseKey[] => [
          [time, aim, 'out'],
          [time + 0.05, back, 'out'],
        ]),
        [shots.at(-1)! + 0.22, aim],
        [end, {}],
      ],
      { slots: { flash: blinks(shots, 0.07), ...more }, events: hits },
    );
  // A shot at 0.42 s gives 12.6, so it sounds on frame 13 and hits on 15.
  const frame = (time: number) => Math.round(time * 30);
  /** A sound with each shot, a hit just after it, and the last one ends the row. */
  const fire = (shots: readonly number[], sound: string, name = 'hit', ...more: [number, string, string?][]) =>
    events(
      ...more,
      ...shots.flatMap((time, i): [number, string, string?][] => [
        [frame(time), 'sound', sound],
        [frame(time) + 2, i === shots.length - 1 ? 'hit_end' : name],
      ]),
    ).sort((a, b) => a.time - b.time);

  const high = {
    ...level,
    fly: [0, 62] as const,
    footL: [8, 10, -24] as const,
    footR: [-30, 18, -40] as const,
    armR: 34,
    chest: -10,
  };
  // In the air the recoil goes through fly; sink stays as it is in level.
  const highKick = { ...high, fly: [-8, 66] as const, chest: -6, armR: 36 };
  const steady: PoseKey = [0.28, level, 'out'];
  // The aim begins and ends on the same pose, so it can repeat without a jump.
  return {
    aim: animate(joints, rest, [
      [0, level],
      [0.5, { ...level, chest: -5 }],
      [1, level],
    ]),
    skill0: volley(
      [0.42, 0.58, 0.74],
      [[0.14, { sink: low + 6, chest: 4 }], steady],
      1.15,
      fire([0.42, 0.58, 0.74], 'shot', 'hit', [9, 'shoot_start', '4'], [30, 'shoot_end', '4']),
    ),
    skill1: volley(
      [0.7, 0.9, 1.1, 1.3],
      [
        [0.2, { sink: low + 14, chest: -12, armR: -10 }, 'out'],
        [0.5, level, 'out'],
      ],
      1.8,
      fire(
        [0.7, 0.9, 1.1, 1.3],
        'shot_heavy',
        'hit',
        [2, 'sound', 'charge'],
        [15, 'shoot_start', '5'],
        [39, 'shake', '5,3,7'],
        [46, 'shoot_end', '5'],
      ),
      { charge: fade([0, 0], [0.2, 0.4], [0.5, 1], [0.66, 0]) },
    ),
    skill2: volley(
      [1, 1.14, 1.28, 1.42, 1.56],
      [
        [0.22, { sink: low + 26, chest: -18, armL: -10, armR: -14 }],
        [0.5, high, 'out'],
        [0.85, high],
      ],
      2.3,
      fire(
        [1, 1.14, 1.28, 1.42, 1.56],
        'shot_heavy',
        'hit',
        [3, 'sound', 'charge'],
        [8, 'sound', 'jet'],
        [47, 'shake', '8,4,10'],
        [47, 'shake2', '8,3,8'],
      ),
      {
        charge: fade([0, 0], [0.5, 0.3], [0.9, 1], [1, 0]),
        jet: fade([0, 0], [0.24, 0], [0.34, 1], [1.8, 0.8], [2.1, 0]),
      },
      high,
      highKick,
    ),
    skill3: volley(
      [1.3, 1.5, 1.7, 1.9, 2.1, 2.3],
      [
        [0.22, { sink: low + 26, chest: -18, armL: -16, armR: -20 }],
        [0.8, { sink: low + 28, chest: -20, armL: -20, armR: -24 }],
        [1.08, high, 'out'],
      ],
      3,
      fire(
        [1.3, 1.5, 1.7, 1.9, 2.1, 2.3],
        'shot_heavy',
        'hit',
        [3, 'sound', 'charge'],
        [26, 'sound', 'jet'],
        [69, 'shake', '10,5,12'],
        [69, 'shake2', '10,4,10'],
      ),
      {
        charge: fade([0, 0], [0.3, 0.5], [0.6, 0.7], [1, 1], [1.25, 0]),
        jet: fade([0, 0], [0.85, 0], [0.95, 1], [2.5, 0.8], [2.8, 0]),
      },
      high,
      highKick,
    ),
  };
}
