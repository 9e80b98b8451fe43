import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, box, text } from '../../foundation/layout/pieces';

/** How many of a unit's fragments are there. */
export const piecesCount = (place: Box) =>
  box('_pieces', { height: 20, ...place }, [
    progressBar('_piecesBar', { left: 0, right: 0, height: 20, tint: '#23708a' }),
    text('_labPieces', { width: 80, size: 15, weight: 600, outline: { color: color.ink, width: 2 } }),
  ]);

/** The same over the foot of their icon. */
export const piecesBar = piecesCount({ width: 96, bottom: 13, active: false });
