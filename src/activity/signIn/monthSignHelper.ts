import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { claimReward } from '../../net/claimReward';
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

  static getSignData(): void {
    lookUp('game.userHandler.getSignData', {}, ({ signData }) => {
      monthSignHelper.signData = signData;
      Event.emit(EventKeyEnum.change_activityData);
      ReminderProxy.changeValue(ReminderProfessionType.MonthSignRed);
    });
  }

  /** `done` shows what it brought. */
  static sign(done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.sign', {}, ({ signCount, rewards }) => {
      Object.assign(monthSignHelper.signData!, { signCount, status: 1 });
      done(rewards);
      ReminderProxy.changeValue(ReminderProfessionType.MonthSignRed);
    });
  }

  static signCumulative(id: number): void {
    claimReward('game.userHandler.signCumulative', { id }, ({ exchangeList }) => {
      monthSignHelper.signData!.exchangeList = exchangeList;
      Event.emit(EventKeyEnum.change_activityData);
    });
  }

  static MonthSignRed(): boolean {
    return monthSignHelper.signData?.status === 0;
  }
}
