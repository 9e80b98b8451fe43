/*
 * Shows one goods entry in the store list and opens the matching window when it is touched. The
 * list hands each cell a shop and a goods number; show looks up the row and the purchase counts
 * through shopHelper and fills the label from them. The touch handlers read the same two numbers
 * from content, so they act on what the cell holds at that moment. The layout at the end belongs
 * to the class: its underscored names are the nodes that show writes to.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import { limits } from '../limits';
import { ShopId } from '../ShopId';
import { shopHelper } from '../shopHelper';
import { buyPrefab, buySysShop } from '../shopPurchase';

export interface Goods {
  shopId: number;
  /** 0: an empty place. */
  goodsId: number;
}

const onPaper = '#2a2418';
/**
 * Replaces onPaper for a price that the bag does not cover.
 */
const tooDear = '#b8341f';

/** Something on a shelf, with the label beneath it: what it is, how often, and for how much. */
export class shop_item extends DataThor<Goods> {
  protected override show({ shopId, goodsId }: Goods): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { $ui } = this;
    // An empty place hides everything but the board. The remaining nodes keep their old values
    // unseen, so the method can stop right after.
    $ui._goods.active = goodsId > 0;
    if (!goodsId) return;
    // The row is taken for granted: a goodsId above 0 must exist in the table of this shop. Only
    // its first goods and first price are shown.
    const row = shopHelper.goodsRow(shopId, goodsId)!;
    const [goods] = row.goods;
    const [price] = row.price;
    // Exactly 0 means that nothing more may be bought; any other value leaves the goods on sale.
    const isGone = shopHelper.getLevelBuyLimit(shopId, goodsId) === 0;
    Loader.loadSpriteFrame(thingPicture(goods.id), $ui._thing.$Sprite);
    // Set in both cases, because a cell that showed sold-out goods before would otherwise stay
    // pale.
    $ui._thing.opacity = isGone ? 50 : 255;
    // A single piece gets no number; the count appears from 2 upwards.
    $ui._labNum.$Label.string = goods.num > 1 ? `×${CoinTool.overLength(goods.num)}` : '';
    $ui._gone.active = isGone;
    $ui._tier.$Sprite.color = color.tiers[Bag.GetColorById(goods.id)];
    $ui._labName.$i18nLabel.init(Bag.GetNameById(goods.id));
    const limit = limits[row.limit_type];
    const bought = shopHelper.getBuyNum(shopId, goodsId);
    // A limit type with no entry in limits gets an empty label. Otherwise the text receives the
    // number bought first and the limit second.
    $ui._labLimit.$i18nLabel.init(limit?.label ?? '', [bought, row.limit_num]);
    // A row without a price is free: the word for it takes the place of coin and number, and the
    // method ends before it would read price.id.
    $ui._price.active = Boolean(price);
    $ui._labFree.active = !price;
    if (!price) return;
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), $ui._coin.$Sprite);
    $ui._labPrice.$Label.string = CoinTool.overLength(price.num);
    $ui._labPrice.$Label.color = Bag.covers(price) ? onPaper : tooDear;
  }

  /**
   * Goods of the system shop have a purchase window of their own, which needs only the goods
   * number; the other one needs the shop as well.
   */
  _onGoodsTouchEnd(): void {
    const { shopId, goodsId } = this.content;
    if (shopId === ShopId.system) buySysShop.show({ id: goodsId });
    else buyPrefab.show({ shopId, goodsId });
  }

  /**
   * A long touch tells about the item itself, so it passes the item's id from the row and not the
   * goodsId, which only counts within the shop.
   */
  _onGoodsTouchLong(): void {
    const { shopId, goodsId } = this.content;
    const [goods] = shopHelper.goodsRow(shopId, goodsId)!.goods;
    itemInfoPrefab.show({ id: goods.id });
  }
}

/** Shelves run on from one cell to the next. */
export default widget(shop_item, 214, 216, [
  picture('board', 'ui/shop/board', { left: 0, right: 0, bottom: 64, height: 34 }),
  box('_goods', { ...whole, right: 16, with: has(Button) }, [
    picture('_thing', '', { bottom: 90, width: 108, height: 108 }),
    text('_labNum', { bottom: 98, centerX: 62, width: 70, size: 21, bold: true, outline: 2 }),
    box('_gone', { bottom: 128, width: 112, height: 34, angle: 5, active: false }, [
      fill('paper', '#e9dfc4', { width: 112, height: 32 }),
      text('words', { key: '3_rechargeGift5', width: 104, size: 18, bold: true, color: onPaper }),
    ]),
    picture('label', 'ui/shop/label', { left: 0, right: 0, bottom: 6, height: 62 }, [
      fill('_tier', color.dim, { left: 0, top: 10, bottom: 0, width: 4 }),
      text('_labName', { left: 13, right: 10, top: 7, size: 17, weight: 600, color: onPaper }),
      text('_labLimit', { left: 13, right: 90, bottom: 8, size: 16, color: '#6d6249' }),
      row('_price', { right: 10, bottom: 5, width: 92, height: 26, gap: 3, justify: 'end' }, [
        picture('_coin', '', { width: 26, height: 26 }),
        text('_labPrice', { size: 21, bold: true, color: onPaper }),
      ]),
      text('_labFree', { key: '4_guild104', right: 10, bottom: 5, width: 70, size: 19, bold: true, color: '#1c6a48' }),
    ]),
  ]),
]);
