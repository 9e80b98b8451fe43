import type { RankEntry } from '../records';
import { RankPlace } from './RankPlace';

export const nameGap = 6;

/** Somebody's place as a row of a list. */
export abstract class RankRow extends RankPlace {
  static override readonly className: string = 'RankRow';

  protected override show(entry: RankEntry): void {
    super.show(entry);
    this.showRank(entry.rank);
    this.fitName();
    this.$ui._rewards?.$rewardRow.setData(entry.rewards ?? []);
  }

  protected showRank(rank: number): void {
    this.$ui._labRank.$i18nLabel.showPlain(String(rank));
  }

  /** Name and server share a line: a long name gives way. */
  private fitName(): void {
    const { _names, _labName, _labServer } = this.$ui;
    const room = _names.width - (_labServer.active ? _labServer.width + nameGap : 0);
    _labName.scale = Math.min(1, room / _labName.width);
    _names.$Layout.updateLayout();
  }
}
