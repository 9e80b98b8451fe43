/*
 * Lets the player choose the secret field's target by camp and then by unit, and lays out the
 * popup for it. Every redraw works out the camps from the units that may be targets, fills both
 * lists and shows the chosen unit below them. Tapping a camp changes only which units are listed
 * and leaves the chosen unit as it was.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab';
import campRow, { type CampChoice, campsOf } from '../wishlist/campRow';
import wishCandidate from '../wishlist/wishCandidate';
import { targetsOf } from './finds';
import { TargetPicker } from './TargetPicker';

/** What the secret field may hide, camp by camp. */
export class wishSecretItemPrefab extends TargetPicker {
  protected readonly type = 2;

  /**
   * 0 stands for no camp yet, and the first redraw replaces it.
   */
  private camp = 0;

  protected redraw(): void {
    const { Bag } = AppMain.Invoke;
    const { $ui } = this;
    const camps = campsOf(targetsOf(2).map(({ item }) => item.id));
    // Fills in the first camp only while none is set: with camps 3 and 5 the popup opens on 3, and
    // after a tap on 5 later redraws stay there.
    this.camp ||= camps[0];
    // `isChosen` is fixed when the row is made, so a tap has to rebuild the list to move the mark.
    const choices = camps.map(
      (camp): CampChoice => ({ camp, isChosen: camp === this.camp, choose: () => this.open(camp) }),
    );
    $ui._left.$ScrollViewE.initScrollview(choices, 'campRow');
    $ui._right.$ScrollViewE.initScrollview(this.candidates(this.camp), 'wishCandidate');
    const unit = this.chosenUnit;
    $ui._selectBtn.active = Boolean(unit);
    // With no unit there is no id to look up, so icon, name and text are left alone.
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

/**
 * The `rule` text ends at 58 from the bottom, which keeps it clear of the two buttons beneath.
 */
export default screen(wishSecretItemPrefab, [
  popup('4_wish11', { width: 900, height: 580 }, [
    text('hint', { key: '4_wish13', size: 18, left: 0, top: 0, width: 700, color: color.dim }),
    list('_left', { left: 0, top: 34, width: 216, bottom: 126, cell: campRow, gap: 6 }),
    list('_right', { left: 232, right: 0, top: 34, bottom: 126, cell: wishCandidate, columns: 4, gap: 10 }),
    placed('_selectBtn', itemIcon, { left: 0, bottom: 8, width: 100, height: 100, active: false }),
    text('_selectName', { size: 22, bold: true, left: 116, bottom: 80, width: 300 }),
    text('_selectDec', {
      left: 116,
      bottom: 4,
      width: 320,
      height: 72,
      size: 17,
      flow: 'fit',
      align: 'left',
      valign: 'top',
      color: color.dim,
    }),
    text('rule', {
      key: '4_wish14',
      right: 0,
      bottom: 58,
      width: 400,
      height: 48,
      size: 16,
      flow: 'fit',
      align: 'left',
      color: color.dim,
    }),
    button('_btnCancel', '3_common1', { right: 216, bottom: 0, width: 184 }),
    amberButton('_qure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
