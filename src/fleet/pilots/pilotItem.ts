/*
 * Shows one pilot as a card and, when the card sits in a list, lets a tap select it. A row and its
 * position come in through setData, show paints them onto the nodes of the widget declared below,
 * and a tap stores the position in pilotHelper and emits an event. The selection lives in
 * pilotHelper and not in the card, so a card learns whether it is the chosen one only when show
 * runs.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { starRow } from '../../units/pieces/starRow';
import { type PilotRow, pilotHelper } from './pilotHelper';

/** A pilot's card. In the list of the pilot screen a tap chooses it; elsewhere it has no place in that list. */
export class pilotItem extends DataThor<PilotRow> {
  /**
   * -1 marks a card outside the list, which can't be tapped, framed as chosen or given a reminder.
   */
  private index = -1;

  override setData(row: PilotRow, index = -1): void {
    // Stored before the base class gets the row, because show reads it. A call without an index
    // puts it back to -1, so a reused card doesn't keep an old position.
    this.index = index;
    super.setData(row);
  }

  protected override show(row: PilotRow): void {
    const { Loader } = AppMain.Invoke;
    const { _card, _chosen, _frame, _bust, _txtName, _stars, _mask, _lock } = this.$ui;
    const id = row.id;
    const pilot = pilotHelper.getPilotSerDataById(id);
    _card.$Button.enabled = this.index >= 0;
    // The range check keeps a card outside the list unframed even if the helper's index were -1 as
    // well.
    _chosen.active = this.index >= 0 && this.index === pilotHelper.getPilotByIndex();
    Loader.loadSpriteFrame(`mainScene/img/pilotPrefab/kuang${row.quality}`, _frame.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/pilotBustMin/${id}`, _bust.$Sprite);
    _txtName.$i18nLabel.init(row.name);
    _stars.$starsPrefab.setStar(pilot?.star ?? 0);
    // A pilot without a stored record is shaded and locked together, and its stars above fall back
    // to 0.
    _mask.active = _lock.active = !pilot;
    if (this.index >= 0) _card.$Reminder.refreshReminder(ReminderProfessionType.PILOTBAG_UPLEVUPSTARUNLOCK, id);
  }

  _onCardTouchEnd(): void {
    if (this.index < 0) return;
    // Set before the event goes out, so that a listener asking the helper gets the new index.
    pilotHelper.setPilotByIndex(this.index);
    Event.emit(EventKeyEnum.PILOTBAGSELECT);
  }
}

/** A little larger than the card itself: the frame of the chosen one and the dot reach over its edge. */
export default widget(pilotItem, 112, 150, [
  box('_card', dressed({ width: 104, height: 142, with: has(Reminder) }, has(Button)), [
    framed('_chosen', 'ui/cellOn', { width: 114, height: 152, active: false }),
    framed('base', 'ui/panel', whole),
    picture('_frame', '', whole),
    picture('_bust', '', { left: 3, right: 3, top: 3, bottom: 3 }),
    picture('_mask', 'ui/pilot/shade', { ...whole, active: false }),
    picture('foot', 'ui/pilot/foot', whole),
    picture('_lock', 'ui/icon/lock', { width: 30, height: 30, centerY: 10, active: false }),
    placed('_stars', starRow(17, 'center'), { bottom: 28 }),
    text('_txtName', { size: 18, weight: 600, left: 5, right: 5, bottom: 5, align: 'center', color: color.text }),
    redDot({ right: -5, top: -5 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pilotItem: pilotItem;
  }
}
