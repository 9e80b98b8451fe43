import type { Vec3 } from '../../../src/engine/space/ModelData';
import type { Piece } from '../pieces';

/** The joints of a standing unit; those of limbs lie on its left, at positive x. */
interface Frame {
  hips: Vec3;
  thigh: Vec3;
  shin: Vec3;
  foot: Vec3;
  chest: Vec3;
  back: Vec3;
  head: Vec3;
  arm: Vec3;
  foreArm: Vec3;
  hand: Vec3;
}

/** How one camp builds its machines. Every piece is drawn from its joint: x outwards, y up, z forward. */
export interface School {
  frame: Frame;
  head: Piece[];
  chest: Piece[];
  hips: Piece[];
  thigh: Piece[];
  shin: Piece[];
  foot: Piece[];
  /** The shoulders; one list for both, or the left and the right one. */
  pad: Piece[] | { left: Piece[]; right: Piece[] };
  arm: Piece[];
  /** With the hand. */
  foreArm: Piece[];
  /** What its weapons have in common: a blade and a muzzle that point down, a shield, and the sign of its beacons. */
  blade: Piece[];
  muzzle: Piece[];
  shield: Piece[];
  sign: Piece[];
}
