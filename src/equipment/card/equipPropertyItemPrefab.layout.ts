/*
 * Lays out an attribute row with icon, name and value; at 360 wide the name's box ends at 250 and
 * the value's begins at 252.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { equipPropertyItemPrefab } from './equipPropertyItemPrefab';

export default widget(equipPropertyItemPrefab, 360, 34, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  picture('_img1', '', { left: 10, width: 24, height: 24 }),
  text('_lab1', { size: 18, left: 42, right: 110 }),
  text('_num1', { size: 20, weight: 600, right: 12, width: 96 }),
]);
