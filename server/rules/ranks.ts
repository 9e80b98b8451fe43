import { orderBy } from 'es-toolkit';
import type { Brief } from '../players/brief';
import type { Player } from '../players/Player';

/** What a leaderboard counts; who has none of it isn't on the board. */
export type Board = (brief: Brief) => number;

export const tradeBoard =
  (season: number): Board =>
  ({ trade }) =>
    trade[season] ?? 0;

/** The players of this player's server, the best first. */
export function standings({ game, user }: Player, board: Board): Brief[] {
  const ranked = [...game.briefs.values()].filter(
    (brief) => brief.gameId === user.gameId && brief.hasRole && board(brief) > 0,
  );
  return orderBy(ranked, [board, ({ userId }) => -userId], ['desc', 'desc']);
}

/** From 1; 0 for who isn't on the board. */
export const placeOf = (player: Player, board: Board): number =>
  standings(player, board).findIndex(({ userId }) => userId === player.user.userId) + 1;
