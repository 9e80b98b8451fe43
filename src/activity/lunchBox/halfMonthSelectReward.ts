import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemChoices } from '../../home/items/itemIconSelect';
import type { ItemEntry } from '../../net/protocol';

interface Choice {
  items: ItemEntry[];
  choose(index: number): void;
}

/** One of several rewards. */
export class halfMonthSelectReward extends DataThor<Choice> {
  static override readonly className: string = 'halfMonthSelectReward';

  private selected = 0;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ items }: Choice): void {
    const cells: ItemChoices = items.map((itemInfo, index) => ({ itemInfo, isSelect: index === this.selected }));
    cells.cb = (index) => {
      this.selected = index;
      this.updateUI();
    };
    this.$ui._items.$ScrollViewE.initScrollview(cells, 'itemIconSelect');
    this.$ui._labName.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(items[this.selected].id));
  }

  _onBtnOkTouchEnd(): void {
    this.data?.choose(this.selected);
    this.close();
  }
}
