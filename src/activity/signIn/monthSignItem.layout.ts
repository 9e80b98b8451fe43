/*
 * Places the pieces of one day's cell on the time card, 108 by 89. The picture for today is 12
 * wider and 16 higher than the cell, 120 by 105, so it reaches beyond the edges, while the _week
 * fill stays 4 inside them.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, text, widget } from '../../foundation/layout/pieces';
import { monthSignItem } from './monthSignItem';

/** The same in the picture of the card. */
const cell = { width: 108, height: 89 };

export default widget(monthSignItem, cell.width, cell.height, [
  fill('_week', '#f0b95a', { left: 4, right: 4, top: 4, bottom: 4, opacity: 100 }),
  picture('_today', 'ui/event/cardToday', { width: cell.width + 12, height: cell.height + 16 }),
  picture('_hole', 'ui/event/cardHole', { centerY: -5, width: 40, height: 48 }),
  picture('_icon', '', { centerY: 1, width: 52, height: 52 }),
  text('_labDay', { left: 10, top: 5, width: 40, size: 17, bold: true, color: color.ink }),
  text('_labNum', { right: 9, bottom: 4, width: 80, size: 17, bold: true, color: color.ink }),
]);
