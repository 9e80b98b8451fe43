/*
 * Fills the shared offer popup with this player's running gift offers and lets them be leafed
 * through. `offers` supplies the list, and `showChoice` fits arrows and dots to the current
 * `index`. The arrows only ask `choose` for a neighbour.
 */
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, row } from '../../foundation/layout/pieces';
import { offerPopup } from './offerPopup';
import { SpecialOffers } from './SpecialOffers';
import { type GiftOffer, specialGiftHelper } from './specialGiftHelper';

/** Offers that were made to this player alone. */
export class specialGift extends SpecialOffers {
  protected offers(): GiftOffer[] {
    return specialGiftHelper.getGiftMapList();
  }

  protected showChoice(offers: GiftOffer[]): void {
    const { _btnL, _btnR, _dots } = this.$ui;
    // At index 0 of three offers only the right arrow shows, at 2 only the left; a single offer
    // has neither.
    _btnL.active = this.index > 0;
    _btnR.active = this.index < offers.length - 1;
    // Cleared before the early return, or a list that shrank to one offer would keep its old dots.
    _dots.destroyAllChildren();
    if (offers.length < 2) return;
    offers.forEach((_, index) => {
      const tint = index === this.index ? color.cyan : color.line;
      _dots.addChild(fill('dot', tint, { width: 22, height: 5 })());
    });
  }

  _onBtnLTouchEnd(): void {
    this.choose(this.index - 1);
  }

  _onBtnRTouchEnd(): void {
    this.choose(this.index + 1);
  }
}

export default offerPopup(specialGift, {
  title: '8_specialGift_3',
  choice: [
    row('_dots', { left: 0, width: 360, bottom: 8, height: 8, justify: 'center' }),
    iconButton('_btnL', 'ui/back', { left: -8, width: 48, height: 64, size: 18 }),
    iconButton('_btnR', 'ui/next', { left: 320, width: 48, height: 64, size: 18 }),
  ],
});
