import type { ScrollViewE } from '../../foundation/widgets/lists/ScrollViewE';
import type { RankEntry, RankListResult } from '../records';
import type { RankKind } from '../worth';
import type { RankPlace } from './RankPlace';

/** Fills a list whose cells are rows of leaderboards. Without a result nobody can be liked there. */
export function listRanks(
  list: ScrollViewE,
  entries: RankEntry[],
  kind: RankKind,
  result: RankListResult | null = null,
): void {
  list.fill<RankEntry, RankPlace>(entries, 'RankPlace', (row, entry) => row.put(entry, result, kind));
}
