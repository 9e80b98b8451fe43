/*
 * Shows several offers in one popup with a row of price tabs to switch between them. SpecialOffers
 * does the drawing and timing; this class supplies the list, the tabs, and its own rule for
 * closing after a purchase.
 */
import { tag } from '../../foundation/layout/controls';
import { row } from '../../foundation/layout/pieces';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { priceOf } from '../../net/pay/purchases';
import { offerPopup } from './offerPopup';
import tab, { type OfferTab } from './openspecialGiftTab';
import { rowOf, SpecialOffers } from './SpecialOffers';
import { type GiftOffer, specialGiftHelper } from './specialGiftHelper';

/** The offers of one of the server's first days: one that was bought stays in sight. */
export class openspecialGift extends SpecialOffers {
  protected offers(): GiftOffer[] {
    return specialGiftHelper.getGiftMapList(true);
  }

  /**
   * The tabs are built anew on every updateUI, so each index in `choose` belongs to the list just
   * drawn. An offer without a table row gets the price 0.
   */
  protected showChoice(offers: GiftOffer[]): void {
    const tabs = offers.map(
      ({ giftid }, index): OfferTab => ({
        price: priceOf(rowOf(giftid)?.payid ?? 0),
        isChosen: index === this.index,
        choose: () => this.choose(index),
      }),
    );
    fillRows(this.$ui._choice, tab, tabs);
  }

  protected override onBought(): void {
    // Stays open while something is unbought; an empty list also counts as all bought and closes
    // it.
    if (this.offers().every(({ buyCount }) => buyCount)) this.close();
    else this.updateUI();
  }
}

/**
 * The tabs start 78 above the bottom, which leaves 12 over the buy button of 66.
 */
export default offerPopup(openspecialGift, {
  title: '8_specialGift_2',
  choice: [
    tag('special', '8_specialGift_3', { left: 216, top: 10, width: 132, height: 28 }),
    row('_choice', { left: 384, right: 0, bottom: 78, height: 44 }),
  ],
});
