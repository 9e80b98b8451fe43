import type { UnitPose } from './poses';

/** Ready to shoot: both hands at the weapon, barrel forward and down. */
export const farRest: UnitPose = {
  sink: 8,
  footL: [26],
  footR: [-24],
  chest: -3,
  head: 2,
  armR: 14,
  foreArmR: 46,
  weapon: 8,
  armL: 30,
  foreArmL: 56,
  weaponL: 0,
};

/** Ready to strike: blade up, the free hand forward. */
export const closeRest: UnitPose = {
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
};
