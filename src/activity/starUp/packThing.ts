/*
 * Draws one entry of a star's pack as an icon with a count. The state that the caller sets on the
 * entry decides whether the row is faded and whether the check mark shows; a tap opens the item's
 * info whatever the state.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

export interface PackThing extends ItemEntry {
  state: 'ahead' | 'onSale' | 'bought';
}

/** Something in a star's pack, and how many; a tap tells what it is. */
export class packThing extends DataThor<PackThing> {
  protected override show({ id, num, state }: PackThing): void {
    // Both other states fade the row, so a bought pack is as dim as one still ahead, and the check
    // mark tells them apart.
    this.node.opacity = state === 'onSale' ? 255 : 130;
    this.$ui._gou.active = state === 'bought';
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
    text('_labNum', { left: 62, width: 46, size: 21, bold: true }),
    picture('_gou', 'ui/check', { right: 2, width: 24, height: 22 }),
  ],
  { with: has(Button) },
);
