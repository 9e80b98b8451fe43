import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

/** One item of a price: what there is of it, and what is needed. */
export class pilotStrongUpCostItem extends DataThor<ItemEntry> {
  static override readonly className: string = 'pilotStrongUpCostItem';

  protected override show(cost: ItemEntry): void {
    const { _icon, _owned, _needed } = this.$ui;
    const { id, num } = cost;
    _icon.$itemIconPrefab.setData({ id, isClickShowInfo: true });
    _owned.$Label.string = CoinTool.overLength(AppMain.Invoke.Bag.getPropertyCount(id));
    _owned.$Label.color = AppMain.Invoke.Bag.covers(cost) ? color.text : color.red;
    _needed.$Label.string = `/ ${CoinTool.overLength(num)}`;
  }
}
