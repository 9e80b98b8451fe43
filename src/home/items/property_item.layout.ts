/*
 * Lays out a 354 by 32 row for property_item: a dark strip, an icon and a name at the left, and a
 * number at the right. The arrow and the difference start inactive, so a plain value shows without
 * them.
 */
import { touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { property_item } from './property_item';

export default widget(property_item, 354, 32, [
  fill('_dark', color.ink, { ...whole, opacity: 110 }),
  picture('_icon', '', { left: 8, width: 22, height: 22 }),
  text('_labName', { left: 38, width: 130, size: 17, color: color.dim }),
  row('values', { right: 8, width: 180, height: 32, gap: 6, justify: 'end' }, [
    text('_labNum', { size: 18, weight: 600 }),
    picture('_arrow', '', { width: 16, height: 16, active: false }),
    text('_labDiff', { size: 18, active: false }),
  ]),
  touchArea('_btnEquip'),
]);
