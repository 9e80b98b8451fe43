/*
 * Lays out a 350 by 38 row for one attribute: icon and name on the left, its value and a green
 * gain pushed to the right end. The names with an underscore must match what `show` takes from
 * `$ui`.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { resonate_item } from './resonate_item';

export default widget(resonate_item, 350, 38, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  picture('_img3', '', { left: 10, width: 24, height: 24 }),
  text('_carrier_proName', { size: 18, left: 44, width: 150 }),
  row('values', { right: 12, width: 160, height: 38, gap: 10, justify: 'end' }, [
    text('_carrier_proValue', { size: 20, weight: 600 }),
    text('_carrier_proValue1', { size: 18, weight: 600, color: color.green }),
  ]),
]);
