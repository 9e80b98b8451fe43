/*
 * Lets the player choose the open field's target from a single list without camps, and lays out
 * the popup for it. A redraw refills the list and shows the chosen unit's details beside it.
 */
import { amberButton, button, list, panel, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text, whole } from '../../foundation/layout/pieces';
import itemInfo from '../../home/items/info/itemInfo';
import wishCandidate from '../wishlist/wishCandidate';
import { TargetPicker } from './TargetPicker';

/** What the open field may hide. */
export class wishSelItemPrefab extends TargetPicker {
  protected readonly type = 1;

  /**
   * Exactly one of the details and the hint is active, depending on whether a unit is chosen;
   * `setData` runs only with a real id.
   */
  protected redraw(): void {
    const { _scrollview, _info, _hint } = this.$ui;
    _scrollview.$ScrollViewE.initScrollview(this.candidates(), 'wishCandidate');
    const unit = this.chosenUnit;
    _info.active = Boolean(unit);
    _hint.active = !unit;
    if (unit) _info.$itemInfo.setData({ id: unit });
  }
}

/**
 * `_info` fills the whole panel over the hint, which is why the two must take turns.
 */
export default screen(wishSelItemPrefab, [
  popup('4_wish11', { width: 900, height: 560 }, [
    list('_scrollview', { left: 0, width: 420, top: 0, bottom: 66, cell: wishCandidate, columns: 3, gap: 10 }),
    panel({ right: 0, width: 408, top: 0, bottom: 66 }, [
      text('_hint', { key: '4_wish58', size: 18, color: color.dim }),
      placed('_info', itemInfo, { ...whole, active: false }),
    ]),
    button('_btnCancel', '3_common1', { right: 216, bottom: 0, width: 184 }),
    amberButton('_qure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
