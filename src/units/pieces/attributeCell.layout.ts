/*
 * Places the icon at the left, the name beside it and the value against the right edge, under the
 * node names that attributeCell looks up in `$ui`.
 */
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { attributeCell } from './attributeCell';

export default widget(attributeCell, 173, 46, [
  framed('ground', 'ui/well', whole),
  picture('_sign', '', { left: 9, width: 28, height: 28 }),
  text('_name', { size: 16, color: color.dim, left: 44, width: 60 }),
  figure('_value', { size: 21, right: 12, width: 76 }),
]);
