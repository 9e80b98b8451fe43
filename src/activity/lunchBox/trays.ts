import { type Calendar, day } from '../../foundation/tools/Calendar';
import type { ActivityData } from '../../net/protocol';
import type { Claims } from '../Claims';

/** What the server keeps of a player's lunch box. */
export interface LunchBox extends Claims {
  /** When it was bought. */
  time?: number;
}

export type Tray = NonNullable<ActivityData['days']>[number];

/**
 * How many trays of a box may be opened by now: one at once, another with each game day. On the event's last day all do,
 * so that every choice is the player's.
 */
export function traysOpen({ time }: LunchBox, calendar: Calendar, now: number, end: number): number {
  if (time === undefined) return 0;
  return now >= end - day ? Number.POSITIVE_INFINITY : Math.floor(calendar.daysBetween(time, now)) + 1;
}
