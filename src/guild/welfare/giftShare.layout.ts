/*
 * Lays out a row of 560 by 48 for giftShare: the receiver, the giver, then an item icon with its
 * amount at the right end.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { giftShare } from './giftShare';

export default widget(giftShare, 560, 48, [
  framed('ground', 'ui/row', whole),
  text('_labTo', { left: 16, width: 200, size: 18, weight: 600 }),
  text('_labFrom', { left: 226, width: 190, size: 17, color: color.dim }),
  picture('_icon', '', { right: 92, width: 28, height: 28 }),
  text('_labNum', { right: 16, width: 70, size: 20, bold: true }),
]);
