/*
 * Runs the popup that raises the chosen pilot by one level at a time. It holds no pilot of its
 * own: updateUI and the button ask pilotHelper.chosen() each time, so what they show and pay for
 * follows the current record. A touch checks the price and then the cap, and sends the upgrade;
 * onRisen then tells the pilot screen and either closes the popup or draws the next level. Changes
 * in the bag or the units draw it anew too.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, has, picture, row, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { shine } from '../../foundation/ui/shine';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { checkCosts } from '../../home/prices/costs';
import { besideCard, growthPopup } from './growthPopup';
import { pilotHelper } from './pilotHelper';
import { gainsOfLevel, showGains } from './pilotPreview';
import addItem from './pilotStrongUpAddItem';
import costItem from './pilotStrongUpCostItem';

/** Trains the pilot who is chosen on the pilot screen, one level at a time. */
export class pilotStrongUpPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { row, pilot } = pilotHelper.chosen();
    // Without a record there is nobody to train.
    if (!pilot) return this.close();
    const { $ui } = this;
    const growth = pilotHelper.growth();
    const { id, star = 1, level = 0 } = pilot;
    const gains = gainsOfLevel(pilot);
    $ui._who.$pilotItem.setData(row);
    $ui._before.$i18nLabel.init('6_pilot_10014', [level]);
    $ui._after.$i18nLabel.init('6_pilot_10014', [level + 1]);
    $ui._txtCap.$i18nLabel.init('6_pilot_10004', [growth.levelCap(star)]);
    showGains($ui, gains, { title: '6_pilot_10020' });
    const steps = AppMain.Invoke.Config.get('pilot_lev_step')?.getRowsFromColName('id', row.step_type);
    fillRows(
      $ui._milestones,
      addItem,
      (steps ?? []).map((step) => ({ row: step, pilotId: id })),
    );
    // No gains means that the table has no next level with attributes, so there is nothing to pay
    // for.
    $ui._price.active = gains.length > 0;
    fillRows($ui._costs, costItem, growth.levelCost(pilot));
    $ui._btnRise.$Reminder.refreshReminder(ReminderProfessionType.PILOTBAG_UPGRADE, pilot.idAlias);
  }

  _onBtnRiseTouchEnd(): void {
    const { pilot } = pilotHelper.chosen();
    const growth = pilotHelper.growth();
    const cost = pilot ? growth.levelCost(pilot) : [];
    // Nothing is sent without a pilot or a cost, or when checkCosts refuses.
    if (!pilot || !cost.length || !checkCosts(cost)) return;
    // The stars hold the level back, so the hint names the next star: with 2 stars it says 3.
    if (!growth.mayLevelUp(pilot)) return TooltipText.i18nShow('6_pilot_10022', [(pilot.star ?? 1) + 1]);
    pilotHelper.upgradeLevel({ pilotIdAlias: pilot.idAlias }, () => this.onRisen());
  }

  /**
   * Runs on the answer to the upgrade, when the popup may already be gone.
   */
  @isComponentValid
  private onRisen(): void {
    // Comes before the check for the top level, so that the pilot screen redraws even when this
    // popup closes right after.
    Event.emit(EventKeyEnum.PILOTBAGSELECT);
    // Asked for again rather than kept from before the request, since the new level decides what
    // follows.
    const { pilot } = pilotHelper.chosen();
    // At the top there is no further level to offer, so the popup closes without the hint, the
    // sound or the light.
    if (!pilot || (pilot.level ?? 0) >= pilotHelper.growth().topLevel(pilot.id)) return this.close();
    TooltipText.i18nShow('6_pilot_10023');
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    this.updateUI();
    const { _light, _light0, _light1 } = this.$ui;
    shine(_light, _light0, _light1);
  }
}

const look = { title: '6_pilot_10006', height: 512, price: '6_pilot_10008', action: '6_pilot_10009' };

/**
 * _light, _light0 and _light1 carry a Skeleton because onRisen hands all three to shine.
 */
export default screen(pilotStrongUpPrefab, [
  growthPopup(look, [
    heading('4_reinforce28', { left: besideCard, top: 2 }),
    row('levels', { left: besideCard, top: 24, width: 300, height: 46, gap: 14, justify: 'start' }, [
      text('_before', { size: 34, bold: true }),
      picture('_arrow', 'ui/next', { width: 14, height: 22, color: color.green }),
      text('_after', { size: 40, bold: true, color: color.green }),
    ]),
    text('_txtCap', { size: 17, right: 0, top: 38, width: 290, align: 'right', color: color.dim }),
    row('_milestones', { left: 0, right: 0, top: 236, height: 70, gap: 8, justify: 'start' }),
    box('_light', { centerX: -306, centerY: 216, with: has(Skeleton) }),
    box('_light0', { centerX: 335, top: 99, scale: 0.35, with: has(Skeleton) }),
    box('_light1', { centerX: 335, top: 151, scale: 0.35, with: has(Skeleton) }),
  ]),
]);
