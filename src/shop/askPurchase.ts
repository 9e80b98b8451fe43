import { openPopup } from '../foundation/loader/openPopup';
import type { ItemEntry } from '../net/protocol';

export const buyPath = 'public/prefabs/buyPrefab';
/** The same popup, for the first shop. */
export const sysShopPath = 'public/prefabs/buySysShop';

/** Something to be bought for items, a few at a time. */
export interface Purchase {
  /** What one of them gives; the first is the one on show. */
  goods: ItemEntry[];
  /** For one; without it the thing is free. */
  price?: ItemEntry;
  /** How many may still be bought; none without a limit. */
  left?: number;
  /** What is said of the limit: a language key and its parameters. */
  limit?: readonly [key: string, params: (string | number)[]];
  /** Sends the order; `done` is called when the goods have come. */
  buy(num: number, done: () => void): void;
}

/** Asks how many the player wants, shows what they cost together, buys them and shows what came. */
export const askPurchase = (purchase: Purchase, path = buyPath): void => openPopup(path, purchase);
