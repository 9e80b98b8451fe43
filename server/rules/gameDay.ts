import type { Player } from '../players/Player';

/** Also gets the start of the last game day on which the player was here. */
type Beginning = (player: Player, lastVisit: number) => void;

const beginnings: Beginning[] = [];

/**
 * What a feature does when a player's game day begins. Counts lapse by themselves (`tallies.ts`); here begins anew what
 * the client reads from the record without a date.
 */
export const atNewDay = (begin: Beginning): void => void beginnings.push(begin);

const corrections: ((player: Player) => void)[] = [];

/**
 * What a feature does when the server's clock was ahead and is right again: a time that was noted then would keep
 * everything waiting until it comes.
 */
export const whenSetBack = (correct: (player: Player) => void): void => void corrections.push(correct);

/** Of the game day that runs; Monday is 1. */
export const weekdayOf = ({ calendar, now }: Pick<Player, 'calendar' | 'now'>): number =>
  1 + Math.floor(calendar.daysBetween(calendar.startOf('week', now), now));

/** The first moment of a game day at which the player is here begins it. */
export function beginDay(player: Player): void {
  const { user, own, calendar, now } = player;
  const last = own.lastDay;
  own.lastDay = calendar.startOf('day', now);
  if (isSetBack(own, now)) {
    own.lastLogin = now;
    own.lastSeen = 0;
    for (const correct of corrections) correct(player);
  }
  if (own.lastDay <= last) return;
  user.payEveryDayAmount = 0;
  for (const begin of beginnings) begin(player, last || own.lastDay);
  // What has ended meanwhile doesn't count this visit.
  user.loginDayCount = (user.loginDayCount ?? 0) + 1;
}

export function isNewDay({ own, calendar, now }: Pick<Player, 'own' | 'calendar' | 'now'>): boolean {
  return own.lastDay !== calendar.startOf('day', now) || isSetBack(own, now);
}

const isSetBack = ({ lastDay, lastLogin }: Player['own'], now: number) => Math.max(lastDay, lastLogin) > now;
