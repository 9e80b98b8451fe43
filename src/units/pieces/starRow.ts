/*
 * Builds five star slots for starsPrefab, inactive at first, in a widget five times as wide as one
 * star.
 */
import { type Box, type Piece, picture, row, whole, widget } from '../../foundation/layout/pieces';
import { StarSize, starsPrefab } from '../../home/items/starsPrefab';

/** A unit's stars side by side, in the size that the place needs. */
export function starRow(size: number, justify: 'start' | 'center' | 'end' = 'start', place: Box = {}): Piece {
  const slot = (index: number) => picture(`_star${index}`, '', { width: size, height: size, active: false });
  // Picks the star pictures by drawn size: 26 takes the larger set, 24 still the smaller.
  const sharp = (node: ReturnType<Piece>) => {
    node.$starsPrefab.size = size > 24 ? StarSize.SIZE_38_38 : StarSize.SIZE_24_27;
  };
  return widget(starsPrefab, size * 5, size, [row('row', { ...whole, gap: 0, justify }, [1, 2, 3, 4, 5].map(slot))], {
    ...place,
    with: sharp,
  });
}
