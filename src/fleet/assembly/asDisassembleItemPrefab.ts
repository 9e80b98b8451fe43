/*
 * Draws one unit of the dismantling list and passes taps on to whoever set onTap. The cell decides
 * nothing: select belongs to the unit's entry, and a change becomes visible when show runs again.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, placed, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { DismantleUnit } from './DismantleChoice';
import { heldBy } from './heldUnits';

/** A unit that may be taken apart. */
export class asDisassembleItemPrefab extends DataThor<DismantleUnit> {
  /**
   * Does nothing until the owner of the list sets it.
   */
  onTap: (unit: DismantleUnit) => void = () => {};

  protected override show(unit: DismantleUnit): void {
    const { _icon, _img_mask, _img_lock, _img_select, _tick } = this.$ui;
    _icon.$itemIconPrefab.setItemId(unit.id, unit.idAlias);
    // The shade marks units in a team. The lock goes by heldBy, which gives 0 for a unit that is
    // free.
    _img_mask.active = unit.team !== null;
    _img_lock.active = heldBy(unit) > 0;
    // Frame and tick go together, both following the entry's select.
    _img_select.active = _tick.active = unit.select;
  }

  _onTouchEnd(): void {
    // A cell that has no unit yet ignores the tap.
    if (this.data) this.onTap(this.data);
  }
}

const size = { width: 100, height: 100 };

export default widget(
  asDisassembleItemPrefab,
  104,
  104,
  [
    framed('_img_select', 'ui/cellOn', { width: 108, height: 108, active: false }),
    placed('_icon', itemIcon),
    fill('_img_mask', color.shade, { ...size, opacity: 150, active: false }),
    picture('_img_lock', 'ui/lock', { right: 8, top: 39, width: 26, height: 26, active: false }),
    // Below the level, which tells what would be lost.
    fill('_tick', color.cyan, { right: 4, top: 36, width: 32, height: 32, active: false }, [
      picture('check', 'ui/check', { width: 22, height: 22, color: color.ink }),
    ]),
  ],
  { with: has(Button) },
);
