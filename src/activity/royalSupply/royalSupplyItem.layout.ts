/*
 * Lays out a day's crate as a 98 by 148 widget for royalSupplyItem, with a Button added so that it
 * takes taps. The class loads the crate and reward pictures when data arrives and switches count,
 * check and dot by state.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { royalSupplyItem } from './royalSupplyItem';

const outline = { color: color.ink, width: 2 };

export default widget(
  royalSupplyItem,
  98,
  148,
  [
    picture('_crate', '', { top: 0, width: 98, height: 132 }),
    picture('_reward', '', { top: 74, width: 34, height: 34 }),
    text('_labNum', { top: 104, width: 90, size: 16, bold: true, align: 'center', outline }),
    picture('_gou', 'ui/check', { top: 76, width: 34, height: 32 }),
    text('_labDay', { bottom: 0, width: 96, size: 16, weight: 600, align: 'center', outline }),
    picture('_dot', 'ui/dot', { right: 8, top: 58, width: 16, height: 16 }),
  ],
  { with: has(Button) },
);
