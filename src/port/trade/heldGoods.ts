import { maxBy, orderBy } from 'es-toolkit';
import type { TradeData } from './TradeRules';
import { tradeHelper } from './tradeHelper';

export interface HeldGood {
  good: number;
  num: number;
  /** What all of them have cost, and would bring here. */
  cost: number;
  value: number;
  gain: number;
}

export const gainColor = (gain: number) => (gain >= 0 ? '#7be89a' : '#ff7a6a');

/** What the warehouse holds, the most valuable first. */
export function heldGoods({ hold, market, city }: TradeData): HeldGood[] {
  const goods = Object.entries(hold ?? {}).map(([good, { num, cost }]) => {
    const value = market[city][good] * num;
    return { good: Number(good), num, cost, value, gain: value - cost };
  });
  return orderBy(goods, ['value'], ['desc']);
}

/** The city that pays most for a good today. */
function bestBuyer({ market }: TradeData, good: number): string {
  return maxBy(Object.keys(market), (city) => market[city][good])!;
}

/** What a merchant would do next, as a language key and its parameters. */
export function advice(state: TradeData): [key: string, params: (string | number)[]] {
  const { city, market } = state;
  const nameOf = (id: string) => `LAN.${tradeHelper.getTradeCityData(id).cityName}`;
  const goodOf = (id: number) => `LAN.${tradeHelper.goods(id).name}`;
  if (state.roll) return ['port_sailNow', [state.roll]];
  const [dearest] = heldGoods(state);
  if (dearest) {
    const buyer = bestBuyer(state, dearest.good);
    return buyer === city
      ? ['port_sellHere', [goodOf(dearest.good)]]
      : ['port_paysBest', [nameOf(buyer), goodOf(dearest.good)]];
  }
  const makes = tradeHelper.rules.city(city)?.makes ?? [];
  const margin = (good: number) => market[bestBuyer(state, good)][good] - market[city][good];
  const affordable = makes.filter((good) => market[city][good] * 5 <= state.money);
  const best = maxBy(affordable, margin);
  return best ? ['port_buyHere', [goodOf(best), nameOf(bestBuyer(state, best))]] : ['port_sailOn', []];
}
