import { Currency } from '../data/bag/itemKinds';
import type { ItemEntry } from '../net/protocol';

/** For who beats a boss on a floor for the first time. */
export const firstClearReward = (floor: number): ItemEntry[] => [{ id: Currency.diamond, num: 5 * floor }];
