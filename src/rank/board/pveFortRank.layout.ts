/*
 * Lays out pveFortRank in the shared frame, with RankPlate plates under the names by which the
 * class finds them.
 */
import { pveFortItemRank } from '../rows/pveFortItemRank';
import { rankRow } from '../rows/rankRow.layout';
import { pveFortRank } from './pveFortRank';
import { RankPlate } from './RankPlate';
import { rankBoard } from './rankBoard.layout';

export default rankBoard(pveFortRank, {
  plate: RankPlate,
  plates: ['_first', '_second', '_three'],
  cell: rankRow(pveFortItemRank),
});
