/*
 * Lays out one present as a card of 246 by 500, with its picture above a panel that holds the
 * contents, how many are left and the button.
 */
import { amberButton, button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { christmasGiftItemPrefab } from './christmasGiftItemPrefab';

/**
 * Both buttons take the same place, which works because the component shows one of them at most,
 * and neither while _done is shown.
 */
const foot = { left: 14, right: 14, bottom: 14, height: 58, size: 23 };

export default widget(christmasGiftItemPrefab, 246, 500, [
  picture('_present', '', { bottom: 206, width: 230, height: 280 }),
  framed('label', 'ui/panelBig', { left: 0, right: 0, bottom: 0, height: 208 }, [
    rewards('_items', { left: 14, right: 14, top: 16, size: 74, most: 2, justify: 'center' }),
    text('_labLeft', { left: 12, right: 12, top: 98, size: 17, align: 'center', color: color.dim }),
    amberButton('_btnFree', '4_guild104', foot),
    button('_btnBuy', '3_commonMoney', foot),
    text('_done', { key: '3_rechargeGift5', bottom: 32, width: 190, size: 20, align: 'center', color: color.dim }),
  ]),
]);
