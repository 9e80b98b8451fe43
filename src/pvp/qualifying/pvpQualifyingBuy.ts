import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, button, lightAmber, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import amountPicker from '../../home/bag/amountPicker';
import { checkCosts } from '../../home/prices/costs';
import { pvpQualifyingHelper } from './pvpQualifyingHelper';

/** More challenges for today, as many as the VIP level allows. */
export class pvpQualifyingBuy extends DataThor<() => void> {
  protected override show(): void {
    const { _amount, _labLeft, _labLimit, _hint, _icon, _btnBuy } = this.$ui;
    const { left, granted, most } = pvpQualifyingHelper.purchasesLeft();
    const { vip = 0 } = AppMain.Invoke.userData.getUserInfo();
    _labLimit.$i18nLabel.init('5_pvpQualifying28', [vip, granted, most]);
    _labLeft.$i18nLabel.init('5_pvpQualifying5', [left, granted]);
    _hint.active = granted < most;
    AppMain.Invoke.Loader.loadSpriteFrame(
      AppMain.Invoke.Bag.smallPicture(pvpQualifyingHelper.price().id),
      _icon.$Sprite,
    );
    _amount.$amountPicker.onChoice = () => this.showPrice();
    _amount.$amountPicker.setData(left);
    lightAmber(_btnBuy, left > 0);
  }

  private get num(): number {
    return this.$ui._amount.$amountPicker.amount;
  }

  private showPrice(): void {
    this.$ui._labCount.$i18nLabel.init('5_pvpQualifying27', [this.num]);
    this.$ui._labPrice.$Label.string = pvpQualifyingHelper.price().num * this.num;
  }

  _onBtnBuyTouchEnd(): void {
    const { num } = this;
    if (!num) return TooltipText.i18nShow(this.$ui._hint.active ? '5_pvpQualifying7' : '3_buySysShop2');
    const price = pvpQualifyingHelper.price();
    if (!checkCosts([{ ...price, num: price.num * num }])) return;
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
      text('total', { key: '5_pvpQualifying29', right: 116, bottom: 10, width: 90, size: 20, align: 'right' }),
      picture('_icon', '', { right: 78, bottom: 8, width: 30, height: 30 }),
      text('_labPrice', { right: 14, bottom: 10, width: 60, size: 22, bold: true, align: 'left' }),
    ]),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 76 }),
    button('_btnCancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_btnBuy', '3_common2', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
