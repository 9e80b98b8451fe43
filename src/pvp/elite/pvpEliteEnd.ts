import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { DataThor } from '../../foundation/ui/DataThor';
import type { EliteResult } from '../../net/protocol';

/** How the last tournament went for the player. */
export class pvpEliteEnd extends DataThor<EliteResult> {
  static override readonly className: string = 'pvpEliteEnd';

  protected override show({ rank, matchCount, winCount, coin }: EliteResult): void {
    const { $ui } = this;
    const { nickname = '' } = AppMain.Invoke.userData.getUserInfo();
    $ui._labWell.$i18nLabel.init('5_pvpEliteTip9', [escapeText(nickname)]);
    $ui._labRank.$Label.string = String(rank);
    $ui._labMatches.$Label.string = String(matchCount);
    $ui._labWins.$Label.string = String(winCount);
    $ui._labCoins.$Label.string = String(coin);
  }
}
