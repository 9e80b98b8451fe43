import { day } from '../../foundation/tools/Calendar';
import type { Claims } from '../Claims';

/** What the player has claimed besides the single goals: the boxes of whole days, and the last one. */
export interface SevenDaysState extends Claims {
  status?: boolean;
}

export const finalBox = 710_008;

/** What a claim is for. */
export const sevenDaysClaim = { goal: 1, day: 2, finalBox: 3 } as const;

/** From 1 on: whole days since the event began. */
export const eventDay = (start: number, now: number): number => Math.max(1, Math.ceil((now - start) / day));
