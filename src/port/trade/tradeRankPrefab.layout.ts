/*
 * Lays out the leaderboard popup: a scrolling list, the player's own line fixed below it, and a
 * claim button that stays hidden until tradeRankPrefab finds a reward.
 */
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { placed, screen } from '../../foundation/layout/pieces';
import { ownRank } from '../../rank/rows/ownRank';
import { pveFortItemRank } from '../../rank/rows/pveFortItemRank';
import { rankRow } from '../../rank/rows/rankRow.layout';
import { tradeRankPrefab } from './tradeRankPrefab';

/**
 * Shared by the list's cells and the own line, so that their columns stay aligned when the width
 * or number of rewards changes.
 */
const row = { width: 720, rewards: 2 };

export default screen(tradeRankPrefab, [
  popup('3_pvpPointsRace6', { width: 768, height: 620 }, [
    heading('3_rankPrefab4', { right: 12, top: -4, width: 130, align: 'right' }),
    list('_ranks', {
      left: 0,
      right: 0,
      top: 22,
      bottom: 86,
      cell: rankRow(pveFortItemRank, row),
      empty: 'port_nobody',
      emptyIcon: 'ui/icon/rank',
    }),
    placed('_own', rankRow(ownRank, { ...row, own: true }), { left: 0, right: 0, bottom: 0 }),
    amberButton('_btnSeason', 'port_lastSeason', { bottom: 84, width: 300, height: 54, active: false }),
  ]),
]);
