import { pick } from 'es-toolkit';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { type Board, standings, tradeBoard } from '../rules/ranks';
import { seasonOf } from '../rules/trade';

const mostRows = 100;
/** What everybody may see of a player on a board. */
const shown = [
  ...(['userId', 'nickname', 'gender', 'flag', 'headFrame'] as const),
  ...(['bust', 'title', 'level', 'vip', 'combat'] as const),
];

/** The leaderboards by the number under which clients ask for them. */
const boards: Record<number, (player: Player) => Board> = {
  23: (player) => tradeBoard(seasonOf(player)),
};

export const ranks = feature({
  'game.rankHandler.getRankList': (player, { type, count = mostRows }) => {
    const board = boards[type]?.(player);
    if (!board) throw refuse(Code.notActive);
    const rankList = standings(player, board)
      .slice(0, Math.min(mostRows, Math.max(0, count)))
      .map((brief, index) => ({
        ...pick(brief, shown),
        ...{ rank: index + 1, integral: board(brief), click: 0 },
      }));
    const own = player.game.briefs.get(player.user.userId);
    return { rankList, integral1: own ? board(own) : 0, integral2: 0, todayClickNum: 0, clickNumLimit: 0 };
  },
});
