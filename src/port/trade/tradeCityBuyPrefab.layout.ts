/*
 * Lays out a row of the buying list as one button, with the good's picture, name and cost.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { tradeCityBuyPrefab } from './tradeCityBuyPrefab';

/**
 * The cost takes 16 + 88 = 104 from the right edge, so the name stops at 108 to stay clear of it.
 */
export default widget(tradeCityBuyPrefab, 372, 66, [
  framed('_row', 'ui/row', dressed({ ...whole }, has(Button)), [
    framed('_chosen', 'ui/panelOn', { ...whole, active: false }),
    picture('_good', '', { left: -6, width: 84, height: 84 }),
    text('_labName', { left: 74, right: 108, size: 19, bold: true }),
    text('_labCost', { right: 16, width: 88, size: 20, bold: true, color: color.cyan }),
  ]),
]);
