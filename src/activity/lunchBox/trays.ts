import type { Calendar } from '../../foundation/tools/Calendar';
import type { ActivityData } from '../../net/protocol';
import type { Claims } from '../Claims';

/** What the server keeps of a player's lunch box. */
export interface LunchBox extends Claims {
  /** When it was bought. */
  time?: number;
}

export type Tray = NonNullable<ActivityData['days']>[number];

/** How many trays of a box may be opened by now: one at once, another with each game day. */
export const traysOpen = ({ time }: LunchBox, calendar: Calendar, now: number): number =>
  time === undefined ? 0 : Math.floor(calendar.daysBetween(calendar.startOf('day', time), now)) + 1;
