import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, text } from '../../foundation/layout/pieces';

/** How many of a unit's fragments are there, over the foot of their icon. */
export const piecesBar = box('_pieces', { width: 96, height: 20, bottom: 13, active: false }, [
  progressBar('_piecesBar', { left: 0, right: 0, height: 20, tint: '#23708a' }),
  text('_labPieces', { width: 80, size: 15, weight: 600, outline: { color: color.ink, width: 2 } }),
]);
