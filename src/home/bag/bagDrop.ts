/*
 * Shows one possible drop as an icon with its count, its chance and a mark when selected. A tap
 * only announces the item's id as an event; the mark changes when new data arrives.
 */
import { percent } from '../../data/bag/dropGoods';
import { Button } from '../../engine/ui/Button';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { has, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { chosenMark } from '../items/chosenMark';
import type { DropEntry } from '../items/info/drops';
import itemIcon from '../items/itemIconPrefab';

/** One thing that a box or a chooser can give. */
export class bagDrop extends DataThor<DropEntry> {
  /**
   * `declare` narrows the type without creating a field, which could otherwise overwrite what the
   * base class has set.
   */
  declare data: DropEntry | null;

  protected override show({ id, count, chance, isSelect }: DropEntry): void {
    this.$ui._icon.$itemIconPrefab.setData({ id, num: count });
    // A certain drop needs no label: a chance of 0.25 is shown, a chance of 1 is hidden.
    this.$ui._chance.active = chance < 1;
    this.$ui._chance.$Label.string = percent(chance);
    this.$ui._chosen.active = isSelect;
  }

  _onTouchEnd(): void {
    if (this.data) Event.emit(EventKeyEnum.itemUse_showItemInfo, this.data.id);
  }
}

export default widget(
  bagDrop,
  100,
  100,
  [
    placed('_icon', itemIcon),
    text('_chance', { right: 6, top: 4, width: 66, size: 18, weight: 600, outline: 3, color: color.cyan }),
    chosenMark,
  ],
  { with: has(Button) },
);
