import type { ItemEntry } from '../../net/protocol';

/** Year, month (1 to 12) and what follows, on the server's clock. */
type ServerDate = number[];

export const isFebruary = ([, month]: ServerDate): boolean => month === 2;

/** Sorts by time. */
export const monthOf = ([year, month]: ServerDate): string => `${year}-${String(month).padStart(2, '0')}`;

export const signRewardOf = (
  { signup1, signup2 }: { signup1: ItemEntry[]; signup2: ItemEntry[] },
  date: ServerDate,
): ItemEntry[] => (isFebruary(date) ? signup2 : signup1);
