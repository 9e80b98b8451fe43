import type { Player } from '../players/Player';
import { beginDispatchDay } from './dispatch';
import { beginTradeDay } from './trade';

/** The first request of a game day begins it: what is counted by the day starts anew. */
export function beginDay(player: Player): void {
  const { user, own, calendar, now } = player;
  own.lastDay = calendar.startOf('day', now);
  user.loginDayCount = (user.loginDayCount ?? 0) + 1;
  user.payEveryDayAmount = 0;
  beginDispatchDay(player);
  beginTradeDay(player);
  own.levelResets = 0;
}

export function isNewDay({ own, calendar, now }: Pick<Player, 'own' | 'calendar' | 'now'>): boolean {
  return own.lastDay !== calendar.startOf('day', now);
}
