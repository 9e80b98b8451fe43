import { AppMain } from '../../foundation/AppMain';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

/** Something in a star's pack, and how many; a tap tells what it is. */
export class packThing extends DataThor<ItemEntry> {
  static override readonly className: string = 'packThing';

  protected override show({ id, num }: ItemEntry): void {
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(id), this.$ui._icon.$Sprite);
    this.$ui._labNum.$Label.string = CoinTool.overLength(num);
  }

  _onTouchEnd(): void {
    itemInfoPrefab.show({ id: this.data!.id, idAlias: '' });
  }
}
