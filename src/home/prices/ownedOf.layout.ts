/*
 * Builds a tag, 150 by 34, for an item's icon and its owned and needed amounts.
 */
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { ownedOf } from './ownedOf';

export default widget(ownedOf, 150, 34, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 8, width: 26, height: 26 }),
  text('_amount', { size: 18, weight: 600, left: 38, right: 10, align: 'right' }),
]);
