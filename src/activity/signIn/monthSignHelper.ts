import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { ReminderProxy } from '../../data/ReminderProxy';
import { lookUp } from '../../net/lookUp';
import type { Result } from '../../net/protocol';
import { claimReward } from '../claimReward';

type SignData = Result<'game.userHandler.getSignData'>['signData'];

/** This month's card of the sign-in, as the server keeps it. */
export class monthSignHelper {
  private static signData: SignData | null = null;

  /** Nothing until it has come. */
  static getActivityData(): SignData | null {
    return monthSignHelper.signData;
  }

  static getSignData(callback?: () => void): void {
    lookUp('game.userHandler.getSignData', {}, ({ signData }) => {
      monthSignHelper.signData = signData;
      callback?.();
      ReminderProxy.changeValue(ReminderProfessionType.MonthSignRed);
    });
  }

  static sign(done: () => void): void {
    claimReward('game.userHandler.sign', {}, ({ signCount }) => {
      Object.assign(monthSignHelper.signData!, { signCount, status: 1 });
      done();
      ReminderProxy.changeValue(ReminderProfessionType.MonthSignRed);
    });
  }

  static signCumulative(id: number, done: () => void): void {
    claimReward('game.userHandler.signCumulative', { id }, ({ exchangeList }) => {
      monthSignHelper.signData!.exchangeList = exchangeList;
      done();
    });
  }

  static MonthSignRed(): boolean {
    return monthSignHelper.signData?.status === 0;
  }
}
