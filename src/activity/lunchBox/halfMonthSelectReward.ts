/*
 * Lets the player pick one reward out of several and reports its place in the list. A touch on a
 * cell moves the selection and redraws the popup; nothing leaves it before the OK button, which
 * calls choose and closes.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIconSelect, { type ItemChoices } from '../../home/items/itemIconSelect';
import type { ItemEntry } from '../../net/protocol';

interface Choice {
  items: ItemEntry[];
  choose(index: number): void;
}

/** One of several rewards. */
export class halfMonthSelectReward extends DataThor<Choice> {
  /**
   * Kept here and not in the data, so it outlasts a redraw. It starts at the first reward, so OK
   * has a valid index without any touch, provided items isn't empty.
   */
  private selected = 0;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ items }: Choice): void {
    const cells: ItemChoices = items.map((itemInfo, index) => ({ itemInfo, isSelect: index === this.selected }));
    // The callback is a property on the array itself, so it has to be set before the array goes to
    // the scroll view.
    cells.cb = (index) => {
      this.selected = index;
      this.updateUI();
    };
    this.$ui._items.$ScrollViewE.initScrollview(cells, 'itemIconSelect');
    this.$ui._labName.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(items[this.selected].id));
  }

  _onBtnOkTouchEnd(): void {
    // Passes the index from 0, not an item id: the second reward is reported as 1.
    this.data?.choose(this.selected);
    this.close();
  }
}

const foot = { bottom: 0, width: 200, height: 54 };

export default screen(halfMonthSelectReward, [
  popup('5_halfMonth1', { width: 560, height: 340 }, [
    list('_items', { left: 46, right: 46, top: 10, height: 118, columns: 3, gap: 24, cell: itemIconSelect }),
    text('_labName', { left: 0, right: 0, top: 146, size: 20, weight: 600, align: 'center' }),
    button('_btnCancel', '3_common1', { left: 20, ...foot }),
    amberButton('_btnOk', '3_common2', { right: 20, ...foot }),
  ]),
]);
