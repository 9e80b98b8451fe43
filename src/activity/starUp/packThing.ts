import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

/** Something in a star's pack, and how many; a tap tells what it is. */
export class packThing extends DataThor<ItemEntry> {
  protected override show({ id, num }: ItemEntry): void {
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(id), this.$ui._icon.$Sprite);
    this.$ui._labNum.$Label.string = CoinTool.overLength(num);
  }

  _onTouchEnd(): void {
    itemInfoPrefab.show({ id: this.content.id });
  }
}

export default widget(
  packThing,
  136,
  38,
  [
    picture('_icon', '', { left: 18, width: 38, height: 38 }),
    text('_labNum', { left: 66, width: 66, size: 21, bold: true }),
  ],
  { with: has(Button) },
);
