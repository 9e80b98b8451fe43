/*
 * Shows one reward as an item icon with its count, and lets the icon itself open the item's
 * details.
 */
import { placed, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../../net/protocol';

export class syncLinkRewardItem extends DataThor<ItemEntry> {
  protected override show({ id, num }: ItemEntry): void {
    this.$ui._icon.$itemIconPrefab.setData({ id, num, isClickShowInfo: true });
  }
}

export default widget(syncLinkRewardItem, 100, 100, [placed('_icon', itemIcon)]);
