/*
 * Shows a board it is given as data in a popup, with the same three slots as the hall, and leads
 * from there to the tournament.
 */
import { amberButton, popup } from '../../../foundation/layout/controls';
import { screen } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { RankListResult } from '../../../rank/records';
import { openElite } from '../openElite';
import { showTopThree, topThree } from './topThree';

/** Who has won the last tournament. */
export class pvpEliteRank123 extends DataThor<RankListResult> {
  protected override show(board: RankListResult): void {
    showTopThree(this.$ui, board);
  }

  _onBtnGoTouchEnd(): void {
    openElite();
    this.close();
  }
}

/**
 * The three slots need 3 * 244 = 732 by 466, which leaves room below them for the button.
 */
export default screen(pvpEliteRank123, [
  popup('5_pvpElite7', { width: 800, height: 640 }, [
    topThree({ top: 0 }),
    amberButton('_btnGo', '4_guild109', { bottom: 0, width: 240, height: 58 }),
  ]),
]);
