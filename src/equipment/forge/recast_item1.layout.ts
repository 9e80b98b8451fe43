/*
 * Lays out a 320 by 38 row for recast_item1, whose show fills the two texts _str and _value.
 */
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { recast_item1 } from './recast_item1';

export default widget(recast_item1, 320, 38, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  text('_str', { size: 18, left: 12, width: 170 }),
  text('_value', { size: 18, weight: 600, right: 12, width: 130 }),
]);
