/*
 * A popup that shows the materials earned by new stars, with a sound on opening and one button to
 * close it. The list of rewards is handed in as data; claiming them is not done here.
 */
import { addedUp } from '../../../data/bag/addedUp';
import { AppMain } from '../../../foundation/AppMain';
import { amberButton, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { row, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import type { ItemEntry } from '../../../net/protocol';
import syncLinkRewardItem from './syncLinkRewardItem';

/** What new stars have brought to the link since the player last looked. */
export class syncLinkReward extends DataThor<ItemEntry[]> {
  /**
   * The base class has a start of its own, which this override would replace without the call to
   * super.
   */
  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('receiveAward');
    super.start();
  }

  /**
   * The entries pass through addedUp first, so the row holds one cell for each entry of its result
   * and not of the raw list.
   */
  protected override show(rewards: ItemEntry[]): void {
    fillRows(this.$ui._items, syncLinkRewardItem, addedUp(rewards));
  }

  _onBtnOkTouchEnd(): void {
    this.close();
  }
}

export default screen(syncLinkReward, [
  popup('3_syncLinkReward1', { width: 560, height: 330 }, [
    text('total', { key: '3_syncLinkReward2', size: 19, color: color.dim, top: 0, width: 500 }),
    row('_items', { left: 0, right: 0, top: 40, height: 104, gap: 14, justify: 'center' }),
    amberButton('_btnOk', '3_common2', { bottom: 0, width: 220 }),
  ]),
]);
