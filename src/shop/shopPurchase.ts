import { TooltipText } from '../foundation/dialogs/TooltipText';
import { checkCosts } from '../home/prices/costs';
import { askPurchase, type Purchase, sysShopPath } from './askPurchase';
import { limits } from './limits';
import { ShopId } from './ShopId';
import { shopHelper } from './shopHelper';

/** Goods of an item shop that the player is asked about. */
interface ShopPurchase {
  shopId: number;
  goodsId: number;
  /** By which the server knows them, if not by their row. */
  id?: number;
  /** Opens even when the limit is used up or the price isn't there. */
  notCheckBefore?: boolean;
}

/**
 * Asks about goods of an item shop, unless they can't be bought now: then the player is told why. It bears the name of the popup
 * that it opens, whose class stands in `buyPrefab.ts`.
 */
export const buyPrefab = {
  show(purchase: ShopPurchase): void {
    const { shopId, goodsId, id = goodsId, notCheckBefore } = purchase;
    whenListed(shopId, () => {
      const price = shopHelper.getPriceInfo(shopId, goodsId);
      const isInReach = notCheckBefore || (checkLimit(purchase) && checkCosts(price ? [price] : []));
      if (!isInReach) return;
      askPurchase({
        ...purchaseOf(purchase),
        buy: (num, done) => shopHelper.buyshop({ shopId, goodsId: id, num }, done),
      });
    });
  },
};

/** The same for goods of the first shop, told by their row alone; it opens whatever the player has. */
export const buySysShop = {
  show({ id }: { id: number }): void {
    const goods = { shopId: ShopId.system, goodsId: id };
    whenListed(goods.shopId, () => {
      if (!checkLimit(goods)) return;
      const buy: Purchase['buy'] = (count, done) => shopHelper.buySysShop({ id, count }, done);
      askPurchase({ ...purchaseOf(goods), buy }, sysShopPath);
    });
  },
};

function whenListed(shopId: number, then: () => void): void {
  if (shopHelper.getShopInfo(shopId)) then();
  else shopHelper.getshoplist(shopId, then);
}

/** Whether any are left to buy; if not, the player is told. */
function checkLimit({ shopId, goodsId, id }: ShopPurchase): boolean {
  const isLeft = shopHelper.getLevelBuyLimit(shopId, goodsId, id) !== 0;
  if (!isLeft) TooltipText.i18nShow('3_buySysShop2');
  return isLeft;
}

function purchaseOf({ shopId, goodsId, id }: ShopPurchase): Omit<Purchase, 'buy'> {
  const { goods, price, limit_type, limit_num } = shopHelper.goodsRow(shopId, goodsId)!;
  const left = shopHelper.getLevelBuyLimit(shopId, goodsId, id);
  if (left < 0) return { goods, price: price[0] };
  const label = limits[limit_type]?.label;
  const counts = [shopHelper.getBuyNum(shopId, goodsId, id), limit_num];
  return { goods, price: price[0], left, limit: label ? [label, counts] : undefined };
}
