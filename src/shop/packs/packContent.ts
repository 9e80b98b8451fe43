import { AppMain } from '../../foundation/AppMain';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

/** One line of what is in a pack. */
export class packContent extends DataThor<ItemEntry> {
  static override readonly className: string = 'packContent';

  protected override show({ id, num }: ItemEntry): void {
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(id), this.$ui._icon.$Sprite);
    this.$ui._labNum.$Label.string = CoinTool.overLength(num);
    this.$ui._labName.$i18nLabel.init(Bag.GetNameById(id));
  }
}
