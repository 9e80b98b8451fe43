/*
 * Stacks the parts of a chip icon in a square. The picture, both marks and the small lock start
 * hidden, which leaves the frame and the level text until updateIcon turns on what the icon's
 * state calls for.
 */
import { color } from '../../foundation/layout/look';
import { picture, text } from '../../foundation/layout/pieces';
import { square } from '../../home/items/square';
import { chipIconPrefab } from './chipIconPrefab';

export default square(chipIconPrefab, [
  picture('_frame', '', { width: 100, height: 100 }),
  picture('_picture', '', { width: 100, height: 100, active: false }),
  picture('_add', 'ui/icon/plus', { width: 44, height: 44, color: color.cyan, active: false }),
  picture('_slotLock', 'ui/icon/lock', { width: 44, height: 44, color: '#5b7790', active: false }),
  text('_labLevel', { right: 8, bottom: 11, width: 50, size: 20, bold: true, outline: { color: color.ink, width: 3 } }),
  picture('_miniLock', 'ui/lock', { left: 5, top: 5, width: 22, height: 22, active: false }),
]);
