import type { RankEntry, RankListResult } from '../records';
import type { RankKind } from '../worth';
import { RankRow } from './RankRow';

/** A row of a leaderboard. */
export class pveFortItemRank extends RankRow {
  /** The place that the row began with stands in for one that nobody tells. */
  private firstRank = 0;

  /** Without a result nobody can be liked here. */
  setData(entry: RankEntry, result: RankListResult | null, kind: RankKind): void {
    this.put(entry, result, kind);
  }

  protected override showRank(rank: number): void {
    this.firstRank ||= rank;
    super.showRank(rank || this.firstRank);
  }
}
