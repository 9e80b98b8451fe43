import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, box, text } from '../../foundation/layout/pieces';

/** How many of a unit's fragments are there. */
export const piecesCount = (place: Box) =>
  box('_pieces', { height: 22, ...place }, [
    progressBar('_piecesBar', { left: 0, right: 0, height: 22, tint: '#23708a' }),
    text('_labPieces', { width: 88, size: 18, weight: 600, outline: { color: color.ink, width: 2 } }),
  ]);

/** The same in place of their icon's foot: the face stays free. */
export const piecesBar = piecesCount({ left: 2, width: 86, bottom: 2, active: false });
