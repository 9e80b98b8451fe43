import type { Player } from '../players/Player';

/** The first request of a game day begins it: what is counted by the day starts anew. */
export function beginDay({ user, own, calendar, now }: Player): void {
  own.lastDay = calendar.startOf('day', now);
  user.loginDayCount = (user.loginDayCount ?? 0) + 1;
  user.payEveryDayAmount = 0;
}

export function isNewDay({ own, calendar, now }: Pick<Player, 'own' | 'calendar' | 'now'>): boolean {
  return own.lastDay !== calendar.startOf('day', now);
}
