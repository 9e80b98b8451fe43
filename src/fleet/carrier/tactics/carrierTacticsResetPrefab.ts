/*
 * Asks for confirmation before a tactic is reset: it shows the tactic's name, its present level
 * and the items that the rules count as spent on it. The OK handler takes the tactic id from
 * `this.content` and sends the request through carrierHelper. The success popup gets the items
 * handed to the callback, not the list worked out here for the question.
 */
import { AppMain } from '../../../foundation/AppMain';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab';
import { carrierHelper } from '../carrierHelper';
import { resetPopup } from '../resetPopup';
import { folder, nameOf } from './tacticsDeeds';

/** Asks whether a tactic shall begin anew, and shows what comes back. */
export class carrierTacticsResetPrefab extends DataThor<number> {
  protected override show(tactic: number): void {
    const { _name, _before, _items } = this.$ui;
    const { Carrier, carrierData } = AppMain.Invoke;
    const level = carrierData.getTacticsLevel(tactic);
    _name.$i18nLabel.init(nameOf(tactic));
    _before.$Label.string = `Lv.${level}`;
    const returned = Carrier.rules.spentOnTactics(tactic, level);
    // Each item is copied to take the flag, so the entries from the rules stay as they were.
    fillRows(
      _items,
      itemIcon,
      returned.map((item) => ({ ...item, isClickShowInfo: true })),
    );
  }

  _onBtnOkTouchEnd(): void {
    carrierHelper.resetTactics(this.content, (items) => {
      openPopup(`${folder}carrierTacticsResetSuccPrefab`, items);
      this.close();
    });
  }
}

export default resetPopup(carrierTacticsResetPrefab, {
  title: '1_tactics_10010',
  text: '1_tactics_10011',
  returned: '1_tactics_10012',
  cancel: '1_cardChipCompound_10018',
  ok: '1_tactics_10013',
  level: 'Lv.1',
});
