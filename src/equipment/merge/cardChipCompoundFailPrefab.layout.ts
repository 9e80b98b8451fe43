/*
 * Lays out the band for a failed merge: the lost chip in the middle, the gained research points
 * below it, and a fixed hint at the bottom. The class fills _icon and _labPoints.
 */
import { color } from '../../foundation/layout/look';
import { placed, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { cardChipCompoundFailPrefab } from './cardChipCompoundFailPrefab';
import { mergeBand } from './mergeBand';

export default mergeBand(cardChipCompoundFailPrefab, '1_cardChipCompound_10024', color.red, [
  placed('_icon', itemIcon, { centerY: 50, scale: 1.2 }),
  text('_labPoints', { size: 24, bold: true, color: color.green, bottom: 88 }),
  text('hint2', { key: 'chip_com_tips', size: 18, bottom: 54, color: color.dim }),
]);
