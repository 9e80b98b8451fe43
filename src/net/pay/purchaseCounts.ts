/*
 * Reads and writes purchase counts in the player's `payData`, keyed by payment type. Type 101
 * keeps a number for each row id; the periodic types keep a list with one id per purchase and a
 * single time for the whole list.
 */
import type { Calendar, Period } from '../../foundation/tools/Calendar';
import type { UserInfo } from '../protocol';

/** Whose purchases, and when. */
interface Buyer {
  user: UserInfo;
  calendar: Calendar;
  now: number;
}

/** What the counts need of a row of the table "pay". */
interface PayType {
  id: number;
  type: number;
}

type PeriodType = 102 | 103 | 104;

const ONCE_PER_ACCOUNT = 101;
const periods: Record<PeriodType, Period> = { 102: 'day', 103: 'week', 104: 'month' };
const isPeriodType = (type: number): type is PeriodType => type in periods;

/** How often the row was bought in its current period. */
export function boughtCount({ user, calendar, now }: Buyer, { id, type }: PayType): number {
  if (type === ONCE_PER_ACCOUNT) return user.payData?.['101-0']?.[id] ?? 0;
  // This includes type 0, which stands for a payment without a row.
  if (!isPeriodType(type)) return 0;
  const { time = 0, exchangeArr = [] } = user.payData?.[`${type}-0`] ?? {};
  return time < calendar.startOf(periods[type], now) ? 0 : exchangeArr.filter((one) => one === id).length;
}

export function countPurchase({ user, calendar, now }: Buyer, { id, type }: PayType): void {
  user.payData ??= {};
  const { payData } = user;
  if (type === ONCE_PER_ACCOUNT) {
    const counts = payData['101-0'];
    payData['101-0'] = { ...counts, [id]: (counts?.[id] ?? 0) + 1 };
  } else if (isPeriodType(type)) {
    const { time, exchangeArr = [] } = payData[`${type}-0`] ?? {};
    const isOver = !!time && time < calendar.startOf(periods[type], now);
    // The new time covers the whole list, so ids of an ended period must go first or they would
    // count as current.
    payData[`${type}-0`] = { exchangeArr: [...(isOver ? [] : exchangeArr), id], time: now };
  }
}
