/*
 * Lays out a row for one item's rate, with icon, name and rate side by side; the picture is blank
 * until the class loads one.
 */
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { workshopSpeedItem } from './workshopSpeedItem';

export default widget(workshopSpeedItem, 300, 34, [
  picture('_icon', '', { left: 4, width: 30, height: 30 }),
  text('_name', { size: 18, color: color.dim, left: 44, width: 150 }),
  text('_rate', { size: 20, weight: 600, right: 6, width: 110, align: 'right' }),
]);
