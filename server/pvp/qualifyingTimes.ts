import { type Calendar, day, hour } from '../../src/foundation/tools/Calendar';

/** A week of qualifying: the places stand from Monday on, fights are from Friday to Sunday evening. */
export function qualifyingTimes(calendar: Calendar, now: number) {
  const matchTime0 = calendar.startOf('week', now);
  return {
    matchTime0,
    challengeTime0: matchTime0 + 4 * day,
    challengeTime1: matchTime0 + 6 * day + 18 * hour,
    lastMatchTime0: calendar.endOf('week', now),
  };
}
