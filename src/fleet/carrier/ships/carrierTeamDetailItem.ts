/*
 * Shows one ship in the list on the left of the fleet screen and reports a touch on it. The item
 * keeps no selection of its own: the screen passes isChosen and the choose callback with each
 * entry, and after a choice fills the list again, which moves the highlight.
 */
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../../foundation/AppMain';
import { dottedButton, redDot } from '../../../foundation/layout/controls';
import { dressFrame, framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { carrierHelper } from '../carrierHelper';
import { shipPicture } from './shipDeeds';

/**
 * The choose callback belongs to the screen, which holds the chosen ship; the item just hands back
 * its id.
 */
interface ShipEntry {
  ship: number;
  isChosen: boolean;
  choose: (ship: number) => void;
}

/** One of the ships in the list: closed, active, or chosen. */
export class carrierTeamDetailItem extends DataThor<ShipEntry> {
  /**
   * The reminder is tied to the ship held at start and show does not repeat this, so it relies on
   * an item keeping its ship when the list is filled again.
   */
  override start(): void {
    super.start();
    this.node.$Reminder.refreshReminder(Kind.CarrierUnLockSingleScience, this.data?.ship);
  }

  /**
   * Chosen and open are independent: the frame follows the choice, while the tint and the lock
   * follow whether the ship is open. A closed ship can therefore be chosen and looked at.
   */
  protected override show({ ship, isChosen }: ShipEntry): void {
    const { _face, _ship, _name, _lock } = this.$ui;
    const isOpen = carrierHelper.isOpen(ship);
    dressFrame(_face, isChosen ? 'ui/panelOn' : 'ui/panel');
    AppMain.Invoke.Loader.loadSpriteFrame(shipPicture(ship), _ship.$Sprite);
    _ship.$Sprite.color = isOpen ? '#ffffff' : '#5c6b7a';
    _name.$i18nLabel.init(AppMain.Invoke.Carrier.rules.tech(ship)?.name ?? '');
    _lock.active = !isOpen;
  }

  /**
   * Does nothing while the item has no data; a touch on the ship already chosen is ignored by the
   * screen's choose.
   */
  _onTouchEnd(): void {
    this.data?.choose(this.data.ship);
  }
}

/**
 * dottedButton equips the root node, where start expects the reminder and where the touch handler
 * applies.
 */
export default widget(
  carrierTeamDetailItem,
  220,
  150,
  [
    framed('_face', 'ui/panel', whole, [
      picture('_ship', '', { top: 4, width: 196, height: 110 }),
      text('_name', { size: 19, weight: 600, left: 14, right: 14, bottom: 10, align: 'center' }),
      picture('_lock', 'ui/lock', { right: 12, top: 12, width: 20, height: 20 }),
    ]),
    redDot({ right: -3, top: -5 }),
  ],
  {
    with: dottedButton,
  },
);
