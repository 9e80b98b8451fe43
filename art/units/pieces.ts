import type { Vec3 } from '../../src/engine/space/ModelData';
import { loft, mirror, type Section, type Solid, turn } from '../solids/solid';
import type { PaintName, Paints } from './build';

/** One body of a unit's part, painted when the unit is built. */
export type Piece = (paints: Paints) => Solid[];

export const one =
  (paint: PaintName, ...sections: Section[]): Piece =>
  (paints) =>
    loft(paints[paint], ...sections);

/** The same body on the left and on the right. */
export const both = (paint: PaintName, ...sections: Section[]): Piece => {
  const piece = one(paint, ...sections);
  return (paints) => {
    const right = piece(paints);
    return [...right, ...mirror(right)];
  };
};

export const tilted =
  (angles: Vec3, pivot: Vec3, ...pieces: Piece[]): Piece =>
  (paints) =>
    turn(
      pieces.flatMap((piece) => piece(paints)),
      angles,
      pivot,
    );

export const twins =
  (...pieces: Piece[]): Piece =>
  (paints) => {
    const right = pieces.flatMap((piece) => piece(paints));
    return [...right, ...mirror(right)];
  };
