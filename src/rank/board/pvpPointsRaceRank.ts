/*
 * Divides the arena's ranking by the rank number itself rather than by position, and leaves
 * fetching and drawing to RankBoard; the default export builds the screen with the plate names
 * that the class lists.
 */
import { sortBy } from 'es-toolkit';
import type { RankEntry } from '../records';
import { pvpPointsRaceRankItem } from '../rows/pvpPointsRaceRankItem';
import { arenaEvents } from '../rows/RankPlace';
import { rankRow } from '../rows/RankRow';
import { pvpPointsRaceRank123 } from './pvpPointsRaceRank123';
import { RankBoard, rankBoard } from './RankBoard';

/** The leaderboard of the arena: both points races and the elite tournament. */
export class pvpPointsRaceRank extends RankBoard {
  protected readonly events = arenaEvents;
  protected readonly plates = [
    '_pvpPointsRaceRank123_1',
    '_pvpPointsRaceRank123_2',
    '_pvpPointsRaceRank123_3',
  ] as const;

  /**
   * Ranks 4, 3 and 1 give rank 1, undefined and rank 3 for the podium, and 4 for the list. The gap
   * has to stay in the array, for take matches plates by index: without it rank 3 would stand on
   * the second place.
   */
  protected override split(rankList: RankEntry[]): [(RankEntry | undefined)[], RankEntry[]] {
    const top = [1, 2, 3].map((place) => rankList.find(({ rank }) => rank === place));
    const others = rankList.filter(({ rank }) => rank > 3);
    return [top, sortBy(others, ['rank'])];
  }
}

export default rankBoard(pvpPointsRaceRank, {
  plate: pvpPointsRaceRank123,
  plates: ['_pvpPointsRaceRank123_1', '_pvpPointsRaceRank123_2', '_pvpPointsRaceRank123_3'],
  cell: rankRow(pvpPointsRaceRankItem),
});

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pvpPointsRaceRank: pvpPointsRaceRank;
  }
}
