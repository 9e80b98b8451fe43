/*
 * Lays out one row of the chances: the title from the left, the rate in amber at the right edge.
 */
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { wishHelpItem } from './wishHelpItem';

export default widget(wishHelpItem, 592, 36, [
  fill('_bg', color.ink, { ...whole, opacity: 120 }),
  text('_title', { size: 18, left: 14, width: 380 }),
  text('_rate', { size: 18, bold: true, right: 14, width: 140, color: color.amber }),
]);
