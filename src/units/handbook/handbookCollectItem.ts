/*
 * Draws one training item as a tile and lets the player choose it. The parent gives each tile the
 * same array and an index of its own. A touch marks the tile's entry in that shared array, clears
 * the others and sends an event, on which the parent hands the entries out again. The amounts used
 * come from the handbook data, the limits from the tables.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { fill, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import itemIcon from '../../home/items/itemIconPrefab';

export interface TrainingEntry {
  itemId: number;
  /** How many are owned. */
  num: number;
  /**
   * Counts as chosen only together with a num above 0.
   */
  sel: boolean;
}

/** A training item: how many there are, and how many of them still help this type of unit. */
export class handbookCollectItem extends Thor {
  private entries: TrainingEntry[] = [];
  private index = 0;
  private heroId = 0;

  /**
   * The array is kept, not copied, because _onTouchEnd writes the choice into it for all tiles.
   */
  setData(entries: TrainingEntry[], index: number, heroId: number): void {
    Object.assign(this, { entries, index, heroId });
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const entry = this.entries[this.index];
    const { Config, handbookData } = AppMain.Invoke;
    const info = handbookData.getHandBookInfo();
    // Without heroCountMap the handbook's list has not arrived, and before start there is nothing
    // to draw on; start calls this again.
    if (!entry || !info.heroCountMap || !this.started) return;
    const { _icon, _txt_count, _img_Mask, _item_sel_small } = this.$ui;
    const { itemId, num, sel } = entry;
    _icon.$itemIconPrefab.setData({ id: itemId, num });
    const limit = Config.getRowAttr('heroDataItem', 'item_id', itemId, 'add_limit') ?? 0;
    const used = info.data?.data?.[this.heroId]?.userProMap?.[itemId] ?? 0;
    _txt_count.active = limit > 0;
    // With 60 used and a limit of 50 it reads 50/50.
    _txt_count.$Label.string = `${Math.min(used, limit)}/${limit}`;
    _txt_count.$Label.color = limit && used >= limit ? '#B9DF1B' : '#FFFFFF';
    _img_Mask.active = !num;
    _item_sel_small.active = sel && num > 0;
  }

  override start(): void {
    this.updateUI();
  }

  _onTouchEnd(): void {
    const entry = this.entries[this.index];
    if (!entry) return;
    // An item the player has none of can't be chosen; a touch explains it instead.
    if (!entry.num) return this.showInfo();
    for (const one of this.entries) one.sel = one === entry;
    Event.emit(EventKeyEnum.HANDBOOKPREFABITEMSSELECT, 'updateHandBookCollectItemSel', this.index);
  }

  _onTouchLong(): void {
    this.showInfo();
  }

  private showInfo(): void {
    itemInfoPrefab.show({ id: this.entries[this.index].itemId });
  }
}

export default widget(handbookCollectItem, 96, 122, [
  placed('_icon', itemIcon, { top: 4, width: 92, height: 92 }),
  fill('_img_Mask', color.shade, { top: 4, width: 92, height: 92, opacity: 150 }),
  picture('_item_sel_small', 'ui/chosen', { top: 2, width: 96, height: 96, active: false }),
  text('_txt_count', { size: 17, weight: 600, bottom: 0, width: 96 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    handbookCollectItem: handbookCollectItem;
  }
}
