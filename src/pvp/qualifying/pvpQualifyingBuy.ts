/*
 * Sells additional challenges: it shows how many may still be bought, lets the player pick an
 * amount and sends the purchase. Limits and unit price come from pvpQualifyingHelper, the chosen
 * amount lives in the picker alone, and the price is worked out from both whenever it is needed. A
 * choice in the picker leads to showPrice, a tap on the buy button to the checks and the request.
 * The caller's callback, handed in as data, runs once the purchase has succeeded.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, button, lightAmber, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, placed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import amountPicker from '../../home/bag/amountPicker';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import { pvpQualifyingHelper } from './pvpQualifyingHelper';

/** More challenges for today, as many as the VIP level allows. */
export class pvpQualifyingBuy extends DataThor<() => void> {
  /**
   * The picker's upper end is at least 1 while purchases are left, so a player who can afford none
   * still sees the price of one. With 5 left and money for 0 the picker gets 1 but the button is
   * not lit; with money for 3 it gets 3, and with 0 left it gets 0. The handler is set before
   * setData, so that a choice reported during that call reaches showPrice as well.
   */
  protected override show(): void {
    const { _amount, _labLeft, _labLimit, _hint, _btnBuy } = this.$ui;
    const { left, granted, most } = pvpQualifyingHelper.purchasesLeft();
    const { vip = 0 } = AppMain.Invoke.userData.getUserInfo();
    _labLimit.$i18nLabel.init('5_pvpQualifying28', [vip, granted, most]);
    _labLeft.$i18nLabel.init('5_pvpQualifying5', [left, granted]);
    _hint.active = granted < most;
    const { id, num } = pvpQualifyingHelper.price();
    const affordable = Math.floor(AppMain.Invoke.Bag.getPropertyCount(id) / num);
    _amount.$amountPicker.onChoice = () => this.showPrice();
    _amount.$amountPicker.setData(Math.min(left, Math.max(1, affordable)));
    lightAmber(_btnBuy, Math.min(left, affordable) > 0);
  }

  private get num(): number {
    return this.$ui._amount.$amountPicker.amount;
  }

  /**
   * Count and price are written nowhere else, so both depend on the picker reporting through
   * onChoice.
   */
  private showPrice(): void {
    this.$ui._labCount.$i18nLabel.init('5_pvpQualifying27', [this.num]);
    this.$ui._price.$costCount.setData(this.price);
  }

  /**
   * Shown and checked alike, so the two cannot differ. An amount of 0 counts as 1: at 50 apiece, 0
   * gives 50 and 3 gives 150.
   */
  private get price(): ItemEntry {
    const { id, num } = pvpQualifyingHelper.price();
    return { id, num: num * Math.max(1, this.num) };
  }

  /**
   * An amount of 0 ends here with a tooltip: the VIP hint if a higher level would grant more,
   * another text if the highest limit is already reached.
   */
  _onBtnBuyTouchEnd(): void {
    const { num } = this;
    if (!num) return TooltipText.i18nShow(this.$ui._hint.active ? '5_pvpQualifying7' : '3_buySysShop2');
    if (!checkCosts([this.price])) return;
    pvpQualifyingHelper.buyCount(num, () => {
      TooltipText.i18nShow('5_pvpQualifying30');
      this.data?.();
      this.close();
    });
  }
}

export default screen(pvpQualifyingBuy, [
  popup('arena_buyTitle', { width: 600, height: 410 }, [
    framed('what', 'ui/well', { left: 0, right: 0, top: 0, height: 128 }, [
      text('_labCount', { left: 20, right: 280, top: 12, size: 24, bold: true }),
      text('_labLeft', { right: 20, top: 16, width: 250, size: 18, align: 'right', color: color.dim }),
      text('_labLimit', { left: 20, right: 20, top: 46, size: 18 }),
      text('_hint', { key: '5_pvpQualifying7', left: 20, right: 220, bottom: 12, size: 17, color: color.dim }),
      text('total', { key: '5_pvpQualifying29', right: 204, bottom: 16, width: 90, size: 20, align: 'right' }),
      placed('_price', costCount, { right: 20, bottom: 10 }),
    ]),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 76 }),
    button('_btnCancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_btnBuy', '3_common2', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
