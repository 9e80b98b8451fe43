import { clamp } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill } from '../../foundation/layout/pieces';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { offerTimeLeft } from '../../home/base/offers';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import { priceText } from '../money';
import { offerPopup } from './offerPopup';
import { type GiftOffer, specialGiftHelper } from './specialGiftHelper';

/** Offers that were made to this player alone, one at a time. */
export class specialGift extends AlertBase {
  protected index = 0;
  /** The one on show; others may end before it. */
  private offer: GiftOffer | undefined;

  /** Begins with an offer. */
  setData(giftId: number): void {
    this.index = Math.max(
      0,
      this.offers().findIndex(({ giftid }) => giftid === giftId),
    );
    if (this.started) this.updateUI();
  }

  protected offers(): GiftOffer[] {
    return specialGiftHelper.getGiftMapList();
  }

  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.recharge_succ, this.onBought, this);
    this.schedule(this.showTime, 1);
    this.updateUI();
  }

  updateUI(): void {
    const offers = this.offers();
    this.index = clamp(this.index, 0, Math.max(0, offers.length - 1));
    const offer = offers[this.index];
    this.offer = offer;
    if (!offer) return this.showTime();
    const row = AppMain.Invoke.Config.get('giftpush')!.getRowFromColName('giftid', offer.giftid)!;
    const { $ui } = this;
    const contents = row.reward;
    const price = priceOf(row.payid);
    $ui._crateOf.$packCrate.setData({ step: 3, contents });
    $ui._crateOf.$packCrate.setGone(offer.buyCount > 0);
    $ui._rewards.$rewardRow.setData(contents);
    $ui._labText.$i18nLabel.init(row.desctext);
    $ui._labWorth.$Label.string = `${row.titletext}%`;
    $ui._labLimit.$i18nLabel.init('7_activity1', [1]);
    $ui._labPrice.$i18nLabel.init(...(offer.buyCount ? (['2_10021'] as [string]) : priceText(price)));
    lightAmber($ui._btnBuy, !offer.buyCount);
    $ui._btnL.active = this.index > 0;
    $ui._btnR.active = this.index < offers.length - 1;
    $ui._dots.destroyAllChildren();
    if (offers.length > 1) {
      offers.forEach((_, index) => {
        const tint = index === this.index ? color.cyan : color.line;
        $ui._dots.addChild(fill('dot', tint, { width: 22, height: 5 })());
      });
    }
    this.showTime();
  }

  private showTime(): void {
    const { offer } = this;
    const isOver = offer && offer.time <= AppMain.Invoke.userData.getServerTime();
    if (isOver) this.updateUI();
    else this.$ui._labTime.$Label.string = offer ? offerTimeLeft([offer]) : '';
  }

  protected onBought(): void {
    this.close();
  }

  private turn(by: number): void {
    this.index += by;
    this.updateUI();
  }

  _onBtnLTouchEnd(): void {
    this.turn(-1);
  }

  _onBtnRTouchEnd(): void {
    this.turn(1);
  }

  _onBtnBuyTouchEnd(): void {
    const { offer } = this;
    if (!offer || offer.buyCount) return;
    netPayHelper.pay(AppMain.Invoke.Config.getRowAttr('giftpush', 'giftid', offer.giftid, 'payid') ?? 0);
  }
}

export default offerPopup(specialGift, '8_specialGift_3');
