import type { Player } from '../players/Player';

const beginnings: ((player: Player) => void)[] = [];

/**
 * What a feature does when a player's game day begins. Counts lapse by themselves (`tallies.ts`); here begins anew what
 * the client reads from the record without a date.
 */
export const atNewDay = (begin: (player: Player) => void): void => void beginnings.push(begin);

/** The first moment of a game day at which the player is here begins it. */
export function beginDay(player: Player): void {
  const { user, own, calendar, now } = player;
  own.lastDay = calendar.startOf('day', now);
  user.loginDayCount = (user.loginDayCount ?? 0) + 1;
  user.payEveryDayAmount = 0;
  for (const begin of beginnings) begin(player);
}

export function isNewDay({ own, calendar, now }: Pick<Player, 'own' | 'calendar' | 'now'>): boolean {
  return own.lastDay !== calendar.startOf('day', now);
}
