import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

/** One thing of a gift pack: a small icon, and beneath it how many. */
export class giftReward extends DataThor<ItemEntry> {
  static override readonly className: string = 'giftReward';

  protected override show({ id, num }: ItemEntry): void {
    this.$ui._icon.$itemIconPrefab.setData({ id });
    this.$ui._labNum.$Label.string = CoinTool.overLength(num);
  }
}
