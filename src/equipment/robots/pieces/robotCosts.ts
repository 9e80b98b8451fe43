import { omit } from 'es-toolkit';
import { Currency } from '../../../data/bag/itemKinds';
import { type CostEntry, markCosts } from '../../../home/prices/costs';
import type { ItemEntry } from '../../../net/protocol';

/** What a robot costs. Of gold, which is counted above, it shows only what is needed. */
export const robotCosts = (cost: ItemEntry[], times?: number): CostEntry[] =>
  markCosts(cost, times).map((entry) => (entry.id === Currency.gold ? omit(entry, ['num1', 'num2']) : entry));
