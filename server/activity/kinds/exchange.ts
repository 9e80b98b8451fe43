/*
 * Trades costs for goods under a limit per order: state.exchangeMap carries the count from one
 * request to the next, and buyTokens takes over at the end.
 */
import type { Deed } from '../../../src/activity/deeds';
import type { ExchangeState } from '../../../src/activity/market/ExchangeOrder';
import { Code, refuse } from '../../codes';
import { give, take, times } from '../../rules/inventory';
import type { ActivityKind } from '../ActivityKind';
import { buyTokens } from './tokens';

/** Goods for what events bring, each as often as its order says. */
export const exchange: ActivityKind<ExchangeState, Deed<'exchangeActivity'>> = {
  act(player, { info, state }, { orderId, num }) {
    const order = info.dataList.exchange?.find(({ id }) => id === orderId);
    if (!order) throw refuse(Code.noSuchThing);
    // Includes this request: with a limit of 2 and 2 done, one more makes 3 and is refused before
    // anything is taken.
    const done = (state.exchangeMap?.[orderId] ?? 0) + num;
    if (done > order.maxExchange) throw refuse(Code.atItsLimit);
    take(player, times(order.costItem, num));
    state.exchangeMap = { ...state.exchangeMap, [orderId]: done };
    return { rewards: give(player, times(order.item, num)) };
  },
  end: buyTokens,
};
