/*
 * Lays out a line of the news: a colored strip at the left edge, city over words, and the price
 * change at the right.
 */
import { color } from '../../foundation/layout/look';
import { fill, framed, text, whole, widget } from '../../foundation/layout/pieces';
import { tradeEventItemPrefab } from './tradeEventItemPrefab';

/**
 * The change takes 16 + 86 = 102 from the right, so both texts stop at 104.
 */
export default widget(tradeEventItemPrefab, 362, 62, [
  framed('ground', 'ui/row', whole),
  fill('_sign', color.green, { left: 1, top: 11, bottom: 1, width: 4 }),
  text('_labCity', { left: 18, right: 104, top: 6, size: 18, bold: true }),
  text('_labWords', { left: 18, right: 104, bottom: 7, size: 16, color: color.dim }),
  text('_labChange', { right: 16, width: 86, size: 26, bold: true }),
]);
