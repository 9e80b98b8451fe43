import { day } from '../../foundation/tools/Calendar';

/** The card's day: periods of 24 hours since the purchase that have begun, from 1 on. */
export const supplyDay = (startTime: number, now: number): number => Math.max(1, Math.ceil((now - startTime) / day));
