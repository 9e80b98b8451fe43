/*
 * Shows one item of a price with its icon, the count in the bag and the count needed. The bag is
 * read only when the data is set, so whoever fills the item must set it again when the bag
 * changes, as the training popup does in updateUI.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { placed, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../net/protocol';

/** One item of a price: what there is of it, and what is needed. */
export class pilotStrongUpCostItem extends DataThor<ItemEntry> {
  protected override show(cost: ItemEntry): void {
    const { _icon, _owned, _needed } = this.$ui;
    const { id, num } = cost;
    _icon.$itemIconPrefab.setData({ id, isClickShowInfo: true });
    _owned.$Label.string = CoinTool.overLength(AppMain.Invoke.Bag.getPropertyCount(id));
    // Set both ways, so that a red count turns back once there is enough.
    _owned.$Label.color = AppMain.Invoke.Bag.covers(cost) ? color.text : color.red;
    _needed.$Label.string = `/ ${CoinTool.overLength(num)}`;
  }
}

export default widget(pilotStrongUpCostItem, 152, 62, [
  placed('_icon', itemIcon, { left: 0, width: 62, height: 62 }),
  text('_owned', { size: 20, bold: true, left: 70, top: 7, width: 80 }),
  text('_needed', { size: 18, weight: 600, left: 70, bottom: 7, width: 80, color: color.dim }),
]);
