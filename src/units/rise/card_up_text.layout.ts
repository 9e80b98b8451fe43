/*
 * Lays out one attribute row for `card_up_text`: icon and name on the left, then the old value, an
 * arrow and the new value. The new value carries an UpdateLabelValue, through which the class
 * either sets it at once or lets it count.
 */
import { color } from '../../foundation/layout/look';
import { fill, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { UpdateLabelValue } from '../../foundation/widgets/UpdateLabelValue';
import { card_up_text } from './card_up_text';

export const riseWidth = 500;
const green = '#7df08a';

export default widget(card_up_text, riseWidth, 46, [
  fill('ground', color.ink, { ...whole, opacity: 150 }),
  picture('_icon', '', { left: 14, width: 28, height: 28 }),
  text('_name', { size: 18, color: color.dim, left: 54, width: 130 }),
  text('_num1', { size: 20, right: 228, width: 100, color: color.dim }),
  picture('arrow', 'ui/next', { right: 188, width: 10, height: 16 }),
  text('_num2', {
    size: 26,
    bold: true,
    right: 30,
    width: 130,
    color: green,
    with: has(UpdateLabelValue, { seconds: 0.4 }),
  }),
]);
