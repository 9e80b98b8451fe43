/*
 * Draws one cell of the material list and turns touches on it into events. The cell never changes
 * the choice itself: equip_strong and equip_reduce carry its entry to equipStrongPrefab, which
 * alters the Materials and fills the list again. Two kinds of entry share the cell: a piece of
 * equipment, shown without an amount, and a stack of items, of which a number can be chosen.
 */
import type { Node } from '../../engine/node/Node';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import itemIcon from '../../home/items/itemIconPrefab';
import type { MaterialEntry } from './Materials';
import { starOfEquip } from './strengthening';

/** A finger that has gone further didn't mean the cell. */
const mostDrift = 20;

/** Something to strengthen with: a tap adds it, holding tells about it, the minus takes it back. */
export class equip_item1 extends DataThor<MaterialEntry> {
  /**
   * Only narrows the type of the inherited field. Without declare, the subclass could define the
   * field anew and wipe what the base has put there.
   */
  declare data: MaterialEntry | null;

  protected override show(entry: MaterialEntry): void {
    const { $ui } = this;
    const { id, idAlias } = entry.info;
    const isEquip = entry.type === 'equip';
    const fixedStar = isEquip ? starOfEquip(AppMain.Invoke.Config, id) : 0;
    $ui._icon.$itemIconPrefab.setData({ id, idAlias: isEquip ? idAlias : '', fixedStar });
    $ui._itemSelect1.active = entry.isShow;
    $ui._lock.active = isEquip && Boolean(entry.info.lock);
    $ui._btn_jian.active = !isEquip && entry.num > 0;
    $ui._item_num.active = !isEquip;
    // Besides skipping the amount, this return narrows entry to an item, so that info.num can be
    // read below.
    if (entry.type === 'equip') return;
    const owned = CoinTool.overLength(entry.info.num);
    // With 3 chosen of 20 this reads 3/20, with none chosen just 20.
    $ui._item_num.$Label.string = entry.num ? `${entry.num}/${owned}` : owned;
  }

  _onBtn_equipTouchEnd(_: Node, { distance }: TouchEvent): void {
    // A drift of exactly 20 still counts as a tap.
    if (distance <= mostDrift) Event.emit(EventKeyEnum.equip_strong, this.data);
  }

  _onBtn_equipTouchLong(): void {
    if (!this.data) return;
    const { type, info } = this.data;
    // Items have only an id to tell about, while a piece passes on its whole record, so its own
    // level and attributes can be shown.
    if (type === 'item') return itemInfoPrefab.show({ id: info.id });
    openPopup('mainScene/prefabs/CardDetails/cardEquip/equip_details', { equipdata: info, type: 3 });
  }

  _onBtn_jianTouchEnd(): void {
    Event.emit(EventKeyEnum.equip_reduce, this.data);
  }
}

export default widget(equip_item1, 100, 100, [
  box('_btn_equip', { ...whole, with: has(Button) }, [
    placed('_icon', itemIcon),
    picture('_lock', 'ui/lock', { right: 8, top: 8, width: 22, height: 22 }),
  ]),
  box('_itemSelect1', { ...whole }, [
    framed('edge', 'ui/cellOn', { left: -2, right: -2, top: -2, bottom: -2, opacity: 150 }),
  ]),
  text('_item_num', {
    right: 8,
    bottom: 10,
    width: 84,
    size: 20,
    weight: 600,
    outline: 3,
  }),
  box('_btn_jian', { right: 0, top: 0, width: 46, height: 46, with: has(Button) }, [
    fill('ground', color.ink, { right: 6, top: 6, width: 32, height: 32, opacity: 230 }, [
      picture('icon', 'ui/icon/minus', { width: 24, height: 24 }),
    ]),
  ]),
]);
