/*
 * Lays out the popup that asks again before a choice: an icon at the left, a bold line and a text
 * block beside it, and two buttons at the foot. The texts start at 144, 24 past the icon's edge at
 * 10 + 110 = 120.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { placed, screen, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { upStarGiftAdd1 } from './upStarGiftAdd1';

const foot = { bottom: 0, width: 200, height: 56 };

export default screen(upStarGiftAdd1, [
  popup('8_upStarGift_12', { width: 560, height: 340 }, [
    placed('_icon', itemIcon, { left: 10, top: 18, width: 110, height: 110 }),
    text('_labUnit', { left: 144, right: 10, top: 14, size: 24, bold: true }),
    text('_labText', { left: 144, right: 10, top: 50, height: 90, size: 19, flow: 'fit', valign: 'top' }),
    button('_btnCancel', '3_common1', { left: 30, ...foot }),
    amberButton('_btnOk', '3_common2', { right: 30, ...foot }),
  ]),
]);
