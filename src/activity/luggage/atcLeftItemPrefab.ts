/*
 * Shows one level as a framed row with its number and its prizes as icons, in a frame of its own
 * for the level on which the player is. atcSelectPrefab makes the data by adding isCurrent to a
 * BigRewardLevel.
 */
import { dressFrame, framed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { BigRewardLevel } from './activityTurnCardHelper';
import prize from './atcLeftItemIconPrefab';

export interface PrizeLevel extends BigRewardLevel {
  isCurrent: boolean;
}

/** What a level offers as its grand prize. */
export class atcLeftItemPrefab extends DataThor<PrizeLevel> {
  protected override show({ id, rewards, isCurrent }: PrizeLevel): void {
    // A frame is named in both cases, so a row filled again with another level doesn't keep the
    // earlier one.
    dressFrame(this.$ui._ground, isCurrent ? 'ui/panelOn' : 'ui/row');
    this.$ui._labLevel.$i18nLabel.init('4_activity15', [id]);
    fillRows(this.$ui._prizes, prize, rewards);
  }
}

export default widget(atcLeftItemPrefab, 476, 153, [
  framed('_ground', 'ui/row', whole),
  text('_labLevel', { left: 16, top: 10, width: 340, size: 18, bold: true }),
  row('_prizes', { left: 8, right: 4, top: 38, height: 106, gap: 2 }),
]);
