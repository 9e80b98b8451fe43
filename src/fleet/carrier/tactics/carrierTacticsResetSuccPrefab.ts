/*
 * Shows the items it is handed as icons in the row `_items` of a result band. It works nothing out
 * itself: whoever opens it passes the finished list, and the layout must keep the row's name for
 * `show` to find it.
 */
import { row, text } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { Achievement } from '../../../foundation/ui/Achievement';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../../net/protocol';

/** What came back with a reset. */
export class carrierTacticsResetSuccPrefab extends Achievement<ItemEntry[]> {
  protected override show(items: ItemEntry[]): void {
    fillRows(this.$ui._items, itemIcon, items);
  }
}

export default resultBand(carrierTacticsResetSuccPrefab, '1_tactics_10014', 260, [
  text('text', { key: '1_tactics_10015', size: 20, top: 42 }),
  row('_items', { left: 0, right: 0, top: 92, height: 100, gap: 14, justify: 'center' }),
]);
