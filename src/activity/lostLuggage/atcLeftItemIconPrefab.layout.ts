/*
 * Lays out a small prize icon with its stock below and a dark mask of the same size.
 */
import { color } from '../../foundation/layout/look';
import { fill, placed, text, widget } from '../../foundation/layout/pieces';
import itemIconPrefab from '../../home/items/itemIconPrefab.layout';
import { atcLeftItemIconPrefab } from './atcLeftItemIconPrefab';

const size = 62;

/**
 * The mask follows the icon so that it covers it.
 */
export default widget(atcLeftItemIconPrefab, 64, 86, [
  placed('_icon', itemIconPrefab, { top: 0, width: size, height: size }),
  fill('_mask', color.shade, { top: 0, width: size, height: size, opacity: 170 }),
  text('_labStock', { bottom: 0, width: 62, size: 16, align: 'center', color: color.dim }),
]);
