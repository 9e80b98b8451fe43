/*
 * Tells the player in four rows how the tournament went: rank, matches, wins and coins. The
 * figures come in as an EliteResult, and show writes them as text into the labels that the layout
 * below creates through line, so the names in both places belong together.
 */
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { EliteResult } from '../../net/protocol';

/** How the last tournament went for the player. */
export class pvpEliteEnd extends DataThor<EliteResult> {
  protected override show({ rank, matchCount, winCount, coin }: EliteResult): void {
    const { $ui } = this;
    const { nickname = '' } = AppMain.Invoke.userData.getUserInfo();
    // The nickname is escaped before it goes into the translated sentence, and a missing one
    // counts as empty.
    $ui._labWell.$i18nLabel.init('5_pvpEliteTip9', [escapeText(nickname)]);
    $ui._labRank.$Label.string = String(rank);
    $ui._labMatches.$Label.string = String(matchCount);
    $ui._labWins.$Label.string = String(winCount);
    $ui._labCoins.$Label.string = String(coin);
  }
}

/**
 * The index sets the height at which a row starts: index 3 gives 58 + 3 * 56 = 226.
 */
const line = (key: string, name: string, index: number): Piece =>
  framed(`line${index}`, 'ui/row', { left: 0, right: 0, top: 58 + index * 56, height: 50 }, [
    text('caption', { key, left: 20, width: 260, size: 19, color: color.dim }),
    text(name, { right: 20, width: 160, size: 24, bold: true, align: 'right' }),
  ]);

/**
 * A fifth row would start at 282, so the popup would have to grow by 56 for the note to keep its
 * distance.
 */
export default screen(pvpEliteEnd, [
  popup('5_pvpEliteTip3', { width: 560, height: 430 }, [
    text('_labWell', { left: 0, right: 0, top: 4, size: 22, bold: true, align: 'center', color: color.amber }),
    line('5_pvpEliteTip4', '_labRank', 0),
    line('5_pvpEliteTip5', '_labMatches', 1),
    line('5_pvpEliteTip6', '_labWins', 2),
    line('5_pvpEliteTip7', '_labCoins', 3),
    text('note', { key: '5_pvpEliteTip8', left: 0, right: 0, bottom: 10, size: 17, align: 'center', color: color.dim }),
  ]),
]);
