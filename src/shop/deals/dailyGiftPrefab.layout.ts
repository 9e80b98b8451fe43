/*
 * Lays out the deals of the day: the shared pieces of quaySide, then one button for the joint
 * deal, whose labels `_labAll` and `_labWhole` the class fills with prices.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { quaySide } from '../packs/quaySide';
import { dailyGiftPrefab } from './dailyGiftPrefab';

export default screen(dailyGiftPrefab, [
  ...quaySide('recharge_deals', 'shop_line_deals'),
  button('_btnAll', '8_dailyGift_3', { right: 16, top: 62, width: 250, height: 64, second: '_labWhole' }, [
    text('_labAll', { right: 14, centerY: 8, width: 70, size: 22, bold: true, color: color.amber }),
  ]),
]);
