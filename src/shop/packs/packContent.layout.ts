/*
 * Lays out one line of a pack's contents: icon, amount, then the name against the right edge.
 */
import { picture, text, widget } from '../../foundation/layout/pieces';
import { packContent } from './packContent';

export default widget(packContent, 200, 34, [
  picture('_icon', '', { left: 12, width: 30, height: 30 }),
  text('_labNum', { left: 48, width: 62, size: 20, bold: true }),
  text('_labName', { left: 106, right: 14, size: 17, align: 'right', color: '#b9d3e0' }),
]);
