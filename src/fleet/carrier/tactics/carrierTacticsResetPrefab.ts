import { AppMain } from '../../../foundation/AppMain';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { carrierHelper } from '../carrierHelper';
import { folder, nameOf } from './tacticsDeeds';

/** Asks whether a tactic shall begin anew, and shows what comes back. */
export class carrierTacticsResetPrefab extends DataThor<number> {
  static override readonly className: string = 'carrierTacticsResetPrefab';

  protected override show(tactic: number): void {
    const { _name, _before, _items } = this.$ui;
    const { Carrier, carrierData } = AppMain.Invoke;
    const level = carrierData.getTacticsLevel(tactic);
    _name.$i18nLabel.init(nameOf(tactic));
    _before.$Label.string = `Lv.${level}`;
    const returned = Carrier.rules.spentOnTactics(tactic, level);
    fillRows(
      _items,
      itemIcon,
      returned.map((item) => ({ ...item, isClickShowInfo: true })),
    );
  }

  _onBtnOkTouchEnd(): void {
    carrierHelper.resetTactics(this.data!, (items) => {
      openPopup(`${folder}carrierTacticsResetSuccPrefab`, items);
      this.close();
    });
  }
}
