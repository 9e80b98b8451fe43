import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { DataThor } from '../../../foundation/ui/DataThor';
import { type DropEntry, dropsOf } from './drops';
import type { ItemRef } from './itemInfoPrefab';

/** The popups about one item: its information on the left, on the right what it can give. A tap there tells about that. */
export abstract class ItemDialog<Item extends ItemRef = ItemRef> extends DataThor<Item> {
  protected drops: DropEntry[] = [];

  override setData(item: Item): void {
    this.drops = dropsOf(item.id);
    super.setData(item);
  }

  override start(): void {
    Event.on(EventKeyEnum.itemInfoOther_close, this.close, this);
    Event.on(EventKeyEnum.itemUse_showItemInfo, this.onDrop, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show(item: Item): void {
    const { _info, _drops } = this.$ui;
    const { chosen } = this;
    _info.$itemInfo.setData(chosen ? { id: chosen.id } : item);
    _drops?.$ScrollViewE.initScrollview(this.drops, 'bagDrop');
  }

  /** What the player looks at or takes. */
  protected get chosen(): DropEntry | undefined {
    return this.drops.find(({ isSelect }) => isSelect);
  }

  /** A second tap goes back to the item itself. */
  private onDrop(id: number): void {
    for (const drop of this.drops) drop.isSelect = drop.id === id && !drop.isSelect;
    this.updateUI();
  }
}
