import type { RankListType } from '../RankListType';
import type { RankEntry, RankListResult } from '../records';
import { arenaEvents } from '../rows/RankPlace';
import { RankPlate } from './RankPlate';

/** One of the best three of the arena, or a place that is still open. */
export class pvpPointsRaceRank123 extends RankPlate {
  protected override readonly events = arenaEvents;

  setData(entry: RankEntry | undefined, type: RankListType, result: RankListResult): void {
    this.put(entry, result, type);
  }
}
