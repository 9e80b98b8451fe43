/*
 * Binds a leaderboard row to the arena's like events, so its likes are announced under other names
 * than those of the default boards.
 */
import type { RankListType } from '../RankListType';
import type { RankEntry, RankListResult } from '../records';
import { arenaEvents } from './RankPlace';
import { RankRow } from './RankRow';

/** A row of the arena's leaderboards. */
export class pvpPointsRaceRankItem extends RankRow {
  protected override readonly events = arenaEvents;

  /**
   * Takes type before result, whereas put() wants them the other way round.
   */
  setData(entry: RankEntry, type: RankListType, result: RankListResult): void {
    this.put(entry, result, type);
  }
}
