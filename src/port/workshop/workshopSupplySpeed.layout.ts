/*
 * Lays out a small panel with a title, the idle time and three rates side by side, and makes the
 * whole panel a button.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { workshopSupplySpeed } from './workshopSupplySpeed';

/**
 * The number goes into the names, as the class looks up _icon1 to _icon3 and _rate1 to _rate3 by
 * them.
 */
const rate = (number: number): Piece =>
  box(`workshop_res_${number}`, { width: 84, height: 30 }, [
    picture(`_icon${number}`, '', { left: 0, width: 26, height: 26 }),
    text(`_rate${number}`, { left: 31, width: 54, size: 17, weight: 600 }),
  ]);

export default widget(workshopSupplySpeed, 286, 76, [
  framed('_ground', 'ui/panel', { ...whole, with: has(Button) }, [
    text('title', { key: '5_spacePort1', left: 14, top: 9, width: 140, size: 16, weight: 600, color: color.dim }),
    text('_idle', { right: 14, top: 8, width: 110, size: 18, bold: true, color: color.cyan }),
    row('rates', { left: 12, right: 8, bottom: 8, height: 30, gap: 4 }, [rate(1), rate(2), rate(3)]),
  ]),
]);
