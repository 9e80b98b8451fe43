/*
 * Lays the fragment dialog out as a popup: picture and name of the unit, the bar of its fragments,
 * and the use bar below.
 */
import { picture, text } from '../../foundation/layout/pieces';
import { itemPopup } from '../items/itemDialogLayout';
import { itemPiece } from './itemPiece';
import { piecesCount } from './piecesBar';
import { useBar } from './useDialogLayout';

export default itemPopup(itemPiece, '3_20004', [
  picture('_unit', '', { top: -10, width: 330, height: 392 }),
  text('_labUnit', { top: 4, right: 8, width: 300, size: 24, bold: true }),
  piecesCount({ top: 40, right: 8, width: 150 }),
  ...useBar,
]);
