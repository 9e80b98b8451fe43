/*
 * Draws one price item as its icon with "owned/needed" beside it, and opens the item's details on
 * a touch.
 */
import { AppMain } from '../../../foundation/AppMain';
import { CoinTool } from '../../../foundation/tools/CoinTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../../home/items/itemInfoPrefab';
import type { ItemEntry } from '../../../net/protocol';

/** One item of the next link level's price: how many there are, and how many it takes. */
export class syncLinkCost extends DataThor<ItemEntry> {
  static override readonly className: string = 'syncLinkCost';

  /**
   * The count is red while the player has too few. Owning exactly the price is enough: 50 of 50 is
   * white, 49 of 50 red. The comparison takes the raw count, not the text that overLength makes of
   * it for display.
   */
  protected override show({ id, num }: ItemEntry): void {
    const { _icon, _txtCount } = this.$ui;
    const { Bag, Loader } = AppMain.Invoke;
    const owned = Bag.getPropertyCount(id);
    Loader.loadSpriteFrame(Bag.smallPicture(id), _icon.$Sprite);
    _txtCount.$Label.string = `${CoinTool.overLength(owned)}/${num}`;
    _txtCount.$Label.color = owned >= Number(num) ? '#ffffff' : '#ff3131';
  }

  /**
   * Does nothing as long as no item has been set.
   */
  _onTouchEnd(): void {
    if (this.data) itemInfoPrefab.show({ id: this.data.id, idAlias: '' });
  }
}
