import type { Vec3 } from '../../src/engine/space/ModelData';
import type { Temper } from '../units/motion/temper';
import type { Paints } from '../units/paints';
import { one, type Piece, placed } from '../units/pieces';
import { strut } from './shapes';

/** Some of its bodies, drawn from the joint that they turn about. */
export interface Limb {
  at: Vec3;
  pieces: Piece[];
}

/** A leg of its left side, with all that is drawn from its hip, its knee and its ankle; the right side has the same. */
export type Leg = Record<'hip' | 'knee' | 'foot', Limb>;

/** What never stands still, as long as it lives. */
export interface Habit {
  does: 'whirls' | 'flaps' | 'hops';
  seconds: number;
}

export interface Fitting extends Limb {
  /** Behind the hull as a battle sees it; the others lie before it. */
  behind?: boolean;
  /** On the ground, whatever the hull does. */
  stays?: boolean;
  habit?: Habit;
}

/** The same wheel on both ends of an axle. */
export const axle = (apart: number, high: number, z: number, pieces: Piece[]): Fitting[] => [
  { at: [apart, high, z], pieces, behind: true, stays: true },
  { at: [-apart, high, z], pieces, stays: true },
];

/** How a kind of enemy is built: any number of legs, or none, under a hull with a face. */
export interface Enemy {
  paints: Paints;
  temper: Temper;
  hull: Limb;
  head: Limb;
  /** What it strikes with, on the side that a battle sees, and on the other one. */
  weapon?: Limb;
  weaponL?: Limb;
  /** From the rear to the front. */
  legs?: Leg[];
  /** They stand under the hull, not beside it. */
  under?: boolean;
  fittings?: Fitting[];
  /** How much of a fighter's usual swing the weapon takes, and how much of its lean the hull; below 0 the other way. */
  swing?: number;
  lean?: number;
}

const minus = (a: Vec3, b: Vec3): Vec3 => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];

/** From the hip over the knee to the ankle, `width` wide at the hip; the sole reaches from the ankle to the ground. */
export const leg = (hip: Vec3, knee: Vec3, foot: Vec3, width: number, shoe = 1.6): Leg => ({
  hip: { at: hip, pieces: [strut('joint', minus(knee, hip), width, width * 0.8)] },
  knee: { at: knee, pieces: [strut('armour', minus(foot, knee), width * 1.25, width * 0.7)] },
  foot: {
    at: foot,
    pieces: shoe
      ? [one('steel', [4, width * shoe * 0.7, width * shoe * 0.7], [-foot[1], width * shoe, width * shoe * 1.3, 0, 6])]
      : [],
  },
});

/** Two pins under a body. */
export const stumps = (apart: number, high: number, width: number, z = 0): Leg => {
  const ankle = Math.max(20, width * 0.5);
  const knee = (high + ankle) / 2;
  return {
    hip: {
      at: [apart, high, z],
      pieces: [one('joint', [0, width, width], [knee - high, width * 0.9, width * 0.9, 0, 4])],
    },
    knee: {
      at: [apart, knee, z + 4],
      pieces: [one('steel', [0, width * 1.1, width * 1.1], [ankle - knee, width, width, 0, -4])],
    },
    foot: {
      at: [apart, ankle, z],
      pieces: [
        placed([0, 0, width * 0.25], one('accent', [6, width * 1.2, width * 1.5], [-ankle, width * 1.5, width * 2])),
      ],
    },
  };
};
