/*
 * Runs the seven-day screen, on which claimed goals build up a machine. start looks up the
 * activity, leaves if there is none and draws; later, task progress, changed user data or a new
 * day lead back to updateUI, which redraws machine, tabs, goals and day box from the helper's
 * current answers. Claims of goals, day boxes and the final box share one method, which holds the
 * machine still until the rewards have been seen.
 */
import { sum } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, panel, progressBar, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, picture, placed, row, text } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import { claimCard } from '../../home/items/rewards/claimCard';
import type { Claim } from '../../home/items/rewards/claimRow';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ActivityInfo } from '../../net/protocol';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { ActivityHelper } from '../ActivityHelper';
import { rewardOf, taskGoal } from '../tasks/taskLists';
import dayTab, { type DayTab } from './activity_seven_item';
import { activity_sevenHelper, days } from './activity_sevenHelper';
import buildSite from './buildSite';
import { finalBox, sevenDaysClaim } from './sevenDaysRules';

/**
 * The first number equals sideWidth below, so that the cards span the goal column; change both
 * together.
 */
const goalCard = claimCard(484, 2, 98);

/** Seven days of goals build one machine. */
export class activity_seven extends Thor {
  /**
   * Stays undefined only if start leaves early. The timer is set up after the assignment, and the
   * non-null marks below rest on that.
   */
  private activity: ActivityInfo | undefined;
  private today = 1;
  /**
   * After start only choose changes it, so a new day unlocks its tab without moving the player
   * away from the day in view.
   */
  private chosen = 1;
  /** The machine grows once the player has seen the rewards. */
  private isBusy = false;

  override start(): void {
    const activity = ActivityHelper.getSevenDayActivity();
    // Leaving here, before listeners and timer are set up, keeps them from ever running without an
    // activity.
    if (!activity) return this.leave();
    this.activity = activity;
    this.today = activity_sevenHelper.today(activity);
    // There are goals for seven days only: if today is 9 the screen opens on day 7, if it is 3 on
    // day 3.
    this.chosen = Math.min(this.today, days.length);
    this.$ui._labUnit.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(this.unit));
    this.showTime();
    this.updateUI();
    // If either event comes in during a claim, the redraw still happens, but isBusy keeps the
    // machine as it was.
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.schedule(this.onSecond, 1);
    ActivityHelper.ActivityHelper_activityData(`${activity.type}-${activity.activityId}`);
  }

  private onSecond(): void {
    // Checked before the time is shown, so an event that ends while the screen is open closes it
    // instead of showing time that has run out.
    if (!ActivityHelper.isValidTimeByActivityInfo(this.activity)) return this.leave();
    this.showTime();
    const today = activity_sevenHelper.today(this.activity!);
    // The remaining time is renewed each second, the rest only on a new day, when another tab
    // opens up.
    if (today === this.today) return;
    this.today = today;
    this.updateUI();
  }

  private showTime(): void {
    const { userData } = AppMain.Invoke;
    // Counted against the same server time that decides the day in the helper, so the label and
    // the unlocked tabs run on one clock.
    const left = userData.getActivityTime(this.activity!.endTime ?? []) - userData.getServerTime();
    const { day, hour, minute } = TimeTool.parseRemainingTime(left);
    this.$ui._labTime.$i18nLabel.init('2_10076', [`${day}`, `${hour}`, `${minute}`]);
  }

  /**
   * The common way out for a missing activity at the start and for one that ends later.
   */
  private leave(): void {
    TooltipText.i18nShow('7_activity57');
    this.close();
  }

  @isComponentValid
  updateUI(): void {
    this.showMachine();
    this.showDays();
    this.showGoals();
    this.showDayBox();
  }

  /**
   * isBusy goes up before the request, so updates that come with the reply leave the machine
   * alone. After a success it comes down when the reward window is clicked, after a refusal at
   * once. Both ways end in updateUI, which then draws the machine with its new share; a path
   * without goOn would leave the machine frozen at the old one.
   */
  private claim(taskId: number, mode: number): void {
    this.isBusy = true;
    const goOn = () => {
      this.isBusy = false;
      this.updateUI();
    };
    activity_sevenHelper.claim(taskId, mode, (getItemList) => getItems.show({ getItemList, cbClick: goOn }), goOn);
  }

  // ---- the machine

  private get unit(): number {
    // The machine is the first entry of the final award, so the setting must have at least one.
    return settingsOf(AppMain.Invoke.Config, 'sevenday').final_award[0].id;
  }

  private showMachine(): void {
    const { _site, _labBuilt, _btnFinalBox } = this.$ui;
    // claimedOf can be handed over unbound because it calls its class by name and doesn't use
    // this.
    const done = sum(days.map(activity_sevenHelper.claimedOf));
    const all = sum(days.map((day) => activity_sevenHelper.goalsOf(day).length));
    const { status } = activity_sevenHelper.getActivityData();
    // The share runs from 0 to 1: 7 claimed goals of 21 give a third. While a claim is open this
    // step is left out, and the updateUI in goOn makes up for it.
    if (!this.isBusy) _site.$buildSite.setData({ unit: this.unit, share: done / all });
    _labBuilt.$i18nLabel.init('seven_day_built', [done, all]);
    // Lit only while the final box is the one thing left; a set status means that it has been
    // taken.
    lightAmber(_btnFinalBox, activity_sevenHelper.isAllDone && !status);
    relabel(_btnFinalBox, status ? '2_10074' : 'seven_day_final');
  }

  _onBtnViewTouchEnd(): void {
    viewUnit(this.unit);
  }

  _onBtnFinalBoxTouchEnd(): void {
    // The button takes taps unlit too, so the handler sorts out the cases itself: something still
    // missing, box already taken, and only then the claim.
    if (!activity_sevenHelper.isAllDone) TooltipText.i18nShow('2_10084');
    else if (activity_sevenHelper.getActivityData().status) TooltipText.i18nShow('2_10074');
    else this.claim(finalBox, sevenDaysClaim.finalBox);
  }

  // ---- the days

  private showDays(): void {
    const { today, chosen } = this;
    const tabs = days.map(
      (day): DayTab => ({
        day,
        today,
        isChosen: day === chosen,
        isDone: activity_sevenHelper.isBoxClaimed(day),
        // Tabs of days ahead get the callback as well; choose turns them down.
        choose: () => this.choose(day),
      }),
    );
    // They climb: the first one stands at the machine's feet.
    fillRows(this.$ui._days, dayTab, tabs.reverse());
  }

  private choose(day: number): void {
    // With today 3, a tap on day 4 brings only the message and the choice stays; days 1 to 3 can
    // be opened, earlier ones included.
    if (day > this.today) return TooltipText.i18nShow('2_10017');
    this.chosen = day;
    this.updateUI();
  }

  private showGoals(): void {
    const { $ui, chosen } = this;
    const { Config, taskData } = AppMain.Invoke;
    $ui._labDay.$i18nLabel.init('2_halfMoonGift_1', [chosen]);
    $ui._labDayText.$i18nLabel.init(Config.getRowAttr('daysum', 'day', chosen, 'desc') ?? '');
    // The fields after the spread replace those of the same name from taskGoal. A task that
    // taskData doesn't know is shown with progress 0.
    const goals = rowsOf(Config, 'taskday', 'day', chosen).map((row): Claim => {
      const taskId = row.goal_id;
      return {
        ...taskGoal(taskId, () => this.claim(taskId, sevenDaysClaim.goal)),
        title: [row.parent_desc],
        note: [row.child_desc, [taskData.getTaskByTaskId(taskId)?.totalProgress ?? 0]],
        countsOn: true,
        words: { claim: '3_pveVirtualDrill10', go: '2_10081', taken: '2_10074' },
      };
    });
    fillRows($ui._goals, goalCard, goals);
  }

  // ---- the box of the chosen day

  private showDayBox(): void {
    const { $ui, chosen, isBoxDue } = this;
    // claimed counts the day's goals alone; whether the box itself is taken is asked separately in
    // the next step.
    const [claimed, all] = [activity_sevenHelper.claimedOf(chosen), activity_sevenHelper.goalsOf(chosen).length];
    const isClaimed = activity_sevenHelper.isBoxClaimed(chosen);
    $ui._labBox.$i18nLabel.init('seven_day_all', [chosen]);
    $ui._labClaimed.$i18nLabel.init('seven_day_claimed', [claimed, all]);
    // 2 claimed goals of 4 fill half the bar. It is full exactly when isDayDone holds, which is
    // what makes the box due.
    $ui._barDay.$ProgressBar.progress = claimed / all;
    $ui._boxRewards.$rewardRow.setData(rewardOf(activity_sevenHelper.boxOf(chosen)));
    lightAmber($ui._btnDayBox, isBoxDue);
    // Three cases: taken, due, or goals still missing. Taken is asked first, and only the due box
    // lights the button.
    relabel($ui._btnDayBox, isClaimed ? '2_10074' : isBoxDue ? '3_pveVirtualDrill10' : '3_rankReward3');
  }

  private get isBoxDue(): boolean {
    // Read when drawing and again on the tap, so a tap is decided by the current data and not by
    // what the button last showed.
    return activity_sevenHelper.isDayDone(this.chosen) && !activity_sevenHelper.isBoxClaimed(this.chosen);
  }

  _onBtnDayBoxTouchEnd(): void {
    // The box is a task of its own: its id comes from boxOf and goes out with the mode for days,
    // while a goal sends its own id with the mode for goals.
    if (this.isBoxDue) this.claim(activity_sevenHelper.boxOf(this.chosen), sevenDaysClaim.day);
    else TooltipText.i18nShow(activity_sevenHelper.isBoxClaimed(this.chosen) ? '2_10074' : '2_10073');
  }
}

const sideWidth = 484;
/** Between the masts, over the machine's head. */
const sign = { align: 'center', color: '#c9dde8' } as const;

/**
 * The methods above reach the underscored nodes by these names through $ui, and the touch handlers
 * are named after their buttons, as _onBtnDayBoxTouchEnd is after _btnDayBox. Rename both sides
 * together.
 */
export default fullScreen(
  activity_seven,
  {
    title: 'activity_seven_days',
    currencies: [Currency.gold, Currency.diamond],
    background: picture('desk', '$bundleRes/public/bg/img_sevenDays_bg', { width: 1700, height: 960 }),
  },
  [
    box('place', { left: 0, right: sideWidth + 16, top: 64, bottom: 0, safe: 'left' }, [
      box('board', { width: 764, height: 656 }, [
        placed('_site', buildSite, { left: 38, bottom: 52 }),
        text('label', { key: 'activity_seven_days_text', left: 108, top: 14, width: 420, size: 18, ...sign }),
        column('_days', { right: 16, bottom: 92, width: 112, height: 470, gap: 6, justify: 'end' }),
        framed('foot', 'ui/panel', { left: 28, right: 16, bottom: 16, height: 62 }, [
          row('words', { left: 20, width: 370, height: 40, gap: 14 }, [
            text('_labUnit', { size: 24, bold: true }),
            text('_labBuilt', { size: 18, color: '#b9d3e0' }),
          ]),
          button('_btnView', 'seven_day_view', { right: 196, width: 130, height: 48 }),
          amberButton('_btnFinalBox', 'seven_day_final', { right: 8, width: 180, height: 48 }),
        ]),
      ]),
    ]),
    box('day', { right: 16, centerY: -32, width: sideWidth, height: 624, safe: true }, [
      text('_labDay', { left: 0, top: 0, width: 200, size: 30, bold: true }),
      text('_labDayText', { left: 0, right: 0, top: 40, size: 18, color: '#c9dde8' }),
      row('time', { right: 0, top: 8, width: 320, height: 24, gap: 8, justify: 'end' }, [
        text('label', { key: '2_10075', size: 17, color: '#c9dde8' }),
        text('_labTime', { size: 18, weight: 600, color: color.cyan }),
      ]),
      column('_goals', { left: 0, right: 0, top: 76, height: 310, gap: 8 }),
      panel({ left: 0, right: 0, bottom: 0, height: 226 }, [
        text('_labBox', { left: 18, top: 16, width: 270, size: 22, bold: true }),
        text('_labClaimed', { right: 18, top: 18, width: 170, size: 17, color: color.dim }),
        progressBar('_barDay', { left: 18, right: 18, top: 54 }),
        rewards('_boxRewards', { left: 18, bottom: 20, width: 250, size: 112, most: 2 }),
        amberButton('_btnDayBox', '3_pveVirtualDrill10', { right: 18, bottom: 20, width: 170, height: 56, size: 20 }),
      ]),
    ]),
  ],
);
