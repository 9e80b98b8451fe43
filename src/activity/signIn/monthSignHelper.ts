import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { ReminderProxy } from '../../data/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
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
    AppMain.Invoke.Net.request(
      'game.userHandler.getSignData',
      {},
      ({ code, result }) => {
        if (code !== 200) return;
        monthSignHelper.signData = result!.signData;
        callback?.();
        ReminderProxy.changeValue(ReminderProfessionType.MonthSignRed);
      },
      true,
    );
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
