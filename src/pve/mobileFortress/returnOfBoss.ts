import { type Calendar, minute } from '../../foundation/tools/Calendar';

/** Before a game day ends the boss is driven off, and comes back with the next one. */
const away = 30 * minute;

export const returnOfBoss = (calendar: Calendar, time: number): number => calendar.endOf('day', time);

export const isDrivenOff = (calendar: Calendar, time: number): boolean => returnOfBoss(calendar, time) - time <= away;
