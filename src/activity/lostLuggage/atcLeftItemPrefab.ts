/*
 * Fills a level's row in the prize popup with its title and prize icons, and marks the row of the
 * level being played.
 */
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { BigRewardLevel } from './activityTurnCardHelper';
import prize from './atcLeftItemIconPrefab.layout';

export interface PrizeLevel extends BigRewardLevel {
  isCurrent: boolean;
}

/** What a level offers as its grand prize. */
export class atcLeftItemPrefab extends DataThor<PrizeLevel> {
  static override readonly className: string = 'atcLeftItemPrefab';

  protected override show({ id, rewards, isCurrent }: PrizeLevel): void {
    // Both grounds are set outright, so a row drawn again for another level loses its mark.
    dressFrame(this.$ui._ground, isCurrent ? 'ui/panelOn' : 'ui/row');
    this.$ui._labLevel.$i18nLabel.init('4_activity15', [id]);
    fillRows(this.$ui._prizes, prize, rewards);
  }
}
