import { TooltipText } from '../foundation/dialogs/TooltipText';
import { checkCosts } from '../home/prices/costs';
import { askPurchase } from './askPurchase';
import { limits } from './limits';
import { ShopId } from './ShopId';
import { shopHelper } from './shopHelper';

/** Goods of an item shop that the player is asked about. */
interface ShopPurchase {
  shopId: number;
  goodsId: number;
  /** Opens even when the limit is used up or the price isn't there. */
  notCheckBefore?: boolean;
}

type Order = (num: number, done: () => void) => void;

/** Asks about goods of an item shop, unless they can't be bought now: then the player is told why. */
export const buyPrefab = {
  show(purchase: ShopPurchase): void {
    const { shopId, goodsId } = purchase;
    ask(purchase, (num, done) => shopHelper.buyshop({ shopId, goodsId, num }, done));
  },
};

/** The same for goods of the first shop, told by their row alone. */
export const buySysShop = {
  show({ id }: { id: number }): void {
    ask({ shopId: ShopId.system, goodsId: id }, (count, done) => shopHelper.buySysShop({ id, count }, done));
  },
};

function ask(purchase: ShopPurchase, buy: Order): void {
  const { shopId, goodsId, notCheckBefore } = purchase;
  if (!shopHelper.getShopInfo(shopId)) return shopHelper.getshoplist(shopId, () => ask(purchase, buy));
  const left = shopHelper.getLevelBuyLimit(shopId, goodsId);
  if (!notCheckBefore) {
    if (left === 0) return TooltipText.i18nShow('3_buySysShop2');
    const price = shopHelper.getPriceInfo(shopId, goodsId);
    if (price && !checkCosts([price])) return;
  }
  const row = shopHelper.goodsRow(shopId, goodsId)!;
  const label = limits[row.limit_type]?.label;
  const counts = [shopHelper.getBuyNum(shopId, goodsId), row.limit_num];
  askPurchase({
    goods: row.goods,
    price: row.price[0],
    ...(left >= 0 && { left, ...(label && { limit: [label, counts] }) }),
    buy,
  });
}
