/*
 * Lays out a small buff icon with a lock at its upper right and a count at its lower right, both
 * reaching past the edge.
 */
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { battle3dStatusItem1 } from './battle3dStatusItem1';

export default widget(battle3dStatusItem1, 28, 28, [
  picture('_icon', '', { width: 28, height: 28 }),
  picture('_imgDisClear', 'ui/lock', { right: -2, top: -2, width: 12, height: 12 }),
  text('_labBuffNum', { right: -2, bottom: -5, size: 16, bold: true, outline: { color: color.shade, width: 4 } }),
]);
