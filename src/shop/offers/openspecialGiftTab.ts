/*
 * Shows one offer as a small tab with its price, lit while it is the chosen one. What it shows and
 * what a tap does both come from the data it is given, so it keeps no choice of its own.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { priceText } from '../money';

export interface OfferTab {
  /** In cents. */
  price: number;
  /**
   * Picks the lit panel and the cyan price; otherwise both have their plain look.
   */
  isChosen: boolean;
  /**
   * Run when a touch on the tab ends.
   */
  choose(): void;
}

/** One of the day's offers, told by its price. */
export class openspecialGiftTab extends DataThor<OfferTab> {
  protected override show({ price, isChosen }: OfferTab): void {
    const { _ground, _labPrice } = this.$ui;
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/panel');
    _labPrice.$i18nLabel.init(...priceText(price));
    _labPrice.$Label.color = isChosen ? color.cyan : color.text;
  }

  _onTouchEnd(): void {
    this.content.choose();
  }
}

export default widget(
  openspecialGiftTab,
  100,
  44,
  [
    framed('_ground', 'ui/panel', whole, [
      text('_labPrice', { left: 8, right: 8, size: 20, weight: 600, align: 'center' }),
    ]),
  ],
  { with: has(Button) },
);
