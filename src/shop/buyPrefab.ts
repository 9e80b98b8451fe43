import type { TouchEvent } from '../engine/touch/TouchEvent';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { lightAmber } from '../foundation/layout/controls';
import { DataThor } from '../foundation/ui/DataThor';
import { getItems } from '../home/items/getItems';
import { itemInfoPrefab } from '../home/items/itemInfoPrefab';
import { limits } from './limits';
import type { Purchase } from './openShop';
import { shopHelper } from './shopHelper';

/** Asks how many of some goods the player wants, and buys them. */
export class buyPrefab extends DataThor<Purchase> {
  static override readonly className: string = 'buyPrefab';

  override start(): void {
    this.$ui._amount.$amountPicker.onChoice = () => this.showPrice();
    super.start();
  }

  protected override show({ shopId, goodsId }: Purchase): void {
    const { Bag } = AppMain.Invoke;
    const { _itemIconPrefab, _labGoodsItemName, _labLimit, _amount, _buy } = this.$ui;
    const { goods, limit_type, limit_num } = this.row;
    _itemIconPrefab.$itemIconPrefab.setData({ ...goods[0], isClickShowInfo: true });
    _labGoodsItemName.$i18nLabel.init(Bag.GetNameById(goods[0].id));
    _labGoodsItemName.$Label.color = Bag.GetColorValueById(goods[0].id);
    const bought = shopHelper.getBuyNum(shopId, goodsId);
    _labLimit.$i18nLabel.init(limits[limit_type]?.label ?? '', [bought, limit_num]);
    _amount.$amountPicker.setData(this.most, '1_reversi_10041');
    lightAmber(_buy, this.most > 0);
  }

  private showPrice(): void {
    const { price, limit_num } = this.row;
    const isUsedUp = this.left === 0;
    if (isUsedUp || !price.length) {
      this.$ui._richtext.$i18nLabel.init(isUsedUp ? '7_trade40' : '', [limit_num, limit_num]);
      return;
    }
    const [{ id, num }] = price;
    const icon = `<img src="${AppMain.Invoke.Bag.smallPicture(id)}" width=28 click="handler" param="${id}"/> `;
    const amount = Math.max(1, this.$ui._amount.$amountPicker.amount);
    this.$ui._richtext.$i18nLabel.init('3_buySysShop1', [icon, num * amount]);
  }

  /** The picture of the price was tapped. */
  handler(_event: TouchEvent, itemId: string): void {
    itemInfoPrefab.show({ id: Number(itemId), idAlias: '' });
  }

  _onBuyTouchEnd(): void {
    const { shopId, goodsId } = this.data!;
    const { goods, price } = this.row;
    if (this.left === 0) return TooltipText.i18nShow('3_buySysShop2');
    if (this.affordable < 1) {
      const name = `<LAN>${AppMain.Invoke.Bag.GetNameById(price[0].id)}</LAN>`;
      return TooltipText.i18nShow('3_buySysShop3', [name, price[0].num]);
    }
    const num = this.$ui._amount.$amountPicker.amount;
    shopHelper.buyshop({ shopId, goodsId, num }, () => {
      const getItemList = goods.map((entry) => ({ ...entry, num: entry.num * num, isClickShowInfo: true }));
      getItems.show({ getItemList });
      this.close();
    });
  }

  _onCancelTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }

  _onMaskTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }

  private get row() {
    const row = shopHelper.goodsRow(this.data!.shopId, this.data!.goodsId)!;
    return {
      goods: row.getValFromColName('goods'),
      price: row.getValFromColName('price'),
      limit_type: row.getValFromColName('limit_type'),
      limit_num: row.getValFromColName('limit_num'),
    };
  }

  /** Purchases that the limit leaves, -1 without one. */
  private get left(): number {
    return shopHelper.getLevelBuyLimit(this.data!.shopId, this.data!.goodsId);
  }

  private get affordable(): number {
    const [price] = this.row.price;
    return price ? Math.floor(AppMain.Invoke.Bag.getPropertyCount(price.id) / price.num) : Number.POSITIVE_INFINITY;
  }

  private get most(): number {
    return this.left < 0 ? this.affordable : Math.min(this.affordable, this.left);
  }
}
