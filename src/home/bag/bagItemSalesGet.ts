/*
 * Shows one entry of a sale, chosen or yielded, by handing its id and number to the icon placed in
 * the cell. An idAlias on the entry isn't passed on.
 */
import { placed, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';
import itemIcon, { itemIconPrefab } from '../items/itemIconPrefab';

/** One thing that the sale yields. */
export class bagItemSalesGet extends Thor {
  setData({ id, num }: ItemEntry): void {
    this.node.getComponentsInChildren(itemIconPrefab)[0].setData({ id, num });
  }
}

export default widget(bagItemSalesGet, 82, 82, [placed('_icon', itemIcon, { width: 82, height: 82 })]);
