import { Achievement } from '../../../foundation/ui/Achievement';
import { fillRows } from '../../../foundation/widgets/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import type { ItemEntry } from '../../../net/protocol';

/** What came back with a reset. */
export class carrierTacticsResetSuccPrefab extends Achievement<ItemEntry[]> {
  static override readonly className: string = 'carrierTacticsResetSuccPrefab';

  protected override show(items: ItemEntry[]): void {
    fillRows(this.$ui._items, itemIcon, items);
  }
}
