import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { lightAmber } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { checkCosts } from '../../home/prices/costs';
import { pvpQualifyingHelper } from './pvpQualifyingHelper';

/** More challenges for today, as many as the VIP level allows. */
export class pvpQualifyingBuy extends DataThor<() => void> {
  static override readonly className: string = 'pvpQualifyingBuy';

  protected override show(): void {
    const { _amount, _labLeft, _labLimit, _icon, _btnBuy } = this.$ui;
    const { left, granted, most } = pvpQualifyingHelper.purchasesLeft();
    const { vip = 0 } = AppMain.Invoke.userData.getUserInfo();
    _labLimit.$i18nLabel.init('5_pvpQualifying28', [vip, granted, most]);
    _labLeft.$i18nLabel.init('5_pvpQualifying5', [left, granted]);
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
    this.$ui._labPrice.$Label.string = String(pvpQualifyingHelper.price().num * this.num);
  }

  _onBtnBuyTouchEnd(): void {
    const { num } = this;
    if (!num) return TooltipText.i18nShow('5_pvpQualifying7');
    const price = pvpQualifyingHelper.price();
    if (!checkCosts([{ ...price, num: price.num * num }])) return;
    pvpQualifyingHelper.buyCount(num, () => {
      TooltipText.i18nShow('5_pvpQualifying30');
      this.data?.();
      this.close();
    });
  }
}
