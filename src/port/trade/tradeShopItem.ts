/*
 * Fills one cell of the trade shop from a goods id and opens the purchase popup when the cell is
 * touched. The texts and the price come from the config row, while the count bought and the
 * player's means are read anew each time the cell is shown.
 */
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { limits } from '../../shop/limits';
import { shopHelper } from '../../shop/shopHelper';
import { buyPrefab } from '../../shop/shopPurchase';

export const tradeShop = 7;

/** Something that the merchants give for trade notes; it is told by its goods id. */
export class tradeShopItem extends DataThor<number> {
  static override readonly className: string = 'tradeShopItem';

  protected override show(goodsId: number): void {
    const { $ui } = this;
    const { Bag } = AppMain.Invoke;
    // Relies on the id having a row in the config: the next line reads from it without a check.
    const row = shopHelper.goodsRow(tradeShop, goodsId)!;
    const [goods] = row.getValFromColName('goods');
    const [price] = row.getValFromColName('price');
    $ui._icon.$itemIconPrefab.setData(goods);
    $ui._labName.$i18nLabel.init(Bag.GetNameById(goods.id));
    const limit = limits[row.getValFromColName('limit_type')];
    const bought = shopHelper.getBuyNum(tradeShop, goodsId);
    $ui._labLimit.$i18nLabel.init(limit?.label ?? '', [bought, row.getValFromColName('limit_num')]);
    $ui._labPrice.$Label.string = String(price.num);
    // Orange-red tells that the bag does not cover the price, white that it does.
    $ui._labPrice.$Label.color = !Bag.covers(price) ? '#ff5b2f' : '#ffffff';
    // Only a limit of exactly 0 dims the cell, to about half (130 of 255). It can still be
    // touched.
    this.node.opacity = shopHelper.getLevelBuyLimit(tradeShop, goodsId) === 0 ? 130 : 255;
  }

  _onGoodsTouchEnd(): void {
    // Without data, or with an id of 0, a touch does nothing.
    if (this.data) buyPrefab.show({ shopId: tradeShop, goodsId: this.data });
  }
}
