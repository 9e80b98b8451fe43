import type { Calendar } from '../../foundation/tools/Calendar';

/** The periods of a season, as the client and the server number them. */
export const WarStatus = { signUp: 11, garrison: 21, war: 31, results: 41 } as const;
export type WarPeriod = (typeof WarStatus)[keyof typeof WarStatus];

const evening = [20, 0] as const;

/** A season is a week: guilds sign up, take up their places, fight, and see what it has brought. */
export function seasonAt(calendar: Calendar, now: number) {
  const start = calendar.startOf('week', now);
  const periods = [
    { status: WarStatus.signUp, from: start },
    { status: WarStatus.garrison, from: calendar.next(start, evening, [3]) },
    { status: WarStatus.war, from: calendar.next(start, evening, [5]) },
    { status: WarStatus.results, from: calendar.next(start, evening, [7]) },
  ] as const;
  const end = calendar.endOf('week', now);
  return {
    start,
    end,
    status: periods.findLast(({ from }) => from <= now)!.status as WarPeriod,
    periods: periods.map((period, index) => ({ ...period, to: periods[index + 1]?.from ?? end })),
  };
}

/** When the next period begins. */
export const nextPeriod = (calendar: Calendar, now: number): number =>
  seasonAt(calendar, now).periods.find(({ to }) => to > now)!.to;

export const sortiesADay = 5;
export const sweepsADay = 3;
export const teamsOfPlayer = 3;
/** After so many losses a team has to be repaired. */
export const mostLosses = 3;
export const repairTime = 2 * 3_600_000;
export const mostCommanders = 2;
export const tiers = 5;
