/*
 * Builds a price tag, 173 by 36, with an icon at the left and a right-aligned amount.
 */
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { costCount } from './costCount';

export default widget(costCount, 173, 36, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 10, width: 28, height: 28 }),
  text('_amount', { size: 20, bold: true, left: 44, right: 14, align: 'right' }),
]);
