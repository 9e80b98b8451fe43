/*
 * Describes the purchase of pass levels as an order for the buying popup. At level 12 of 30 it
 * offers at most 18; three levels at 50 each cost 150.
 */
import { checkCosts } from '../../home/prices/costs';
import type { Pass } from './Pass';
import type { Order } from './warOrderBuyPrefab';

/** Levels of a pass, up to its last one. */
export function levelOrder({ ladder, levelPrice, buyLevels }: Pass): Order {
  const end = ladder.steps.at(-1)!.level;
  const priceOf = (amount: number) => ({ id: levelPrice!.id, num: levelPrice!.num * amount });
  return {
    title: '4_WARORDER30',
    caption: '4_WARORDER35',
    now: ladder.level,
    end,
    way: 1,
    amountCaption: '4_WARORDER36',
    most: end - ladder.level,
    priceOf,
    button: '4_WARORDER38',
    // The costs are checked first; if they fail, neither `buyLevels` nor `done` is called.
    onDeal: (amount, done) => {
      if (checkCosts([priceOf(amount)])) buyLevels(amount, done);
    },
  };
}
