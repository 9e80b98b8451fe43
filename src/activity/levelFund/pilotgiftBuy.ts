/*
 * Asks the player to buy a fund by showing what it brings at once and in all. The opener supplies
 * the pay id and both amounts; the price is looked up here. After the payment calls back, the
 * popup closes itself.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, popup, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { netPayHelper } from '../../net/pay/netPayHelper';

/**
 * The amounts arrive ready worked out, and show prints them as they are.
 */
interface FundOffer {
  pay: number;
  /** Diamonds that can be claimed at once, and those of the whole tier. */
  zs1: number;
  zs2: number;
}

/** What the bought fund brings at once, and in the end. */
export class pilotgiftBuy extends DataThor<FundOffer> {
  protected override show({ pay, zs1, zs2 }: FundOffer): void {
    // The table holds the price in hundredths: 1999 becomes 19.99. Without a row for the id the
    // price shown is 0.
    const price = (AppMain.Invoke.Config.getRowAttr('pay', 'id', pay, 'price') ?? 0) / 100;
    this.$ui._labNow.$i18nLabel.init('8_pilotgift_4', [zs1]);
    this.$ui._labAll.$i18nLabel.init('8_pilotgift_5', [zs2]);
    // The layout gives the button the same key without a price, so this has to run before the
    // label is complete.
    relabel(this.$ui._btnPay, '8_pilotgift_2', [price]);
  }

  _onBtnPayTouchEnd(): void {
    // The answer can come after the player has closed the popup, so isValid is asked before
    // closing it.
    netPayHelper.pay(this.content.pay, () => {
      if (this.isValid) this.close();
    });
  }
}

/**
 * Both lines differ just in name and height on the popup, so the diamond and text are placed once
 * here.
 */
const line = (name: string, top: number): Piece =>
  framed(`row${name}`, 'ui/row', { left: 0, right: 0, top, height: 72 }, [
    picture('diamond', '$bundleRes/public/itemThing/crystal_2', { left: 16, width: 44, height: 44 }),
    text(name, { left: 78, right: 20, size: 22, bold: true, color: color.text }),
  ]);

/**
 * _labNow, _labAll and _btnPay are the names show looks up, so they have to change together.
 */
export default screen(pilotgiftBuy, [
  popup('8_pilotgift_3', { width: 520, height: 330 }, [
    line('_labNow', 0),
    line('_labAll', 82),
    amberButton('_btnPay', '8_pilotgift_2', { bottom: 0, width: 260, height: 56, size: 22 }),
  ]),
]);
