/*
 * Shows a prize the player may choose, with its stock and how many the player owns, and passes a
 * touch on the button to `choose`. What can be done follows from `leftNum` and `select`.
 */
import { AppMain } from '../../foundation/AppMain';
import { dressFrame } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BigRewardOption } from './activityTurnCardHelper';

export interface PrizeOption extends BigRewardOption {
  choose(): void;
}

/** One of the prizes among which the player chooses now. */
export class atcRightItemPrefab extends DataThor<PrizeOption> {
  static override readonly className: string = 'atcRightItemPrefab';

  protected override show({ item, num, leftNum, select }: PrizeOption): void {
    const { Bag } = AppMain.Invoke;
    const { $ui } = this;
    // A prize that ran out is dimmed and shows neither button nor mark, even if it is the selected
    // one.
    const isThere = leftNum > 0;
    dressFrame($ui._ground, select && isThere ? 'ui/panelOn' : 'ui/row');
    this.node.opacity = isThere ? 255 : 120;
    $ui._icon.$itemIconPrefab.setData({ ...item, isClickShowInfo: true, isAllowPreventSwallow: true });
    $ui._labName.$i18nLabel.init(Bag.GetNameById(item.id));
    $ui._labText.$i18nLabel.init(Bag.GetItemText(item.id));
    $ui._labStock.$i18nLabel.init('4_activity16', [`${leftNum}/${num}`]);
    $ui._labOwned.$i18nLabel.init('4_activity18', [CoinTool.carry(Bag.getPropertyCount(item.id))]);
    $ui._btnSelect.active = isThere && !select;
    $ui._selected.active = isThere && select;
  }

  /**
   * Does nothing as long as no prize was set.
   */
  _onBtnSelectTouchEnd(): void {
    this.data?.choose();
  }
}
