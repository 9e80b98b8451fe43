import { addedUp } from '../../../data/addedUp';
import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import type { ItemEntry } from '../../../net/protocol';
import syncLinkRewardItem from './syncLinkRewardItem.layout';

/** What new stars have brought to the link since the player last looked. */
export class syncLinkReward extends DataThor<ItemEntry[]> {
  static override readonly className: string = 'syncLinkReward';

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('receiveAward');
    super.start();
  }

  protected override show(rewards: ItemEntry[]): void {
    fillRows(this.$ui._items, syncLinkRewardItem, addedUp(rewards));
  }

  _onBtnOkTouchEnd(): void {
    this.close();
  }
}
