/*
 * Serves one board at a time: the board works out its standings, and the handler cuts them to the
 * rows asked for and strips each brief to its public fields.
 */
import { pick } from 'es-toolkit';
import { Code, feature, refuse } from '../feature';
import { boards } from '../rules/boards';

const mostRows = 100;
/** What everybody may see of a player on a board. */
const shown = [
  ...(['userId', 'gameId', 'nickname', 'gender', 'flag', 'headFrame'] as const),
  ...(['bust', 'title', 'level', 'vip', 'combat'] as const),
];

export const ranks = feature({
  'game.rankHandler.getRankList': (player, { type, count = mostRows }) => {
    const board = boards.get(type);
    if (!board) throw refuse(Code.notActive);
    const standings = board.standings(player, player.user.gameId);
    // Looked up before the cut, so a player placed 250th still gets their own values back though
    // the list ends at 100.
    const own = standings.find(({ brief }) => brief.userId === player.user.userId);
    // A count of 500 gives 100 rows and one of -5 gives none; without the lower bound, slice would
    // read -5 as "all but the last five".
    const rankList = standings
      .slice(0, Math.min(mostRows, Math.max(0, count)))
      .map(({ brief, rank, integral, integral2 }) => ({
        ...pick(brief, shown),
        ...{ rank, integral, integral2, click: 0 },
      }));
    return {
      rankList,
      ...{ integral1: own?.integral ?? 0, integral2: own?.integral2 ?? 0 },
      ...{ todayClickNum: 0, clickNumLimit: 0 },
    };
  },
});
