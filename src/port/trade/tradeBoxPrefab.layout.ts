/*
 * Lays out a 64 by 64 gift widget, with the 54 by 54 picture drawn over an amber glow.
 */
import { color } from '../../foundation/layout/look';
import { picture, whole, widget } from '../../foundation/layout/pieces';
import { tradeBoxPrefab } from './tradeBoxPrefab';

export default widget(tradeBoxPrefab, 64, 64, [
  picture('glow', 'ui/glow', { ...whole, color: color.amber }),
  picture('box', '$bundleRes/public/itemIcon/gift_4', { width: 54, height: 54 }),
]);
