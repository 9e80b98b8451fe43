import type { Vec3 } from '../../src/engine/space/ModelData';
import { grow, loft, mirror, move, type Paint, type Section, type Solid, turn } from '../solids/solid';
import type { PaintName, Paints } from './paints';

/** One body of a unit's part, built for the unit's paints and its rarity (its base star, 2 to 5). */
export type Piece = (paints: Paints, rarity: number) => Solid[];

/** In one of the unit's paints, or in a colour that only this body has. */
export const one =
  (paint: PaintName | Paint, ...sections: Section[]): Piece =>
  (paints) =>
    loft(typeof paint === 'string' ? paints[paint] : paint, ...sections);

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

export const both = (paint: PaintName | Paint, ...sections: Section[]) => twins(one(paint, ...sections));

export const tilted = (angles: Vec3, pivot: Vec3, ...pieces: Piece[]) =>
  changed(pieces, (solids) => turn(solids, angles, pivot));

export const placed = (by: Vec3, ...pieces: Piece[]) => changed(pieces, (solids) => move(solids, by));

export const larger = (scale: number, ...pieces: Piece[]) =>
  changed(pieces, (solids) => grow(solids, [scale, scale, scale]));

/** Bodies that point at the viewer: a section's height tells how far forward it lies, its z how far below. */
export const ahead = (...pieces: Piece[]) => tilted([90, 0, 0], [0, 0, 0], ...pieces);

/** The same body so often round the middle; `turn` 0 stands upright. */
export const around = (count: number, piece: (turn: number) => Piece) =>
  Array.from({ length: count }, (_, i) => piece((i * 360) / count));

/** What is round on all sides, as far as flat faces are. */
export const ball = (paint: PaintName | Paint, size: number, [x, y, z]: Vec3 = [0, 0, 0]): Piece => {
  const [half, small] = [size / 2, size * 0.5];
  return one(
    paint,
    [y + half, small, small, x, z, small * 0.28],
    [y + half * 0.42, size, size, x, z, size * 0.29],
    [y - half * 0.42, size, size, x, z, size * 0.29],
    [y - half, small, small, x, z, small * 0.28],
  );
};

/** Bodies in shades of their own, whatever the unit wears. */
export const dyed =
  (own: Partial<Paints>, ...pieces: Piece[]): Piece =>
  (paints, rarity) =>
    group(...pieces)({ ...paints, ...own }, rarity);

/** What only the rarer units wear. */
export const from =
  (least: number, ...pieces: Piece[]): Piece =>
  (paints, rarity) =>
    rarity >= least ? group(...pieces)(paints, rarity) : [];
