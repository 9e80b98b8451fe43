/*
 * Draws one offer of the market as a row and passes a touch on it back to whoever made the offer.
 * The row knows nothing of buying; that lies in the choose callback.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { tradeHelper } from './tradeHelper';

export interface Offer {
  /**
   * Id of a row in the tradeGoods table; picture and name are looked up by it.
   */
  good: number;
  price: number;
  /**
   * Set by the market, which binds the good and the shown price into it.
   */
  choose(): void;
}

/** A good that the city makes, and what one of it costs. */
export class tradeCityBuyPrefab extends DataThor<Offer> {
  protected override show({ good, price }: Offer): void {
    const { _good, _labName, _labCost } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), _good.$Sprite);
    _labName.$i18nLabel.init(tradeHelper.goods(good).name);
    _labCost.$Label.string = tradeHelper.money(price);
  }

  _onRowTouchEnd(): void {
    // A touch on a row that has no data yet does nothing.
    this.data?.choose();
  }
}

export default widget(tradeCityBuyPrefab, 372, 66, [
  framed('_row', 'ui/row', dressed({ ...whole }, has(Button)), [
    picture('_good', '', { left: -6, width: 84, height: 84 }),
    text('_labName', { left: 74, right: 108, size: 19, bold: true }),
    text('_labCost', { right: 16, width: 88, size: 20, bold: true, color: color.cyan }),
  ]),
]);
