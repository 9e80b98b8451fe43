import type { Vec3 } from '../../src/engine/space/ModelData';
import { grow, loft, mirror, move, type Section, type Solid, turn } from '../solids/solid';
import type { PaintName, Paints } from './paints';

/** One body of a unit's part, built for the unit's paints and its rarity (its base star, 2 to 5). */
export type Piece = (paints: Paints, rarity: number) => Solid[];

export const one =
  (paint: PaintName, ...sections: Section[]): Piece =>
  (paints) =>
    loft(paints[paint], ...sections);

export const group =
  (...pieces: Piece[]): Piece =>
  (paints, rarity) =>
    pieces.flatMap((piece) => piece(paints, rarity));

const changed = (pieces: readonly Piece[], change: (solids: Solid[]) => Solid[]): Piece => {
  const plain = group(...pieces);
  return (paints, rarity) => change(plain(paints, rarity));
};

/** The same bodies on the left and on the right. */
export const twins = (...pieces: Piece[]) => changed(pieces, (solids) => [...solids, ...mirror(solids)]);

export const both = (paint: PaintName, ...sections: Section[]) => twins(one(paint, ...sections));

export const tilted = (angles: Vec3, pivot: Vec3, ...pieces: Piece[]) =>
  changed(pieces, (solids) => turn(solids, angles, pivot));

export const placed = (by: Vec3, ...pieces: Piece[]) => changed(pieces, (solids) => move(solids, by));

export const larger = (scale: number, ...pieces: Piece[]) =>
  changed(pieces, (solids) => grow(solids, [scale, scale, scale]));

/** Bodies that point at the viewer: a section's height tells how far forward it lies, its z how far below. */
export const ahead = (...pieces: Piece[]) => tilted([90, 0, 0], [0, 0, 0], ...pieces);

/** What only the rarer units wear. */
export const from =
  (least: number, ...pieces: Piece[]): Piece =>
  (paints, rarity) =>
    rarity >= least ? group(...pieces)(paints, rarity) : [];
