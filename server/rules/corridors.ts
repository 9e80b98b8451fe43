import type { Calendar } from '../../src/foundation/tools/Calendar';

const daysOpen = 2;
const corridors = 4;

/** The type of the fortress's corridor that is open then: each has its two days, one after the other. */
export function openCorridor(calendar: Calendar, time: number): number {
  const round = calendar.startOf(daysOpen * corridors, time);
  return 1 + Math.floor(calendar.daysBetween(round, time) / daysOpen);
}
