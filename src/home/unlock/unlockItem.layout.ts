/*
 * Lays out one feature as a picture above its name, within 130 by 130.
 */
import { picture, text, widget } from '../../foundation/layout/pieces';
import { unlockItem } from './unlockItem';

export default widget(unlockItem, 130, 130, [
  picture('_icon', '', { top: 0, width: 88, height: 88 }),
  text('_labName', { bottom: 4, width: 128, size: 19, weight: 600 }),
]);
