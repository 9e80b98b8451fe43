import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, box, fill, type Piece, text } from '../../foundation/layout/pieces';

/** How many of a unit's fragments are there. */
export const piecesCount = (place: Box, beneath: Piece[] = []) =>
  box('_pieces', { height: 22, ...place }, [
    ...beneath,
    progressBar('_piecesBar', { left: 0, right: 0, height: 22, tint: '#23708a' }),
    text('_labPieces', { width: 88, size: 18, weight: 600, outline: 2 }),
  ]);

/** The same in place of their icon's foot: the face stays free. It ends where the icon's corner is cut. */
export const piecesBar = piecesCount({ left: 2, width: 88, bottom: 2, active: false }, [
  fill('ground', color.ink, { left: 0, right: -8, top: 0, height: 12 }),
]);
