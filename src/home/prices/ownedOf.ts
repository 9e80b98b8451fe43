import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';
import { itemInfoPrefab } from '../items/info/itemInfoPrefab';

/**
 * What something costs beside what there is of it; red when there isn't enough. A tap tells where more comes from. It looks
 * unlike `costCount` on purpose.
 */
export class ownedOf extends DataThor<ItemEntry> {
  protected override show({ id, num }: ItemEntry): void {
    const { Bag, Loader } = AppMain.Invoke;
    const owned = Bag.getPropertyCount(id);
    Loader.loadSpriteFrame(Bag.smallPicture(id), this.$ui._icon.$Sprite);
    this.$ui._amount.$Label.string = `${CoinTool.overLength(owned)}/${CoinTool.overLength(num)}`;
    this.$ui._amount.$Label.color = owned < num ? '#FF3131' : color.text;
  }

  _onTouchEnd(): void {
    if (this.data) itemInfoPrefab.show({ id: this.data.id });
  }
}

export default widget(ownedOf, 150, 34, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 8, width: 26, height: 26 }),
  text('_amount', { size: 18, weight: 600, left: 38, right: 10, align: 'right' }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    ownedOf: ownedOf;
  }
}
