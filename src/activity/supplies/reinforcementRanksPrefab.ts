/*
 * Asks the server for the ranking by supplies and shows it with what each place brings. The reply
 * passes through showRanks(), where rewardsOf() adds the rewards from the config table, first for
 * the listed places and then for the player's own row. The request goes out once, in start();
 * nothing here asks again while the panel is open.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { list } from '../../foundation/layout/controls';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry } from '../../net/protocol';
import { RankListType } from '../../rank/RankListType';
import { ownRow, type RankListResult } from '../../rank/records';
import { listRanks } from '../../rank/rows/listRanks';
import { ownRank } from '../../rank/rows/ownRank';
import { pveFortItemRank } from '../../rank/rows/pveFortItemRank';
import { rankRow } from '../../rank/rows/RankRow';

/** Who has gathered the most points, and what the places bring. */
export class reinforcementRanksPrefab extends Thor {
  override start(): void {
    lookUp('game.rankHandler.getRankList', { type: RankListType.supplies }, (board) => this.showRanks(board));
  }

  /**
   * The reply may come when the panel is already gone, and the body works on its nodes, hence the
   * check around it.
   */
  @isComponentValid
  private showRanks(board: RankListResult): void {
    // Copies each entry, so that the reply itself stays unchanged; the rewards come last and win
    // over a field of the same name.
    const ranked = board.rankList.map((entry) => ({ ...entry, rewards: rewardsOf(entry.rank) }));
    listRanks(this.$ui._ranks.$ScrollViewE, ranked, RankListType.supplies);
    const own = ownRow(board);
    this.$ui._own.$ownRank.setData({ ...own, rewards: rewardsOf(own.rank) }, RankListType.supplies);
  }
}

/**
 * Finds the first band whose limits enclose the rank, both limits included: a band from 4 to 10
 * takes in 4 and 10 but not 11. A rank of 0 or less matches no band, and neither does one beyond
 * the table; both give an empty list.
 */
function rewardsOf(rank: number): ItemEntry[] {
  const band = rowsOf(AppMain.Invoke.Config, 'reinforcementRank').find(
    (row) => rank > 0 && row.min_rank <= rank && rank <= row.max_rank,
  );
  return band?.reward ?? [];
}

const width = 760;

export default screen(reinforcementRanksPrefab, [
  text('title', {
    key: '7_activity51',
    left: 28,
    top: 16,
    width: 560,
    size: 40,
    bold: true,
    outline: 2,
  }),
  text('rewards', {
    key: '3_rankPrefab4',
    top: 62,
    width: width - 20,
    size: 17,
    weight: 600,
    align: 'right',
    outline: 2,
  }),
  list('_ranks', {
    top: 88,
    bottom: 100,
    width,
    gap: 8,
    cell: rankRow(pveFortItemRank, { width, rewards: 1 }),
    empty: '4_activity8',
    emptyIcon: 'ui/icon/rank',
  }),
  placed('_own', rankRow(ownRank, { width, own: true, rewards: 1 }), { bottom: 20, width, height: 68 }),
]);
