/*
 * Lays out five star pictures in a centred row, all inactive at first and named `_star1` to
 * `_star5`.
 */
import { picture, row, widget } from '../../foundation/layout/pieces';
import { starsPrefab } from './starsPrefab';

const slots = [1, 2, 3, 4, 5];

export default widget(starsPrefab, 100, 18, [
  row(
    'row',
    { width: 100, height: 18, gap: -1, justify: 'center' },
    slots.map((slot) => picture(`_star${slot}`, '', { width: 16, height: 18, active: false })),
  ),
]);
