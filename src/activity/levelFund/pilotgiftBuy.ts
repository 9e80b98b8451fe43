import { AppMain } from '../../foundation/AppMain';
import { relabel } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { netPayHelper } from '../../net/netPayHelper';

interface FundOffer {
  pay: number;
  /** Diamonds that can be claimed at once, and those of the whole tier. */
  zs1: number;
  zs2: number;
}

/** What the bought fund brings at once, and in the end. */
export class pilotgiftBuy extends DataThor<FundOffer> {
  static override readonly className: string = 'pilotgiftBuy';

  protected override show({ pay, zs1, zs2 }: FundOffer): void {
    const price = (AppMain.Invoke.Config.getRowAttr('pay', 'id', pay, 'price') ?? 0) / 100;
    this.$ui._labNow.$i18nLabel.init('8_pilotgift_4', [zs1]);
    this.$ui._labAll.$i18nLabel.init('8_pilotgift_5', [zs2]);
    relabel(this.$ui._btnPay, '8_pilotgift_2', [price]);
  }

  _onBtnPayTouchEnd(): void {
    netPayHelper.pay(this.data!.pay, () => {
      if (this.isValid) this.close();
    });
  }
}
