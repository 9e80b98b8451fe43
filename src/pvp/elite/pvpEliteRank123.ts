/*
 * Shows the first three of the rank list handed over as data; the pieces and their filling both
 * come from topThree, so they stay in step.
 */
import { DataThor } from '../../foundation/ui/DataThor';
import type { RankListResult } from '../../rank/records';
import { openElite } from './openElite';
import { showTopThree } from './topThree';

/** Who has won the last tournament. */
export class pvpEliteRank123 extends DataThor<RankListResult> {
  static override readonly className: string = 'pvpEliteRank123';

  protected override show(board: RankListResult): void {
    showTopThree(this.$ui, board);
  }

  _onBtnGoTouchEnd(): void {
    openElite();
    this.close();
  }
}
