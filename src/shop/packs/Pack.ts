import { sumBy } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import type { ReminderLink } from '../../data/reminders/ReminderProxy';
import type { Node } from '../../engine/node/Node';
import type { Crate } from './packCrate';

/** Something on sale by the crate. */
export interface Pack extends Crate {
  id: number;
  /** Language key. */
  name: string;
  /** In cents; 0 = free. */
  price: number;
  /** Purchases left. */
  left: number;
  isNew?: boolean;
  /** Only its button buys it; a tap on a thing in it tells about that. */
  isDeal?: boolean;
  /** Its own red dot. */
  dot?: ReminderLink;
  /** Buys it, or asks first. */
  take(): void;
}

const widths = [206, 246, 280, 300];
const gap = 8;

/** Each crate has as much room as it needs; a wider shelf gives all of them more by the same share. */
export function showPacks(shelf: Node, packs: Pack[]): void {
  const list = shelf.$ScrollViewE;
  const needed = sumBy(packs, ({ step }) => widths[step]);
  const share = () => Math.min(1.5, (shelf.width - gap * (packs.length - 1)) / needed);
  list.initScrollview(packs, 'rechargeGiftItem', (index) => Math.floor(widths[packs[index].step] * share()));
}

/** Diamonds for each unit of money, without what else is in it. */
export function diamondsForOne({ contents, price }: Pick<Pack, 'contents' | 'price'>): number {
  const diamonds = contents.find(({ id }) => id === Currency.diamond)?.num ?? 0;
  return Math.floor((diamonds * 100) / price);
}
