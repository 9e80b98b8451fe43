import { range } from 'es-toolkit';
import type { Calendar } from '../../foundation/tools/Calendar';
import type { UserInfo } from '../../net/protocol';

/** By tier: which of its rewards were claimed, and since when the days of the second one count. */
export type FirstTopUps = Record<number, { time?: number; exchargeArr?: number[] } | undefined>;

interface Payer {
  user: UserInfo;
  calendar: Calendar;
  now: number;
}

/** The places of a tier's rewards that can be claimed now: one a day, where the tier counts days. */
export function rewardsDue(
  { id, pay, drop }: { id: number; pay: number; drop: unknown[] },
  { user, calendar, now }: Payer,
): number[] {
  const { time, exchargeArr = [] } = user.fristRechargeData?.[id] ?? {};
  if ((user.payTotalAmount ?? 0) < pay) return [];
  const isByDay = drop.length > 1;
  if (isByDay && !time) return [];
  const open = isByDay ? Math.min(dayOf(time!, calendar, now), drop.length) : drop.length;
  return range(open).filter((index) => !exchargeArr.includes(index));
}

/** The day on which it began is the first. */
export const dayOf = (time: number, calendar: Calendar, now: number): number =>
  Math.floor(calendar.daysBetween(time, now)) + 1;
