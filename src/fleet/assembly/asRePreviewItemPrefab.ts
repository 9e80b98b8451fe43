/*
 * Draws one returned material as a picture with a count, and opens the item's details on a tap. It
 * is the cell of the materials list in asInitPreviewPrefab.
 */
import { AppMain } from '../../foundation/AppMain';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

/** A material that comes back. */
export class asRePreviewItemPrefab extends DataThor<ItemEntry> {
  /**
   * Uses only the id and the number of the entry; the picture is looked up through the bag by id.
   */
  protected override show({ id, num }: ItemEntry): void {
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.picture(id), this.$ui._icon.$Sprite);
    this.$ui._count.$Label.string = ` +${CoinTool.carry(num)}   `;
  }

  _onTouchEnd(): void {
    // Only the id is passed on, so the details are asked for without the returned amount.
    itemInfoPrefab.show({ id: this.content.id });
  }
}

export default widget(asRePreviewItemPrefab, 240, 48, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 4, width: 62, height: 62 }),
  text('_count', { size: 21, weight: 600, right: 14, width: 150, align: 'right' }),
]);
