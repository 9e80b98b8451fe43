import { DEFENCE, MOBILITY } from '../../content/cast';
import type { UnitPose } from './poses';

/** Ready to shoot: both hands at the weapon, barrel forward and down. */
const farRest: UnitPose = {
  sink: 8,
  footL: [26],
  footR: [-24],
  chest: -3,
  head: 2,
  armR: 14,
  foreArmR: 46,
  weapon: 8,
  armL: 6,
  foreArmL: 56,
};

/** Ready to strike: one blade up, the other one forward. */
const closeRest: UnitPose = {
  sink: 10,
  footL: [30],
  footR: [-28],
  chest: -5,
  head: 4,
  armR: -14,
  foreArmR: 70,
  weapon: 76,
  armL: 34,
  foreArmL: 50,
  weaponL: 10,
};

/** Behind the shield, the ram drawn back. */
const guardedRest: UnitPose = { ...closeRest, sink: 12, armL: 38, foreArmL: 46, weaponL: 'upright' };

export const restOf = (role: number) => (role === MOBILITY ? closeRest : role === DEFENCE ? guardedRest : farRest);
