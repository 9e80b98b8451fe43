/*
 * Fills a popup with the outcome of a tournament: the champion, then the player's rank, matches,
 * wins and coins. DataThor hands the EliteResult to show, which writes into labels found by name
 * in $ui. Those names are given in the layout below, where line builds one framed row per figure,
 * so a label renamed in one place must be renamed in the other.
 */
import { AppMain } from '../../../foundation/AppMain';
import { escapeText } from '../../../foundation/i18n/escapeText';
import { popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, type Piece, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { EliteResult } from '../../../net/protocol';

/** How the last tournament went for the player. */
export class pvpEliteEnd extends DataThor<EliteResult> {
  protected override show({ rank, matchCount, winCount, won, champion = '' }: EliteResult): void {
    const { $ui } = this;
    const { nickname = '' } = AppMain.Invoke.userData.getUserInfo();
    // Also who only had coins on somebody wants to know.
    $ui._labWell.$i18nLabel.init(rank ? '5_pvpEliteTip9' : '5_pvpEliteTip10', [escapeText(nickname)]);
    $ui._labChampion.$i18nLabel.showPlain(champion);
    // A rank of 0 or none counts as unranked and shows the text 5_pvpElite21 where the number
    // would stand.
    if (rank) $ui._labRank.$i18nLabel.showPlain(rank);
    else $ui._labRank.$i18nLabel.init('5_pvpElite21');
    $ui._labMatches.$Label.string = matchCount;
    $ui._labWins.$Label.string = winCount;
    $ui._labCoins.$Label.string = won;
  }
}

/**
 * Rows are 50 high and start 56 apart: index 0 at 58, index 4 at 58 + 4 * 56 = 282.
 */
const line = (key: string, name: string, index: number): Piece =>
  framed(`line${index}`, 'ui/row', { left: 0, right: 0, top: 58 + index * 56, height: 50 }, [
    text('caption', { key, left: 20, width: 210, size: 19, color: color.dim }),
    text(name, { right: 20, width: 260, size: 24, bold: true, align: 'right' }),
  ]);

export default screen(pvpEliteEnd, [
  popup('5_pvpEliteTip3', { width: 560, height: 486 }, [
    text('_labWell', { left: 0, right: 0, top: 4, size: 22, bold: true, align: 'center', color: color.amber }),
    line('arena_champion', '_labChampion', 0),
    line('5_pvpEliteTip4', '_labRank', 1),
    line('5_pvpEliteTip5', '_labMatches', 2),
    line('5_pvpEliteTip6', '_labWins', 3),
    line('5_pvpEliteTip7', '_labCoins', 4),
    text('note', { key: '5_pvpEliteTip8', left: 0, right: 0, bottom: 10, size: 17, align: 'center', color: color.dim }),
  ]),
]);
