/*
 * Lays out one line of attributeLine, 354 wide: the name runs from 44 to 174, just where the value
 * begins, and the gain stands behind both.
 */
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { attributeLine } from './attributeLine';

export default widget(attributeLine, 354, 38, [
  framed('ground', 'ui/well', whole),
  picture('_sign', '', { left: 9, width: 26, height: 26 }),
  text('_name', { size: 17, left: 44, width: 130 }),
  text('_value', { size: 20, bold: true, right: 90, width: 90, align: 'right' }),
  text('_more', { size: 18, weight: 600, color: '#7df08a', right: 10, width: 76, align: 'right' }),
]);
