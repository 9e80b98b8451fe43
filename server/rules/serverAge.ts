import type { Surroundings } from '../Hand';

export interface When extends Pick<Surroundings, 'calendar'> {
  now: number;
  game: Pick<Surroundings, 'servers'>;
}

/** From this age on a server plays with the others. */
export const daysUntilCross = 30;

/** Full game days since a server opened. */
export function ageOf(gameId: number, time: number, { game, calendar }: Pick<When, 'game' | 'calendar'>): number {
  const server = game.servers.find((one) => one.gameId === gameId);
  return server ? Math.floor(calendar.daysBetween(server.openServerTime, time)) : 0;
}

export const isCross = (when: When, gameId: number): boolean => ageOf(gameId, when.now, when) >= daysUntilCross;
