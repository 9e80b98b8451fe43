/*
 * Lines up nine pictures in `_row`; breakPips reaches them by position, so their order is the
 * order of steps.
 */
import { picture, row, whole, widget } from '../../foundation/layout/pieces';
import { breakPips } from './breakPips';

const steps = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export default widget(breakPips, 135, 16, [
  row(
    '_row',
    { ...whole, gap: -1, justify: 'end' },
    steps.map((step) => picture(`pip${step}`, '', { width: 16, height: 16 })),
  ),
]);
