import { uniq } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { type CampChoice, campOrder } from '../wishlist/campRow';
import { targetsOf } from './finds';
import { TargetPicker } from './TargetPicker';

const campOf = (id: number) => AppMain.Invoke.Card.GetRaceById(id);

/** What the secret field may hide, camp by camp. */
export class wishSecretItemPrefab extends TargetPicker {
  static override readonly className: string = 'wishSecretItemPrefab';
  protected readonly type = 2;

  private camp = 0;

  protected redraw(): void {
    const { Bag } = AppMain.Invoke;
    const { $ui } = this;
    const camps = uniq(targetsOf(2).map(({ item }) => campOf(item.id)));
    camps.sort((a, b) => campOrder.indexOf(a) - campOrder.indexOf(b));
    this.camp ||= camps[0];
    const choices = camps.map(
      (camp): CampChoice => ({ camp, isChosen: camp === this.camp, choose: () => this.open(camp) }),
    );
    $ui._left.$ScrollViewE.initScrollview(choices, 'campRow');
    $ui._right.$ScrollViewE.initScrollview(this.candidates(this.camp), 'wishCandidate');
    const unit = this.chosenUnit;
    $ui._selectBtn.active = Boolean(unit);
    if (!unit) return;
    $ui._selectBtn.$itemIconPrefab.setData({ id: unit });
    $ui._selectName.$i18nLabel.init(Bag.GetNameById(unit));
    $ui._selectDec.$i18nLabel.init(Bag.GetItemText(unit));
  }

  private open(camp: number): void {
    this.camp = camp;
    this.redraw();
  }
}
