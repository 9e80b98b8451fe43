/*
 * Opens the same order popup for buying and for selling trade goods, with the limits, texts and
 * prices of each. warehouse gives both orders the fill level to start from, and way tells the
 * popup whether the amount adds to it or takes from it. A deal goes through tradeHelper, and the
 * popup closes in the callback of that call.
 */
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { openPopup } from '../../foundation/loader/openPopup';
import { getItems } from '../../home/items/rewards/getItems';
import type { Order, warOrderBuyPrefab } from '../../shop/pass/warOrderBuyPrefab';
import { gainColor, type HeldGood } from './heldGoods';
import { heldCount } from './TradeRules';
import { tradeHelper } from './tradeHelper';

const ask = (order: Order) => openPopup<warOrderBuyPrefab>('mainScene/prefabs/warOrderPrefab/warOrderBuyPrefab', order);

/** What every order fills or empties. */
function warehouse() {
  const now = heldCount(tradeHelper.getSerData());
  return { caption: '7_trade22', now, end: tradeHelper.rules.setting('capacity'), amountCaption: '7_trade31' };
}

/** As much as the warehouse takes and the money buys. */
export function askToBuy(good: number, price: number, done: () => void): void {
  const { now, end } = warehouse();
  // The smaller of room and purse: with 50 of 60 filled and money 900 at a price of 200, min(10,
  // 4) gives 4.
  const most = Math.min(end - now, Math.floor(tradeHelper.getSerData().money / price));
  if (most <= 0) return TooltipText.i18nShow(now >= end ? 'port_holdFull' : 'port_noMoney');
  ask({
    ...warehouse(),
    title: tradeHelper.goods(good).name,
    way: 1,
    most,
    first: most,
    priceOf: (amount) => ({ picture: tradeHelper.pictureOf(good), words: tradeHelper.money(price * amount) }),
    button: 'port_buy',
    onDeal: (amount, close) =>
      tradeHelper.buy(good, amount, () => {
        close();
        done();
      }),
  });
}

export function askToSell({ good, num, cost, value }: HeldGood, done: () => void): void {
  ask({
    ...warehouse(),
    title: tradeHelper.goods(good).name,
    way: -1,
    most: num,
    first: num,
    // value / num is the price of one here, so 3 worth 600 make 400 for 2. The colour goes by the
    // gain on the whole lot and stays the same for any amount.
    priceOf: (amount) => ({
      picture: tradeHelper.pictureOf(good),
      words: tradeHelper.money((value / num) * amount),
      color: gainColor(value - cost),
    }),
    button: 'port_sell',
    onDeal: (amount, close) =>
      tradeHelper.sell(good, amount, (getItemList) => {
        close();
        done();
        getItems.show({ getItemList });
      }),
  });
}
