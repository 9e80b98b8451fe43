import { ownLooks, type RankEntry } from '../records';
import type { RankKind } from '../worth';
import { RankRow } from './RankRow';

/** The player's own row, with a place only if that is on the board. */
export class ownRank extends RankRow {
  setData(entry: RankEntry, kind: RankKind): void {
    this.put({ ...entry, ...ownLooks(), bRobot: true }, null, kind);
  }

  protected override showRank(rank: number): void {
    const { $Label, $i18nLabel } = this.$ui._labRank;
    $Label.fontSize = rank ? 28 : 16;
    if (rank) super.showRank(rank);
    else $i18nLabel.init('4_wish112');
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    ownRank: ownRank;
  }
}
