/*
 * Shows what a ship costs and which skills it brings, and activates it once the player agrees. The
 * popup's data is the ship's id: show looks up its rule row and fills the picture, name, skills
 * and cost from it. A change in the bag triggers an update while the popup is open, and the
 * confirm button checks the cost once more before it activates the ship.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button, lightAmber, popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { column, picture, row, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import carrierPageScienceUnLockItem from './carrierPageScienceUnLockItem';
import { activateShip, shipPicture } from './shipDeeds';

/** Asks whether to activate a ship, and shows the skills that it will have. */
export class carrierPageScienceUnLockPrefab extends DataThor<number> {
  /**
   * Listens for bag changes because the cost marks and the lit button depend on what the player
   * holds.
   */
  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    super.start();
  }

  /**
   * Needs an id that has a rule row, as the assertion below lets a missing one through to fail at
   * row.name.
   */
  protected override show(ship: number): void {
    const { $ui } = this;
    const row = AppMain.Invoke.Carrier.rules.tech(ship)!;
    AppMain.Invoke.Loader.loadSpriteFrame(shipPicture(ship), $ui._ship.$Sprite);
    $ui._name.$i18nLabel.init(row.name);
    fillRows($ui._skills, carrierPageScienceUnLockItem, row.skills);
    const cost = markCosts(row.cost);
    showCosts($ui._cost, cost);
    // Lit when nothing in the cost is red, which also holds for an empty cost list.
    lightAmber(
      $ui._btnOk,
      cost.every(({ red }) => !red),
    );
  }

  /**
   * When the check fails nothing else happens here and the popup stays open. Otherwise closing is
   * handed to activateShip as a callback, so the popup does not close itself ahead of it.
   */
  _onBtnOkTouchEnd(): void {
    const ship = this.content;
    const cost = AppMain.Invoke.Carrier.rules.tech(ship)?.cost ?? [];
    if (checkCosts(cost)) activateShip(ship, () => this.close());
  }
}

/**
 * The ship's column is 360 wide and the skills start at 392, which leaves 32 between the halves.
 */
export default screen(
  carrierPageScienceUnLockPrefab,
  [
    popup('1_carrier_10029', { width: 900, height: 470 }, [
      picture('_ship', '', { left: 0, top: 10, width: 360, height: 202 }),
      text('_name', { size: 26, bold: true, left: 0, top: 220, width: 360, align: 'center' }),
      row('_cost', { left: 0, top: 262, width: 360, height: 100, justify: 'center' }),
      heading('1_carrier_10030', { left: 392, top: 0 }),
      column('_skills', { left: 392, right: 0, top: 28, height: 280, gap: 10 }),
      button('_btnCancel', '1_cardChipCompound_10018', { right: 200, bottom: 0, width: 186 }),
      amberButton('_btnOk', '1_carrier_10021', { right: 0, bottom: 0, width: 186 }),
    ]),
  ],
  { blocks: true },
);
