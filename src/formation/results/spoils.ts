import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { autoResolve } from '../../pve/everyday/autoResolve';

export const expIn = (rewards: ItemEntry[]) => rewards.find(({ id }) => Number(id) === Currency.playerExp);
export const withoutExp = (rewards: ItemEntry[]) => rewards.filter(({ id }) => Number(id) !== Currency.playerExp);

let lastSale: Promise<unknown> = Promise.resolve();

/**
 * Sells the first reward at once when the player has asked for it on the screen of the everyday battles. Answers with what
 * is there to show: when the sale fails, everything that was won. One sale waits for the other, since two that are alike
 * count as one tap in haste.
 */
export function sellFirst(rewards: ItemEntry[]): ItemEntry[] | Promise<ItemEntry[]> {
  const { Bag } = AppMain.Invoke;
  const [first, ...kept] = rewards;
  if (!autoResolve.isOn() || !first || !Bag.GetitemMoneyById(first.id)?.length) return rewards;
  const sell = () =>
    new Promise<ItemEntry[]>((resolve) => {
      const sold = (got: { rewards: ItemEntry[] }) => resolve([...got.rewards.slice(0, 1), ...kept]);
      requestOnce('game.bagHandler.ceil', { ceilList: [first] }, sold, () => resolve(rewards));
    });
  const sale = lastSale.then(sell);
  lastSale = sale;
  return sale;
}
