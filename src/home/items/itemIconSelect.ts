/*
 * Shows one entry of a choose-one list: an item icon with a mark when it is the selected one. The
 * entry doesn't change the selection itself; a tap reports its index through the list's callback,
 * and the mark follows isSelect in the next data.
 */
import { Button } from '../../engine/ui/Button';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { chosenMark } from './chosenMark';
import type { ItemIconOptions } from './itemFace';
import itemIcon from './itemIconPrefab';

interface ItemChoice {
  itemInfo: ItemIconOptions;
  isSelect: boolean;
}

/** The entries of a choose-one list; `cb` hears which was tapped. */
export type ItemChoices = ItemChoice[] & { cb?: (index: number) => void };

export class itemIconSelect extends DataThor<ItemChoice> {
  private index = 0;
  private list: ItemChoices = [];

  override setData(data: ItemChoice, index = 0, list: ItemChoices = []): void {
    // Kept beside the data for the tap handler. Called with data alone, the entry gets an empty
    // list without cb, and a tap then does nothing.
    Object.assign(this, { index, list });
    super.setData(data);
  }

  protected show({ itemInfo, isSelect }: ItemChoice): void {
    this.$ui._icon.$itemIconPrefab.setData(itemInfo);
    this.$ui._chosen.active = isSelect;
  }

  _onTouchEnd(): void {
    this.list.cb?.(this.index);
  }
}

export default widget(itemIconSelect, 100, 100, [placed('_icon', itemIcon), chosenMark], { with: has(Button) });
