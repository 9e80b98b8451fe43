/*
 * Draws one Pack as a card and passes a tap on either button on to the take() of that pack. The
 * card keeps no count of its own: what is left and the price decide at each show() what can be
 * seen, so a card that gets another pack is fully set anew.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import { priceText } from '../../shop/money';
import type { Pack } from '../../shop/packs/Pack';

/** A present: what is in it, how often it can be had, and for how much. */
export class christmasGiftItemPrefab extends DataThor<Pack> {
  protected override show({ step, contents, price, left }: Pack): void {
    const { $ui } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/present${step}`, $ui._present.$Sprite);
    $ui._present.opacity = left ? 255 : 90;
    $ui._items.$rewardRow.setData(contents);
    $ui._labLeft.$i18nLabel.init('7_activity59', [left]);
    // One of the three shows at a time: 2 left at price 0 gives the free button, 2 left at price 6
    // the one to buy, and 0 left the closing text at any price.
    $ui._btnFree.active = left > 0 && !price;
    $ui._btnBuy.active = left > 0 && price > 0;
    $ui._done.active = left === 0;
    relabel($ui._btnBuy, ...priceText(price));
  }

  /**
   * Before any data has come, a tap does nothing. Both handlers do the same, since the pack itself
   * knows how it is taken.
   */
  _onBtnFreeTouchEnd(): void {
    this.data?.take();
  }

  _onBtnBuyTouchEnd(): void {
    this.data?.take();
  }
}

/**
 * One place for both buttons, as show() never has the two active together.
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
