/*
 * Lays out the button row for one grade of unit data: icon at the left, name and stock beside it,
 * yield and time at the right.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { researchGrade } from './researchGrade';

/**
 * At 84 high, three rows with two gaps of 8 take 268, just the height of the _grades column on the
 * lab screen.
 */
export default widget(
  researchGrade,
  370,
  84,
  [
    framed('_face', 'ui/panel', whole, [
      placed('_icon', itemIcon, { left: 9, width: 68, height: 68 }),
      text('_name', { size: 20, weight: 600, left: 90, right: 92, top: 14 }),
      text('_owned', { size: 17, left: 90, width: 170, bottom: 14, color: color.dim }),
      text('_yield', { size: 22, bold: true, right: 14, width: 80, top: 12, align: 'right' }),
      text('_time', { size: 17, weight: 600, right: 14, width: 100, bottom: 14, align: 'right', color: color.cyan }),
    ]),
  ],
  { with: has(Button) },
);
