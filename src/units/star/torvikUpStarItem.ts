import { DataThor } from '../../foundation/ui/DataThor';
import { isHeld } from '../material';
import { isUnit, type MaterialRow, type StarChoice } from './StarChoice';

/** A unit, or its stand-in, in the list of the star-up page. */
export class torvikUpStarItem extends DataThor<MaterialRow> {
  static override readonly className: string = 'torvikUpStarItem';

  choice: StarChoice | null = null;
  onTap: (row: MaterialRow) => void = () => {};

  protected override show(row: MaterialRow): void {
    const { choice } = this;
    const { _icon, _img_mask, _img_lock, _img_select, _img_mask_txt, _ReminderBadge } = this.$ui;
    const unit = isUnit(row) ? row : null;
    _icon.$itemIconPrefab.setItemId(row.id, unit?.idAlias);
    const isMain = unit !== null && unit.idAlias === choice?.main?.idAlias;
    _img_mask.active = row.nLock === 1;
    _img_lock.active = Boolean(choice?.main) && !isMain && !row.nLock && unit !== null && isHeld(unit);
    _img_select.active = isMain;
    _img_mask_txt.active = !isMain && choice?.slotOf(row) != null;
    _ReminderBadge.active = Boolean(unit?.canRise);
  }

  _onTouchEnd(): void {
    if (this.data && !this.data.nLock) this.onTap(this.data);
  }
}
