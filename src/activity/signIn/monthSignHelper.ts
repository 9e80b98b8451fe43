/*
 * Keeps one copy of the month's sign-in data and carries the requests that change it. The answer
 * to getSignData replaces the copy, while sign and signCumulative bring their answers into it
 * before they hand the rewards to the caller. Replacing it emits change_activityData; MonthSignRed
 * reads the same copy.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';

type SignData = Result<'game.userHandler.getSignData'>['signData'];

/** This month's card of the sign-in, as the server keeps it. */
export class monthSignHelper {
  private static signData: SignData | null = null;

  /** Nothing until it has come. */
  static getActivityData(): SignData | null {
    return monthSignHelper.signData;
  }

  static setActivityData(signData: SignData): void {
    monthSignHelper.signData = signData;
    Event.emit(EventKeyEnum.change_activityData);
  }

  /** The year on the server's calendar, and its month from 1 to 12. */
  static getY(): number {
    return AppMain.Invoke.userData.getServerMoment().year();
  }

  static getMonth(): number {
    return AppMain.Invoke.userData.getServerMoment().month() + 1;
  }

  /**
   * The data is stored before the callback runs, and the reminder is told after both. The method
   * names its class instead of using this, so it can be passed on unbound.
   */
  static getSignData(callback?: () => void): void {
    lookUp('game.userHandler.getSignData', {}, ({ signData }) => {
      monthSignHelper.setActivityData(signData);
      callback?.();
      ReminderProxy.changeValue(ReminderProfessionType.MonthSignRed);
    });
  }

  /** `done` shows what it brought. */
  static sign(done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.sign', {}, ({ signCount, rewards }) => {
      // Changed in place and without the event: the caller redraws when it is ready, as
      // monthSignPrefab does in the middle of its jerk. The data must have been loaded by then.
      Object.assign(monthSignHelper.signData!, { signCount, status: 1 });
      done(rewards);
      ReminderProxy.changeValue(ReminderProfessionType.MonthSignRed);
    });
  }

  static signCumulative(id: number, callback: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.signCumulative', { id }, ({ exchangeList, rewards }) => {
      // A new object with the old fields and the new exchangeList, sent through the setter so that
      // the event goes out.
      monthSignHelper.setActivityData({ ...monthSignHelper.signData!, exchangeList });
      callback(rewards);
    });
  }

  /**
   * False as long as no data has come.
   */
  static MonthSignRed(): boolean {
    return monthSignHelper.signData?.status === 0;
  }
}
