import { type Calendar, day } from '../../src/foundation/tools/Calendar';

const daysOpen = 2;
const corridors = 4;

/** The type of the fortress's corridor that is open then: each has its two days, one after the other. */
export function openCorridor(calendar: Calendar, time: number): number {
  const round = calendar.startOf(daysOpen * corridors, time);
  return 1 + Math.floor(calendar.daysBetween(round, time) / daysOpen);
}

/** When a corridor opens next; for the open one, when it did. */
export function openingOf(calendar: Calendar, time: number, corridor: number): number {
  const inRound = (start: number) => start + (corridor - 1) * daysOpen * day;
  const round = daysOpen * corridors;
  const isOver = corridor < openCorridor(calendar, time);
  return inRound(isOver ? calendar.endOf(round, time) : calendar.startOf(round, time));
}
