import { Button } from '../../engine/ui/Button';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { chosenMark } from '../items/chosenMark';
import type { DropEntry } from '../items/info/drops';
import itemIcon from '../items/itemIconPrefab';

/** One thing that a box or a chooser can give. */
export class bagDrop extends DataThor<DropEntry> {
  declare data: DropEntry | null;

  protected override show({ id, count, isSelect }: DropEntry): void {
    this.$ui._icon.$itemIconPrefab.setData({ id, num: count });
    this.$ui._chosen.active = isSelect;
  }

  _onTouchEnd(): void {
    if (this.data) Event.emit(EventKeyEnum.itemUse_showItemInfo, this.data.id);
  }
}

export default widget(bagDrop, 100, 100, [placed('_icon', itemIcon), chosenMark], { with: has(Button) });
