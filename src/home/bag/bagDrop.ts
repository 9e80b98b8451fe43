import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { DropEntry } from '../items/drops';

/** One thing that a box or a chooser can give. */
export class bagDrop extends Thor {
  static override readonly className: string = 'bagDrop';

  data: DropEntry | null = null;

  private is_start = false;

  setData(data: DropEntry): void {
    this.data = data;
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.is_start || !this.data) return;
    const { id, count, isSelect } = this.data;
    this.$ui._icon.$itemIconPrefab.setData({ id, num: count });
    this.$ui._chosen.active = isSelect;
  }

  _onTouchEnd(): void {
    if (this.data) Event.emit(EventKeyEnum.itemUse_showItemInfo, this.data.id);
  }
}
