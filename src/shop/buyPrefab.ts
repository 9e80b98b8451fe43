/*
 * Runs the purchase popup and defines its layout. The Purchase it is opened with supplies goods,
 * price, limit and the function that sends the order. show fills the popup and gives the picker
 * the largest amount possible; each choice then comes back through onChoice to showPrice, and the
 * buy button passes the chosen amount to `buy`. The popup stays open until that function reports
 * that the goods have come.
 */
import { inThousands } from '../engine/text/inThousands';
import type { TouchEvent } from '../engine/touch/TouchEvent';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { amberButton, button, lightAmber, popup } from '../foundation/layout/controls';
import { color } from '../foundation/layout/look';
import { framed, placed, richText, screen, text } from '../foundation/layout/pieces';
import { DataThor } from '../foundation/ui/DataThor';
import { amountPickerWithMin } from '../home/bag/amountPicker';
import { itemInfoPrefab } from '../home/items/info/itemInfoPrefab';
import itemIcon from '../home/items/itemIconPrefab';
import { getItems } from '../home/items/rewards/getItems';
import { checkCosts } from '../home/prices/costs';
import type { Purchase } from './askPurchase';

/** Asks how many of some goods the player wants, and buys them. */
export class buyPrefab extends DataThor<Purchase> {
  override start(): void {
    // Set before super.start(), since showPrice runs through this hook alone: a choice reported
    // earlier would leave the price line unwritten.
    this.$ui._amount.$amountPicker.onChoice = () => this.showPrice();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ goods, limit = ['', []] }: Purchase): void {
    const { Bag } = AppMain.Invoke;
    const { _itemIconPrefab, _labGoodsItemName, _labLimit, _amount, _buy } = this.$ui;
    _itemIconPrefab.$itemIconPrefab.setData({ ...goods[0], isClickShowInfo: true });
    _labGoodsItemName.$i18nLabel.init(Bag.GetNameById(goods[0].id));
    _labGoodsItemName.$Label.color = Bag.GetColorValueById(goods[0].id);
    _labLimit.$i18nLabel.init(limit[0], [...limit[1]]);
    // `most` is infinite for goods that are free and have no limit, so the picker must cope with
    // Infinity.
    _amount.$amountPicker.setData(this.most, '1_reversi_10041');
    lightAmber(_buy, this.most > 0);
  }

  private showPrice(): void {
    const { price, left, limit } = this.content;
    const isUsedUp = left === 0;
    if (isUsedUp || !price) {
      // The last parameter of the limit is taken as the number allowed and passed twice:
      // parameters [2, 5] give [5, 5]. Without a limit it is 0.
      const allowed = limit?.[1].at(-1) ?? 0;
      this.$ui._richtext.$i18nLabel.init(isUsedUp ? '7_trade40' : '4_guild104', [allowed, allowed]);
      return;
    }
    // A tap calls the method named in `click` with `param`, so the id arrives there as text and is
    // turned back into a number.
    const icon = `<img src="${AppMain.Invoke.Bag.smallPicture(price.id)}" width=28 click="handler" param="${price.id}"/> `;
    // With an amount of 0 the price of one is still shown: at 50 each, 0 gives 50 and 3 gives 150.
    const num = price.num * Math.max(1, this.$ui._amount.$amountPicker.amount);
    const words = AppMain.Invoke.Bag.covers({ id: price.id, num })
      ? num
      : `<color=${color.red}>${inThousands(num)}</color>`;
    this.$ui._richtext.$i18nLabel.init('3_buySysShop1', [icon, words]);
  }

  /** The picture of the price was tapped. */
  handler(_event: TouchEvent, itemId: string): void {
    itemInfoPrefab.show({ id: Number(itemId) });
  }

  _onBuyTouchEnd(): void {
    const { goods, price, left, buy } = this.content;
    if (left === 0) return TooltipText.i18nShow('3_buySysShop2');
    // Checks the price of a single one; the total for several rests on the maximum that show gave
    // the picker.
    if (price && !checkCosts([price])) return;
    // Read once, so the order and the rewards shown later agree even if the picker changes
    // meanwhile. Three of a good that gives 10 are shown as 30.
    const num = this.$ui._amount.$amountPicker.amount;
    buy(num, () => {
      const getItemList = goods.map((entry) => ({ ...entry, num: entry.num * num, isClickShowInfo: true }));
      getItems.show({ getItemList });
      this.close();
    });
  }

  _onCancelTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }

  /**
   * Rounded down to whole purchases: 1000 owned at 300 each gives 3.
   */
  private get affordable(): number {
    const { price } = this.content;
    return price ? Math.floor(AppMain.Invoke.Bag.getPropertyCount(price.id) / price.num) : Number.POSITIVE_INFINITY;
  }

  /**
   * The tighter of purse and limit: 3 affordable with 2 left gives 2. A `left` of 0 stays 0, as
   * `??` replaces just null and undefined.
   */
  private get most(): number {
    return Math.min(this.affordable, this.content.left ?? Number.POSITIVE_INFINITY);
  }
}

const besideIcon = { left: 150, right: 16 };

export default screen(buyPrefab, [
  popup('shop_buy', { width: 600, height: 392 }, [
    framed('goods', 'ui/well', { left: 0, right: 0, top: 0, height: 124 }, [
      placed('_itemIconPrefab', itemIcon, { left: 20 }),
      text('_labGoodsItemName', { ...besideIcon, top: 14, size: 24, bold: true }),
      text('_labLimit', { ...besideIcon, top: 48, size: 18, color: color.dim }),
      richText('_richtext', { ...besideIcon, bottom: 14, size: 20 }),
    ]),
    placed('_amount', amountPickerWithMin, { left: 0, right: 0, bottom: 70 }),
    button('_cancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_buy', '3_common2', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
