/*
 * Lays out the small icon: an 88 by 88 picture and, at its lower right, the count text, both left
 * empty until itemIconMin fills them by name.
 */
import { color } from '../../foundation/layout/look';
import { picture, text } from '../../foundation/layout/pieces';
import { itemIconMin } from './itemIconMin';
import { square } from './square';

export default square(itemIconMin, [
  picture('_picture', '', { width: 88, height: 88 }),
  text('_labNum', { right: 2, bottom: 0, width: 92, size: 30, weight: 600, outline: { color: color.ink, width: 5 } }),
]);
