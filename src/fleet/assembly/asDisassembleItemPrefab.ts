import { DataThor } from '../../foundation/ui/DataThor';
import { type DismantleUnit, heldBy } from './DismantleChoice';

/** A unit that may be taken apart. */
export class asDisassembleItemPrefab extends DataThor<DismantleUnit> {
  static override readonly className: string = 'asDisassembleItemPrefab';

  onTap: (unit: DismantleUnit) => void = () => {};

  protected override show(unit: DismantleUnit): void {
    const { _icon, _img_mask, _img_lock, _img_select, _tick } = this.$ui;
    _icon.$itemIconPrefab.setItemId(unit.id, unit.idAlias);
    _img_mask.active = unit.team !== null;
    _img_lock.active = heldBy(unit) > 0;
    _img_select.active = _tick.active = unit.select;
  }

  _onTouchEnd(): void {
    if (this.data) this.onTap(this.data);
  }
}
