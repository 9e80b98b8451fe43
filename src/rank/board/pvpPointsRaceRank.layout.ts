/*
 * Lays out the arena board in the shared frame, with pvpPointsRaceRank123 plates whose names must
 * equal those in the plates field of the board class.
 */
import { pvpPointsRaceRankItem } from '../rows/pvpPointsRaceRankItem';
import { rankRow } from '../rows/rankRow.layout';
import { pvpPointsRaceRank } from './pvpPointsRaceRank';
import { pvpPointsRaceRank123 } from './pvpPointsRaceRank123';
import { rankBoard } from './rankBoard.layout';

export default rankBoard(pvpPointsRaceRank, {
  plate: pvpPointsRaceRank123,
  plates: ['_pvpPointsRaceRank123_1', '_pvpPointsRaceRank123_2', '_pvpPointsRaceRank123_3'],
  cell: rankRow(pvpPointsRaceRankItem),
});
