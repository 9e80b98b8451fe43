/*
 * Answers how the seven-day event stands: which day it is, what has been claimed and what waits to
 * be taken. Nothing is kept here; each answer is read anew from activity data, task data and the
 * tables taskday and daysum. The answers build on one another, from claimedOf through isDayDone to
 * isAllDone, and both the screen and the reminders use them, so a changed rule reaches both.
 */
import { sum } from 'es-toolkit';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import type { ActivityInfo, ItemEntry } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import type { ActivityReply } from '../ActivityRequests';
import { ActivityType } from '../activities';
import { eventDay, type SevenDaysState } from './sevenDaysRules';

export const days = [1, 2, 3, 4, 5, 6, 7];

/** What the player has done in the seven days. */
export class activity_sevenHelper {
  static getActivityData(): SevenDaysState {
    const activity = ActivityHelper.getSevenDayActivity();
    // Without an activity or stored state the result is an empty object, which reads as no box
    // claimed and no status.
    return (activity && ActivityHelper.getActivityData(activity.type, activity.activityId)) ?? {};
  }

  static setActivityData(state: SevenDaysState): void {
    const activity = ActivityHelper.getSevenDayActivity();
    // With no activity there is no key to store under, and the state is dropped silently.
    if (activity) ActivityHelper.setActivityData(activity.type, activity.activityId, state);
  }

  static today({ startTime = [] }: ActivityInfo): number {
    const { userData } = AppMain.Invoke;
    return eventDay(userData.getActivityTime(startTime), userData.getServerTime());
  }

  /** The tasks of a day. */
  static goalsOf(day: number): number[] {
    return rowsOf(AppMain.Invoke.Config, 'taskday', 'day', day).map((row) => row.goal_id);
  }

  /** The task that all tasks of a day make up. */
  static boxOf(day: number): number {
    // A day without a row in daysum gives 0.
    return AppMain.Invoke.Config.getRowAttr('daysum', 'day', day, 'goal_id') ?? 0;
  }

  static claimedOf(day: number): number {
    return activity_sevenHelper.goalsOf(day).filter((id) => AppMain.Invoke.taskData.isReceiveByTaskId(id)).length;
  }

  static isBoxClaimed(day: number): boolean {
    // Claimed boxes are found by task id in the activity's exchangeArr, unlike goals, whose claims
    // are read from taskData.
    return activity_sevenHelper.getActivityData().exchangeArr?.includes(activity_sevenHelper.boxOf(day)) ?? false;
  }

  static isDayDone(day: number): boolean {
    // Asks for claimed goals, not merely finished ones. A day without rows counts as done, since 0
    // >= 0.
    return activity_sevenHelper.claimedOf(day) >= activity_sevenHelper.goalsOf(day).length;
  }

  /** Whether nothing but the last box is left. */
  static get isAllDone(): boolean {
    // The final box isn't part of this; callers look at status to learn whether it has been taken.
    return days.every((day) => activity_sevenHelper.isDayDone(day) && activity_sevenHelper.isBoxClaimed(day));
  }

  static registerReminder(): void {
    const { taskData } = AppMain.Invoke;
    const waiting = (day: number) => {
      const activity = ActivityHelper.getSevenDayActivity();
      // With today 3, day 4 gives 0 whatever its tasks say, because its tab can't be opened yet.
      if (!activity || day > activity_sevenHelper.today(activity)) return 0;
      const goals = activity_sevenHelper.goalsOf(day).filter((id) => taskData.isEnableReceiveByTaskId(id)).length;
      // The box adds 1 only once the day's goals are all claimed: two goals ready to claim give 2,
      // and after the last claim the box alone gives 1.
      return goals + Number(activity_sevenHelper.isDayDone(day) && !activity_sevenHelper.isBoxClaimed(day));
    };
    const isFinalDue = () => activity_sevenHelper.isAllDone && !activity_sevenHelper.getActivityData().status;
    ReminderProxy.registerCommand(ReminderProfessionType.ActivitySevenByDay, (day) => waiting(Number(day)));
    ReminderProxy.registerCommand(
      ReminderProfessionType.ActivitySeven,
      () => sum(days.map(waiting)) + Number(Boolean(ActivityHelper.getSevenDayActivity()) && isFinalDue()),
    );
  }

  /**
   * done gets the reply's rewards, or an empty list if it has none. refused matters just as much
   * to the screen, which lets the machine move again in either callback.
   */
  static claim(taskId: number, mode: number, done: (rewards: ItemEntry[]) => void, refused: () => void): void {
    const take = ({ result: { rewards = [] } }: ActivityReply) => done(rewards);
    ActivityHelper.ActivityHelper_sendMsg(ActivityType.ActivitySeven, { taskId, mode }, take, refused);
  }
}
