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
import { goOnWhileHeld } from '../../foundation/ui/goOnWhileHeld';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { checkCosts } from '../../home/prices/costs';
import { besideCard, growthPopup } from './growthPopup';
import { pilotHelper } from './pilotHelper';
import { gainsOfLevel, showGains } from './pilotPreview';
import addItem from './pilotStrongUpAddItem';
import costItem from './pilotStrongUpCostItem';

/** Trains the pilot who is chosen on the pilot screen, one level at a time, or on and on while the button is held. */
export class pilotStrongUpPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.updateUI, this);
    goOnWhileHeld(this.$ui._btnRise, () => this.riseOn());
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { row, pilot } = pilotHelper.chosen();
    if (!pilot) return this.close();
    const { $ui } = this;
    const growth = pilotHelper.growth();
    const { id, star = 1, level = 0 } = pilot;
    const gains = gainsOfLevel(pilot);
    $ui._who.$pilotItem.setData(row);
    $ui._before.$i18nLabel.init('6_pilot_10014', [level]);
    $ui._after.$i18nLabel.init('6_pilot_10014', [level + 1]);
    $ui._txtCap.$i18nLabel.init('6_pilot_10004', [growth.levelCap(star)]);
    showGains($ui, gains);
    const steps = AppMain.Invoke.Config.get('pilot_lev_step')?.getRowsFromColName('id', row.step_type);
    fillRows(
      $ui._milestones,
      addItem,
      (steps ?? []).map((step) => ({ row: step, pilotId: id })),
    );
    // At the cap of the stars the way on is another star.
    const needsStar = !growth.mayLevelUp(pilot);
    $ui._price.active = gains.length > 0;
    $ui._after.active = $ui._arrow.active = gains.length > 0 && !needsStar;
    fillRows($ui._costs, costItem, needsStar ? [] : growth.levelCost(pilot));
    $ui._txtStar.active = needsStar;
    $ui._labPrice.active = !needsStar;
    $ui._txtStar.$i18nLabel.init('6_pilot_10022', [star + 1]);
    $ui._word.$i18nLabel.init(needsStar ? '4_reinforce18' : look.action);
    const dot = needsStar ? ReminderProfessionType.PILOTBAG_UPSTAR : ReminderProfessionType.PILOTBAG_UPGRADE;
    $ui._btnRise.$Reminder.refreshReminder(dot, pilot.idAlias);
  }

  _onBtnRiseTouchEnd(): void {
    const { pilot } = pilotHelper.chosen();
    if (!pilot) return;
    if (!pilotHelper.growth().mayLevelUp(pilot)) return this.turnToStars();
    const cost = pilotHelper.growth().levelCost(pilot);
    if (!cost.length) return;
    if (!checkCosts(cost)) return;
    pilotHelper.upgradeLevel(pilot.idAlias, () => this.onRisen());
  }

  /** One level more, if the player has what it takes. */
  private riseOn(): boolean {
    const { pilot } = pilotHelper.chosen();
    if (!pilot || !pilotHelper.growth().mayLevelUp(pilot)) return false;
    const cost = pilotHelper.growth().levelCost(pilot);
    const canPay = cost.length > 0 && cost.every((price) => AppMain.Invoke.Bag.covers(price));
    if (canPay) this._onBtnRiseTouchEnd();
    return canPay;
  }

  private turnToStars(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pilotPrefab/pilotUpStarPrefab', 'Canvas');
    this.close();
  }

  @isComponentValid
  private onRisen(): void {
    Event.emit(EventKeyEnum.PILOTBAGSELECT);
    const { pilot } = pilotHelper.chosen();
    if (!pilot || (pilot.level ?? 0) >= pilotHelper.growth().topLevel(pilot.id)) return this.close();
    TooltipText.i18nShow('6_pilot_10023');
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    this.updateUI();
    const { _light } = this.$ui;
    AppMain.Invoke.Loader.loadSpineSkeleton('spine/uiSpine/powerUp', _light.$Skeleton, () =>
      _light.$Skeleton.setAnimation(0, 'skill0', false),
    );
  }
}

const look = { title: '6_pilot_10006', height: 512, price: '6_pilot_10008', action: '6_pilot_10009' };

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
    text('_txtStar', { left: 0, bottom: 22, width: 520, size: 20, weight: 600, align: 'left', color: color.amber }),
    box('_light', { centerX: -306, centerY: 216, with: has(Skeleton) }),
  ]),
]);
