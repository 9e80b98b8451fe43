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
  const cellOf = (index: number) => {
    const cell = list.dequeueCell() ?? list.newCell();
    cell?.getComponentsInChildren<RankPlace>('RankPlace')[0].put(entries[index], result, kind);
    return cell;
  };
  list.setScrollview(() => entries.length, null, cellOf, undefined);
}
