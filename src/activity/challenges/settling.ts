import { minute } from '../../foundation/tools/Calendar';

/** How long before its end a challenge takes no more fights, because the places are counted. */
export const settling = 30 * minute;

export const isSettling = (end: number, now: number): boolean => now > end - settling;
