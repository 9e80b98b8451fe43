/*
 * Runs the popup in which a player claims the rewards of several conditions and then the unit
 * itself. The last row of the helper's table stands for the unit and the rows before it are the
 * conditions; both are claimed by row id through the same message. Starting finds the activity,
 * sets a countdown going and redraws on each change of the user's data. When there is no activity
 * or its time is up, the popup says so and closes.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { JumpManager } from '../../data/jumps/JumpManager';
import { CAMPAIGN } from '../../data/jumps/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, picture, richText, row, screen, text } from '../../foundation/layout/pieces';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { claimCard } from '../../home/items/rewards/claimCard';
import type { Claim } from '../../home/items/rewards/claimRow';
import { getItems } from '../../home/items/rewards/getItems';
import type { ActivityInfo } from '../../net/protocol';
import { RechargeTab, rechargePrefab } from '../../shop/openShop';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag, ActivityType } from '../activities';
import { ConditionType } from './conditions';
import { limitTimeHeroHelper } from './limitTimeHeroHelper';
import { showTimeLeft } from './timeLeft';

/** A battle of the campaign that still runs comes before its map. */
function goToCampaign(): void {
  // The jump to the map is made only when checkBackBattling reports no battle to go back to.
  if (!BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) JumpManager.jump(CAMPAIGN);
}

/** Where a condition is worked on, and what the button says. */
const waysOn: Record<number, Pick<Claim, 'go' | 'words'> | undefined> = {
  [ConditionType.campaign]: { go: goToCampaign, words: { go: '7_activity54' } },
  [ConditionType.card]: { go: () => rechargePrefab.show(RechargeTab.cards), words: { go: '7_activity53' } },
};

const conditionCard = claimCard(560, 1, 88);

/** A unit waits for whoever meets three conditions, and not for long. */
export class limitTimeHeroPrefab extends AlertBase {
  /**
   * Set once in start, which leaves early if there is none. The countdown and the claims rely on
   * it being there.
   */
  private activity: ActivityInfo | undefined;

  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    [this.activity] = ActivityHelper.getActivityListByTag(ActivityTag.limitTimeHero);
    if (!this.activity) return this.leave();
    this.schedule(this.showTime, 1);
    // The schedule first fires after a second, so this call fills in the time at once.
    this.showTime();
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  private showTime(): void {
    // Measured against the server's time rather than the device's clock, as the conditions are.
    const left = ActivityHelper.endOf(this.activity!) - AppMain.Invoke.userData.getServerTime();
    if (left > 0) return showTimeLeft(this.$ui._timeLeft.$i18nLabel, left);
    // Unscheduled before leaving, so that the notice isn't shown again with the next second.
    this.unschedule(this.showTime);
    this.leave();
  }

  private leave(): void {
    TooltipText.i18nShow('7_activity57');
    this.close();
  }

  private get state() {
    const { type = 0, activityId = 0 } = this.activity ?? {};
    // Without stored data this is an empty object, which reads as nothing claimed.
    return ActivityHelper.getActivityData(type, activityId) ?? {};
  }

  private get unitRow() {
    // Relies on the table having at least one row and on the unit's row standing last.
    return limitTimeHeroHelper.rows.at(-1)!;
  }

  @isComponentValid
  updateUI(): void {
    const { state, unitRow } = this;
    const { Bag, Card } = AppMain.Invoke;
    const [unit] = unitRow.reward;
    const { _labUnit, _labText, _conditions, _btnClaim } = this.$ui;
    _labUnit.$i18nLabel.init(Card.GetNameById(unit.id));
    _labText.$i18nLabel.init('7_activity46', [Bag.GetColorValueById(unit.id)]);
    const isTaken = (id: number) => state.exchangeArr?.includes(id) ?? false;
    const conditions = limitTimeHeroHelper.rows.slice(0, -1).map((row, index): Claim => {
      const id = row.id;
      // Also picks the entry of waysOn. A login condition has none, so spreading it adds neither a
      // way to go nor words for it.
      const type = row.taskType;
      const isDue = limitTimeHeroHelper.isDue(row, state);
      const days = AppMain.Invoke.userData.getUserInfo().loginDayCount ?? 0;
      // Logins show a real count, such as 2 of 3 days. The other kinds are either met or not, so
      // they show 0 or 1 of 1.
      return {
        progress: type === ConditionType.logins ? [days, row.value] : [Number(isDue), 1],
        title: ['limited_unit_condition', [index + 1, `LAN.${row.text}`]],
        rewards: row.reward,
        state: isTaken(id) ? 'taken' : isDue ? 'ready' : 'open',
        ...waysOn[type],
        claim: () => this.claim(id),
      };
    });
    fillRows(_conditions, conditionCard, conditions);
    // The unit's row goes through the same check as the conditions. With four rows in the table
    // and a unit row that falls to isMet's default case, the button appears once three ids are
    // claimed, and it goes when the unit's own id is among them.
    _btnClaim.active = !isTaken(unitRow.id) && limitTimeHeroHelper.isDue(unitRow, state);
  }

  private claim(id: number): void {
    // An answer without rewards is read as an empty list, so getItems still gets an array.
    const { activityId } = this.activity!;
    ActivityHelper.ActivityHelper_sendMsg(
      ActivityType.limitTimeHero,
      { activityId, id },
      ({ result: { rewards = [] } }) => getItems.show({ getItemList: rewards }),
    );
  }

  _onBtnClaimTouchEnd(): void {
    this.claim(this.unitRow.id);
  }

  _onBtnViewTouchEnd(): void {
    // The unit is the first reward of its row, the same entry that updateUI takes the name from.
    viewUnit(this.unitRow.reward[0].id);
  }
}

/**
 * The view button reaches 14 + 104 = 118 in from the picture's right side. The name stops at 130
 * and so stays clear of it.
 */
const sceneWidth = 400;

export default screen(limitTimeHeroPrefab, [
  popup('activity_limited_unit', { width: 1030, height: 600 }, [
    box('scene', { left: 0, top: 0, bottom: 0, width: sceneWidth }, [
      picture('stop', 'ui/event/unitStop', { width: sceneWidth, height: 514 }),
      text('_labUnit', {
        left: 20,
        right: 130,
        bottom: 22,
        size: 26,
        bold: true,
        outline: 3,
      }),
      button('_btnView', 'seven_day_view', { right: 14, bottom: 14, width: 104, height: 46, size: 18 }),
    ]),
    box('conditions', { left: sceneWidth + 22, right: 0, top: 0, bottom: 0 }, [
      row('time', { right: 0, top: 0, width: 520, height: 24, justify: 'end' }, [
        text('label', { key: '7_activity45', size: 17, color: color.dim }),
        text('_timeLeft', { size: 18, weight: 600, color: color.cyan }),
      ]),
      richText('_labText', { left: 0, right: 0, top: 38, height: 54, size: 21 }),
      column('_conditions', { left: 0, right: 0, top: 108, height: 290, gap: 10 }),
      amberButton('_btnClaim', '7_guild35', { right: 0, left: 0, bottom: 0, height: 62, size: 23 }),
    ]),
  ]),
]);
