/*
 * Fills a prize icon with its item and stock, and darkens it when none is left.
 */
import { DataThor } from '../../foundation/ui/DataThor';
import type { BigRewardOption } from './activityTurnCardHelper';

/** A grand prize as an icon, with how many there are. */
export class atcLeftItemIconPrefab extends DataThor<BigRewardOption> {
  static override readonly className: string = 'atcLeftItemIconPrefab';

  protected override show({ item, num, leftNum }: BigRewardOption): void {
    const { _icon, _mask, _labStock } = this.$ui;
    _icon.$itemIconPrefab.setData({ ...item, isClickShowInfo: true, isAllowPreventSwallow: true });
    // With 0 of 3 left the icon is masked and the label reads `0/3`.
    _mask.active = leftNum <= 0;
    _labStock.$Label.string = `${leftNum}/${num}`;
  }
}
