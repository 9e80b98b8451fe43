import { AppMain } from '../../foundation/AppMain';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

/** A material that comes back. */
export class asRePreviewItemPrefab extends DataThor<ItemEntry> {
  static override readonly className: string = 'asRePreviewItemPrefab';

  protected override show({ id, num }: ItemEntry): void {
    const { Config, Loader } = AppMain.Invoke;
    const img = Config.getRowAttr('item', 'id', id, 'img');
    Loader.loadSpriteFrame(`$bundleRes/public/itemIcon/${img}`, this.$ui._icon.$Sprite);
    this.$ui._count.$Label.string = ` +${CoinTool.carry(num)}   `;
  }

  _onTouchEnd(): void {
    itemInfoPrefab.show({ id: this.data!.id, idAlias: '' });
  }
}
