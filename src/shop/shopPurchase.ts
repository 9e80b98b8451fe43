import { TooltipText } from '../foundation/dialogs/TooltipText';
import { checkCosts } from '../home/prices/costs';
import { askPurchase } from './askPurchase';
import { limits } from './limits';
import { shopHelper } from './shopHelper';

/** Goods of an item shop that the player is asked about. */
interface ShopPurchase {
  shopId: number;
  goodsId: number;
  /** Opens even when the limit is used up or the price isn't there. */
  notCheckBefore?: boolean;
}

/** Asks about goods of an item shop, unless they can't be bought now: then the player is told why. */
export const buyPrefab = {
  show(purchase: ShopPurchase): void {
    const { shopId, goodsId, notCheckBefore } = purchase;
    if (!shopHelper.getShopInfo(shopId)) return shopHelper.getshoplist(shopId, () => buyPrefab.show(purchase));
    if (!notCheckBefore) {
      if (shopHelper.getLevelBuyLimit(shopId, goodsId) === 0) return TooltipText.i18nShow('3_buySysShop2');
      const price = shopHelper.getPriceInfo(shopId, goodsId);
      if (price && !checkCosts([price])) return;
    }
    const row = shopHelper.goodsRow(shopId, goodsId)!;
    const [left, label] = [
      shopHelper.getLevelBuyLimit(shopId, goodsId),
      limits[row.getValFromColName('limit_type')]?.label,
    ];
    const counts = [shopHelper.getBuyNum(shopId, goodsId), row.getValFromColName('limit_num')];
    askPurchase({
      goods: row.getValFromColName('goods'),
      price: row.getValFromColName('price')[0],
      ...(left >= 0 && { left, ...(label && { limit: [label, counts] }) }),
      buy: (num, done) => shopHelper.buyshop({ shopId, goodsId, num }, done),
    });
  },
};
