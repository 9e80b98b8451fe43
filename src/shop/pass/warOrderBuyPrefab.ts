import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, popup, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { amountPickerByTens } from '../../home/bag/amountPicker';
import costCount from '../../home/prices/costCount';
import type { ItemEntry } from '../../net/protocol';

/** What the bag doesn't know of: a picture of it, and the sum in words. */
interface Sum {
  picture: string;
  words: string;
  color?: string;
}

/** So many levels of a pass, or so much of a city's goods. */
export interface Order {
  title: string;
  /** What it fills, or empties: how far that is now, and where it ends. */
  caption: string;
  now: number;
  end: number;
  way: 1 | -1;
  amountCaption: string;
  most: number;
  /** What is chosen at first; one unless told otherwise. */
  first?: number;
  /** What so many cost, or bring. */
  priceOf(amount: number): ItemEntry | Sum;
  button: string;
  /** `done` closes the popup. */
  onDeal(amount: number, done: () => void): void;
}

/** Asks how many the player wants, and deals. */
export class warOrderBuyPrefab extends DataThor<Order> {
  override start(): void {
    this.$ui._amount.$amountPicker.onChoice = (amount) => this.showAmount(amount);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ title, caption, now, end, button, amountCaption, most, first }: Order): void {
    const { _popupTitle, _labCaption, _labNow, _labLast, _buy, _amount } = this.$ui;
    _popupTitle.$i18nLabel.init(title);
    _labCaption.$i18nLabel.init(caption);
    _labNow.$Label.string = now;
    _labLast.$Label.string = `/${end}`;
    relabel(_buy, button);
    _amount.$amountPicker.setData(most, amountCaption, first);
  }

  private showAmount(amount: number): void {
    const { way, priceOf } = this.content;
    const { _labMore, _price, _sum, _img_sum, _labSum } = this.$ui;
    _labMore.$Label.string = way > 0 ? `+${amount}` : `-${amount}`;
    const price = priceOf(amount);
    const isItem = 'id' in price;
    _price.active = isItem;
    _sum.active = !isItem;
    if (isItem) return _price.$costCount.setData(price);
    AppMain.Invoke.Loader.loadSpriteFrame(price.picture, _img_sum.$Sprite);
    _labSum.$Label.string = price.words;
    _labSum.$Label.color = price.color ?? color.text;
  }

  _onBuyTouchEnd(): void {
    this.content.onDeal(this.$ui._amount.$amountPicker.amount, () => this.close());
  }

  _onCancelTouchEnd(): void {
    this.close();
  }
}

export default screen(warOrderBuyPrefab, [
  popup('', { width: 600, height: 392 }, [
    framed('level', 'ui/well', { left: 0, right: 0, top: 0, height: 124 }, [
      text('_labCaption', { left: 24, top: 20, width: 300, size: 18, color: color.dim }),
      row('levels', { left: 24, bottom: 22, width: 300, height: 46, gap: 4 }, [
        text('_labNow', { size: 40, bold: true }),
        text('_labMore', { size: 40, bold: true, color: color.green }),
        text('_labLast', { size: 24, weight: 600, color: color.dim }),
      ]),
      placed('_price', costCount, { right: 20 }),
      box('_sum', { right: 12, width: 160, height: 124, active: false }, [
        picture('_img_sum', '', { top: 0, width: 92, height: 92 }),
        text('_labSum', { bottom: 12, width: 160, size: 26, bold: true }),
      ]),
    ]),
    placed('_amount', amountPickerByTens, { left: 0, right: 0, bottom: 70 }),
    button('_cancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_buy', '4_WARORDER38', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
