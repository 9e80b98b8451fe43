/*
 * Lays out the 198 by 50 card that warStanding fills, with a side strip, the name on top and
 * points and income below, under the names its show() uses.
 */
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { warStanding } from './warStanding';

export default widget(warStanding, 198, 50, [
  fill('ground', color.ink, { ...whole, opacity: 224 }),
  fill('_edge', color.text, { left: 0, top: 0, bottom: 0, width: 6 }),
  text('_labName', { left: 16, right: 8, top: 4, size: 16, weight: 600 }),
  text('_labSum', { left: 16, width: 96, bottom: 3, size: 21, bold: true }),
  text('_labIncome', { right: 8, width: 76, bottom: 5, size: 17, weight: 600, align: 'right' }),
]);
