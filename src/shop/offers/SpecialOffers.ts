/*
 * Base of the popups that show limited offers one at a time, with a countdown and a buy button.
 * Subclasses supply the list through offers and draw the way to the others in showChoice. updateUI
 * picks the offer at `index`, keeps it in `offer` and draws it; showTime then checks that one on a
 * schedule and moves on or closes when it ends. A successful recharge ends in onBought.
 */
import { clamp } from 'es-toolkit';
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel } from '../../foundation/layout/controls';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { offerTimeLeft } from '../../home/base/offers';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import { priceText } from '../money';
import type { GiftOffer } from './specialGiftHelper';

/** Offers for a while, one at a time. */
export abstract class SpecialOffers extends AlertBase {
  /**
   * May point past the end once offers run out; updateUI brings it back into range.
   */
  protected index = 0;
  /** The one on show; others may end before it. */
  private offer: GiftOffer | undefined;

  /** Begins with an offer. */
  setData(giftId: number): void {
    // An unknown id gives -1, which becomes the first offer.
    this.index = Math.max(
      0,
      this.offers().findIndex(({ giftid }) => giftid === giftId),
    );
    // Before the start only the index is kept, and start draws it.
    if (this.started) this.updateUI();
  }

  protected abstract offers(): GiftOffer[];

  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.recharge_succ, this.onBought, this);
    this.schedule(this.showTime, 1);
    this.updateUI();
  }

  updateUI(): void {
    const offers = this.offers();
    // With two offers left, index 2 becomes 1; with none, the inner max keeps the upper bound at 0
    // and `offer` is undefined.
    this.index = clamp(this.index, 0, Math.max(0, offers.length - 1));
    const offer = offers[this.index];
    // Must be set before showTime, which reads it. offers must also leave out what has ended, or
    // showTime and updateUI would keep calling each other.
    this.offer = offer;
    this.showTime();
    if (!offer) return;
    this.showChoice(offers);
    const row = rowOf(offer.giftid);
    const { $ui } = this;
    // Without a table row both halves are hidden, and the buy button with them, as it lies inside
    // `_offer`.
    $ui._offer.active = $ui._crateOf.active = Boolean(row);
    if (!row) return;
    const contents = row.reward;
    $ui._crateOf.$packCrate.setData({ step: 3, contents });
    $ui._crateOf.$packCrate.setGone(offer.buyCount > 0);
    $ui._rewards.$rewardRow.setData(contents);
    $ui._labText.$i18nLabel.init(row.desctext);
    $ui._labWorth.$Label.string = `${row.titletext}%`;
    $ui._labLimit.$i18nLabel.init('7_activity1', [1]);
    $ui._labPrice.$i18nLabel.init(...priceText(priceOf(row.payid)));
    relabel($ui._btnBuy, offer.buyCount ? '2_10021' : '2_10018');
    lightAmber($ui._btnBuy, !offer.buyCount);
  }

  /** What else there is, and where it stands. */
  protected abstract showChoice(offers: GiftOffer[]): void;

  private showTime(): void {
    const { offer } = this;
    // An offer is over at the very moment of its end time, by server time. With no offer at all
    // this is undefined, and the label is simply emptied.
    const isOver = offer && offer.time <= AppMain.Invoke.userData.getServerTime();
    if (!isOver) this.$ui._labTime.$Label.string = offer ? offerTimeLeft([offer]) : '';
    else if (this.offers().length) this.showNext();
    else this.leave();
  }

  /** Another one has come under the finger. */
  private showNext(): void {
    this.updateUI();
    game.touch.rest(this.$ui._btnBuy);
  }

  /** The last one has ended. */
  private leave(): void {
    TooltipText.i18nShow('7_activity57');
    this.close();
  }

  /**
   * Closes after any successful recharge; a subclass with several offers can stay open instead.
   */
  protected onBought(): void {
    this.close();
  }

  protected choose(index: number): void {
    this.index = index;
    this.updateUI();
  }

  _onBtnBuyTouchEnd(): void {
    // Pays for the offer that was drawn, not for whatever the list now holds at `index`. One that
    // was bought is ignored.
    const { offer } = this;
    if (!offer || offer.buyCount) return;
    netPayHelper.pay(rowOf(offer.giftid)!.payid);
  }
}

/**
 * There may be no row for an id, so callers check for it or use it only where the row was already
 * shown.
 */
export const rowOf = (giftId: number) => AppMain.Invoke.Config.get('giftpush')!.getRowFromColName('giftid', giftId);
