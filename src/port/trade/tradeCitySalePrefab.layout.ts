/*
 * Lays out a row of the selling list as one button, and gives out its column offsets so that the
 * market's headings can stand over the same columns.
 */
import { Button } from '../../engine/ui/Button';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { tradeCitySalePrefab } from './tradeCitySalePrefab';

/** From the right edge. */
export const saleColumns = { owned: 238, value: 128, gain: 14 };

/**
 * Counted from the right, the gain takes 14 to 120, the value 128 to 232 and the number 238 to
 * 302, so the name stops at 308.
 */
export default widget(tradeCitySalePrefab, 540, 66, [
  framed('_row', 'ui/row', dressed({ ...whole }, has(Button)), [
    framed('_chosen', 'ui/panelOn', { ...whole, active: false }),
    picture('_good', '', { left: -6, width: 84, height: 84 }),
    text('_labName', { left: 74, right: 308, size: 19, bold: true }),
    text('_labNum', { right: saleColumns.owned, width: 64, size: 19 }),
    text('_labValue', { right: saleColumns.value, width: 104, size: 20, bold: true }),
    text('_labGain', { right: saleColumns.gain, width: 106, size: 21, bold: true }),
  ]),
]);
