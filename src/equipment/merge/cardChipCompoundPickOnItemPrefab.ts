/*
 * Draws one cell of the chip picker and passes a tap on to its owner. The cell doesn't decide
 * whether it is chosen: the picker sets the flags and the tap handler, then gives it the chip.
 */
import { Button } from '../../engine/ui/Button';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { chosenMark } from '../../home/items/chosenMark';
import type { ChipRecord } from '../chips/chipData';
import chipIcon from '../chips/chipIconPrefab';

/** A chip that can be merged; holding it tells about it. */
export class cardChipCompoundPickOnItemPrefab extends DataThor<ChipRecord> {
  /**
   * Set this and isOther before the chip is given, since show reads both.
   */
  isChosen = false;
  /** Chips of one type go together; the others step back. */
  isOther = false;
  onTap: () => void = () => {};

  protected override show(chip: ChipRecord): void {
    this.$ui._icon.$chipIconPrefab.setData(chip);
    // Both states are written on every show, so a cell that gets another chip keeps no dimming or
    // mark.
    this.$ui._icon.opacity = this.isOther ? 90 : 255;
    this.$ui._chosen.active = this.isChosen;
  }

  _onTouchEnd(): void {
    this.onTap();
  }

  _onTouchLong(): void {
    if (this.data) openPopup('public/prefabs/cardChipDetailsPrefab', { chipData: this.data, userType: 0 });
  }
}

export default widget(cardChipCompoundPickOnItemPrefab, 100, 100, [placed('_icon', chipIcon), chosenMark], {
  with: has(Button),
});
