import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { type DropEntry, dropsOf } from './drops';
import type { ItemRef } from './itemInfoPrefab';

/** The popups about one item: its information on the left, on the right what it can give. A tap there tells about that. */
export abstract class ItemDialog<Item extends ItemRef = ItemRef> extends Thor {
  static override readonly className: string = 'ItemDialog';

  protected data: Item | null = null;
  protected drops: DropEntry[] = [];
  protected is_start = false;

  setData(item: Item): void {
    this.data = item;
    this.drops = dropsOf(item.id);
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    Event.on(EventKeyEnum.itemInfoOther_close, this.close, this);
    Event.on(EventKeyEnum.itemUse_showItemInfo, this.onDrop, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.is_start || !this.data) return;
    const { _info, _drops } = this.$ui;
    const chosen = this.chosen;
    _info.$itemInfo.setData(chosen ? { id: chosen.id, idAlias: '' } : this.data);
    _drops?.$ScrollViewE.initScrollview(this.drops, 'bagDrop');
  }

  _onBtnCloseTouchEnd(): void {
    this.close();
  }

  _onMaskTouchEnd(): void {
    this.close();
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
