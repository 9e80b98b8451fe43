/*
 * Lets the player pick chips for a merge and hands the choice back through a callback. setData
 * takes the present choice, the tapped place and the callback, and builds the list of chips on
 * offer. Taps on cells go through toggle, which replaces the working choice and redraws. The
 * caller hears of the choice on confirm, not before.
 */
import { sortBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { ChipRecord } from '../chips/chipData';
import chipCell, { cardChipCompoundPickOnItemPrefab } from './cardChipCompoundPickOnItemPrefab';
import { MOST_CHIPS, toggleMaterial } from './materials';

/** Choosing the chips to merge; the chance goes along. */
export class cardChipCompoundPickOnPrefab extends Thor {
  private chosen: ChipRecord[] = [];
  private chips: ChipRecord[] = [];
  private onDone: (chosen: ChipRecord[]) => void = () => {};

  /** A tap on a filled place wants its chip changed: it makes room. */
  setData(chosen: ChipRecord[], place: number, onDone: (chosen: ChipRecord[]) => void): void {
    const { Chip, chipData } = AppMain.Invoke;
    // With chips a, b and c and place 1, a and c remain. A place past the end removes nothing. The
    // filter makes a new array, so the caller's list stays as it was.
    this.chosen = chosen.filter((_, index) => index !== place);
    this.onDone = onDone;
    // Chips without a following type can't be merged and are left out. The sort below looks at the
    // first chip passed in, not at the shortened list, so emptying place 0 still keeps its type in
    // front.
    const chips = chipData.getUnUseChipData1().filter(({ id }) => Chip.GetItemNextLevId(id));
    // Those that can join the chosen ones stand first.
    this.chips = sortBy(chips, [({ id }) => id !== chosen[0]?.id]);
    this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  updateUI(): void {
    // The data may arrive before the view has started; start then draws it.
    if (!this.started) return;
    const { chosen, chips } = this;
    const { _list, _labChosen, _labChance } = this.$ui;
    _list.$ScrollViewE.fill(chips, cardChipCompoundPickOnItemPrefab, (item, chip) => {
      // Chips of one type share their id, so the single chip is told apart by idAlias.
      item.isChosen = chosen.some(({ idAlias }) => idAlias === chip.idAlias);
      item.isOther = chosen.length > 0 && chosen[0].id !== chip.id;
      item.onTap = () => this.toggle(chip);
      // The chip comes last, because drawing the cell reads the flags set above.
      item.setData(chip);
    });
    _labChosen.$i18nLabel.init('ui_chosenOf', [chosen.length, MOST_CHIPS]);
    // One type is enough to ask for the chance, as the chosen chips share it. The fixed 0% also
    // avoids reading the first chip of an empty choice.
    const chance = chosen.length ? AppMain.Invoke.Chip.GetItemNeedMaterialsNum([chosen[0].id], chosen.length) : '0%';
    _labChance.$i18nLabel.init('1_cardChipCompound_10012', [chance]);
  }

  private toggle(chip: ChipRecord): void {
    // When toggleMaterial returns nothing, the choice stays as it was.
    this.chosen = toggleMaterial(this.chosen, chip) ?? this.chosen;
    this.updateUI();
  }

  _onBtnConfirmTouchEnd(): void {
    // An empty choice is handed over too, which clears the places on the merge screen.
    this.onDone(this.chosen);
    this.close();
  }
}

export default screen(cardChipCompoundPickOnPrefab, [
  popup('1_cardChipCompound_10017', { width: 740, height: 540 }, [
    list('_list', {
      left: 0,
      right: 0,
      top: 0,
      bottom: 74,
      cell: chipCell,
      columns: 'fit',
      empty: '1_cardChipCompound_10021',
    }),
    text('_labChosen', { size: 19, left: 0, bottom: 28, width: 130, color: color.dim }),
    text('_labChance', { size: 21, bold: true, left: 0, bottom: 2, width: 190, color: color.amber }),
    button('_btnCancel', '1_cardChipCompound_10018', { right: 208, bottom: 0, width: 170, height: 54 }),
    amberButton('_btnConfirm', '1_cardChipCompound_10019', { right: 0, bottom: 0, width: 196, height: 54, size: 22 }),
  ]),
]);
