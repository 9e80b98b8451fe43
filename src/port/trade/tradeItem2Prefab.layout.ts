/*
 * Lays out a box of the warehouse, with the good's picture, its number and its gain below.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { tradeItem2Prefab } from './tradeItem2Prefab';

/**
 * The number starts at 58 while the picture reaches down to 82, so it lies on the picture and
 * needs its ink outline.
 */
export default widget(tradeItem2Prefab, 114, 118, [
  framed('ground', 'ui/well', whole),
  picture('_good', '', { top: -2, width: 84, height: 84 }),
  text('_labNum', { right: 10, top: 58, width: 60, size: 17, bold: true, outline: { color: color.ink, width: 3 } }),
  text('_labGain', { left: 4, right: 4, bottom: 9, size: 19, bold: true, align: 'center' }),
]);
