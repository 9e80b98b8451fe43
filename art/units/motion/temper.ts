import type { UnitPose } from './poses';

/** How the machines of a camp carry themselves. */
export interface Temper {
  /** Added to each pose: how they hold chest and head. */
  chest: number;
  head: number;
  /** Changes of the resting pose, whatever they hold. */
  stand: (rest: UnitPose) => UnitPose;
  /** Breathing: seconds, how far the body sinks, and how much chest, head and arms move along. */
  breath: { seconds: number; sink: number; chest: number; head: number; arms: number; sway: number };
  /** Seconds of a blow for each second of the usual one. */
  pace: number;
  /** How far blows throw them. */
  give: number;
  /** How it falls: over backwards, on its knees, or straight down where it stood. */
  falls: 'back' | 'knees' | 'down';
  /** What the winners do after their last breath of strength. */
  triumph: UnitPose;
}

const feet = (rest: UnitPose, wide: number): Pick<UnitPose, 'footL' | 'footR'> => ({
  footL: [(rest.footL?.[0] ?? 22) * wide, ...((rest.footL?.slice(1) ?? []) as [number?, number?])],
  footR: [(rest.footR?.[0] ?? -20) * wide, ...((rest.footR?.slice(1) ?? []) as [number?, number?])],
});

/** Night watchmen: upright, patient, nothing moves but the light that looks round. */
const crystalCore: Temper = {
  chest: 4,
  head: -3,
  stand: (rest) => ({ ...feet(rest, 0.72), sink: 3 }),
  breath: { seconds: 2.8, sink: 2.5, chest: -1, head: 4, arms: -2, sway: 0 },
  pace: 1.04,
  give: 0.85,
  falls: 'knees',
  triumph: { chest: 6, head: 0, armR: 74, foreArmR: 84, weapon: 90, armL: 4, foreArmL: 10, sink: 0 },
};

/** Furnaces: belly first, feet far apart, and every breath lifts the roof. */
const subReactor: Temper = {
  chest: 5,
  head: -4,
  stand: (rest) => ({ ...feet(rest, 1.3), sink: 9 }),
  breath: { seconds: 2.2, sink: 7, chest: -3.5, head: 3, arms: 7, sway: 0 },
  pace: 1.14,
  give: 0.6,
  falls: 'back',
  triumph: { chest: 16, head: 12, armR: 100, foreArmR: 40, weapon: 100, armL: 90, foreArmL: 70, sink: 2, body: 2 },
};

/** Early birds: chest out, on their toes, the head never still. */
const hydrocarbon: Temper = {
  chest: 7,
  head: -9,
  stand: (rest) => ({ ...feet(rest, 0.9), sink: 6 }),
  breath: { seconds: 1.6, sink: 4, chest: 3, head: -9, arms: -4, sway: 2 },
  pace: 0.9,
  give: 1.1,
  falls: 'knees',
  triumph: { chest: 22, head: 26, armR: 120, foreArmR: 20, weapon: 74, armL: -50, foreArmL: 14, sink: -2, fly: [0, 6] },
};

/** Grown ones: crouched like a spring, swaying as stalks do. */
const lightFrame: Temper = {
  chest: -7,
  head: 8,
  stand: (rest) => ({ ...feet(rest, 1.18), sink: 16 }),
  breath: { seconds: 3, sink: 5, chest: 3, head: -3, arms: 8, sway: 6 },
  pace: 0.96,
  give: 1.3,
  falls: 'knees',
  triumph: { chest: 12, head: 10, armR: 136, foreArmR: 16, weapon: 96, armL: 130, foreArmL: 16, sink: -2 },
};

/** They have won already: straight, slow, a little above the ground. */
const blackEngine: Temper = {
  chest: 3,
  head: -6,
  stand: (rest) => ({
    ...feet(rest, 0.5),
    sink: 0,
    fly: [0, 4],
    ...(rest.grip === undefined && { armL: 6, foreArmL: 12 }),
  }),
  breath: { seconds: 3.2, sink: -5, chest: 1, head: 2, arms: 2, sway: 1.5 },
  pace: 1.02,
  give: 0.75,
  falls: 'down',
  triumph: { chest: -24, head: -18, armR: -20, foreArmR: 20, weapon: -70, armL: 42, foreArmL: 74, sink: 4 },
};

/** Put together from what was there: one shoulder pulls, and they can't stand still. */
const beamNet: Temper = {
  chest: -3,
  head: 9,
  stand: (rest) => ({ ...feet(rest, 1.1), sink: 8, shift: -5 }),
  breath: { seconds: 1.9, sink: 4, chest: -2, head: -6, arms: 5, sway: -4 },
  pace: 0.98,
  give: 1.05,
  falls: 'back',
  triumph: { chest: 10, head: 14, armR: 150, foreArmR: 30, weapon: 60, armL: 20, foreArmL: 96, sink: 4 },
};

const tempers = [crystalCore, subReactor, hydrocarbon, lightFrame, blackEngine, beamNet];

/** Of the camps 1 to 6. */
export const temperOf = (camp: number): Temper => tempers[camp - 1];
