/*
 * Lays out one row of 852 by 48: a picture, the id, and the name in the width that is left.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { listDebugItem } from './listDebugItem';

export default widget(listDebugItem, 852, 48, [
  framed('ground', 'ui/row', whole),
  picture('_picture', '', { left: 10, width: 36, height: 36 }),
  text('_labId', { left: 58, width: 216, size: 18, weight: 600, color: color.cyan }),
  text('_labName', { left: 286, right: 16, size: 18 }),
]);
