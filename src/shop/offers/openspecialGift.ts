import { offerPopup } from './offerPopup';
import { specialGift } from './specialGift';
import { type GiftOffer, specialGiftHelper } from './specialGiftHelper';

/** The offers of one of the server's first days: one that was bought stays in sight. */
export class openspecialGift extends specialGift {
  protected override offers(): GiftOffer[] {
    return specialGiftHelper.getGiftMapList(true);
  }

  protected override onBought(): void {
    const left = this.offers().findIndex(({ buyCount }) => !buyCount);
    if (left < 0) return this.close();
    this.updateUI();
  }
}

export default offerPopup(openspecialGift, '8_specialGift_2');
