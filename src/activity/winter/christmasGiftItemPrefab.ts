import { AppMain } from '../../foundation/AppMain';
import { relabel } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { priceText } from '../../shop/money';
import type { Pack } from '../../shop/packs/Pack';

/** A present: what is in it, how often it can be had, and for how much. */
export class christmasGiftItemPrefab extends DataThor<Pack> {
  static override readonly className: string = 'christmasGiftItemPrefab';

  protected override show({ step, contents, price, left }: Pack): void {
    const { $ui } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/present${step}`, $ui._present.$Sprite);
    $ui._present.opacity = left ? 255 : 90;
    $ui._items.$rewardRow.setData(contents);
    $ui._labLeft.$i18nLabel.init('7_activity59', [left]);
    $ui._btnFree.active = left > 0 && !price;
    $ui._btnBuy.active = left > 0 && price > 0;
    $ui._done.active = left === 0;
    relabel($ui._btnBuy, ...priceText(price));
  }

  _onBtnFreeTouchEnd(): void {
    this.data?.take();
  }

  _onBtnBuyTouchEnd(): void {
    this.data?.take();
  }
}
