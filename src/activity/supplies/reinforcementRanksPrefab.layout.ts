/*
 * Lays out the ranking: a title, the list of places and, fixed below it, the player's own row.
 * Both kinds of row come from rankRow with the same width.
 */
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { ownRank } from '../../rank/rows/ownRank';
import { pveFortItemRank } from '../../rank/rows/pveFortItemRank';
import { rankRow } from '../../rank/rows/rankRow.layout';
import { reinforcementRanksPrefab } from './reinforcementRanksPrefab';

const width = 760;

/**
 * The own row reaches from 20 to 88 above the bottom and the list ends at 100, which leaves 12
 * between them.
 */
export default screen(reinforcementRanksPrefab, [
  text('title', {
    ...{ key: '7_activity51', left: 28, top: 16, width: 560, size: 40, bold: true },
    outline: { color: color.ink, width: 2 },
  }),
  list('_ranks', {
    ...{ top: 88, bottom: 100, width, gap: 8 },
    ...{ cell: rankRow(pveFortItemRank, { width, rewards: 1 }), empty: '4_activity8', emptyIcon: 'ui/icon/rank' },
  }),
  placed('_own', rankRow(ownRank, { width, own: true, rewards: 1 }), { bottom: 20, width, height: 68 }),
]);
