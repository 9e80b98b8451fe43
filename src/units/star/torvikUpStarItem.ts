/*
 * Draws one row of the star-up list and marks the part it plays in the current choice: main unit,
 * possible material, already chosen, or locked. The page sets choice and onTap before it calls
 * setData(), because show() reads the choice while drawing. Each show() sets all the marks anew,
 * so a cell can be given another row without traces of the last one.
 */
import { tween } from '../../engine/time/Tween';
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { isHeld } from '../material';
import { isUnit, type MaterialRow, type StarChoice } from './StarChoice';

/** A unit, or its stand-in, in the list of the star-up page. */
export class torvikUpStarItem extends DataThor<MaterialRow> {
  /**
   * The page's own object, not a copy, so drawing the same row again picks up what has been chosen
   * since.
   */
  choice: StarChoice | null = null;
  onTap: (row: MaterialRow) => void = () => {};

  override start(): void {
    const { _img_smallGuide_arrow } = this.$ui;
    tween(_img_smallGuide_arrow).to(1, { opacity: 0 }, 'sineOut').to(1, { opacity: 255 }, 'sineOut').forever().start();
    super.start();
  }

  protected override show(row: MaterialRow): void {
    const { choice } = this;
    const { _icon, _img_mask, _img_lock, _img_select, _img_mask_txt, _img_smallGuide_arrow, _ReminderBadge } = this.$ui;
    const unit = isUnit(row) ? row : null;
    _icon.$itemIconPrefab.setItemId(row.id, unit?.idAlias);
    const isMain = unit !== null && unit.idAlias === choice?.main?.idAlias;
    // Without a main unit no row counts as material, so the arrows and the lock on held units stay
    // away until one is picked.
    const isMaterial = Boolean(choice?.main) && !isMain && !row.nLock;
    const isTaken = !isMain && choice?.slotOf(row) != null;
    _img_mask.active = row.nLock === 1;
    // The lock has two meanings. With nLock it comes with the shade and the tap is ignored; on a
    // held unit that could be material the tap still goes through, and the page answers it with an
    // offer of release.
    _img_lock.active = row.nLock === 1 || (isMaterial && unit !== null && isHeld(unit));
    _img_select.active = isMain;
    _img_mask_txt.active = isTaken;
    _img_smallGuide_arrow.active = isMaterial && !isTaken;
    _ReminderBadge.active = Boolean(unit?.canRise);
  }

  _onTouchEnd(): void {
    if (this.data && !this.data.nLock) this.onTap(this.data);
  }
}

export default widget(torvikUpStarItem, 108, 108, [
  framed('_img_select', 'ui/cellOn', { width: 108, height: 108, active: false }),
  placed('_icon', itemIcon),
  fill('_img_mask', color.shade, { width: 100, height: 100, opacity: 170, active: false }),
  picture('_img_lock', 'ui/lock', { left: 10, width: 24, height: 24, active: false }),
  picture('_img_mask_txt', 'ui/chosen', { width: 100, height: 100, active: false }, [
    fill('ground', color.ink, { left: 2, right: 2, bottom: 18, height: 24, opacity: 200 }, [
      text('word', {
        key: '6_torvik_10032',
        size: 16,
        weight: 600,
        left: 2,
        right: 2,
        align: 'center',
        color: color.cyan,
      }),
    ]),
  ]),
  picture('_img_smallGuide_arrow', 'ui/arrow', { width: 44, height: 35, color: color.ink, angle: 180 }, [
    picture('face', 'ui/arrow', { width: 32, height: 25, color: color.cyan }),
  ]),
  picture('_ReminderBadge', 'ui/dot', { right: 2, top: 0, width: 16, height: 16, active: false }),
]);
