import { ReminderProfessionType } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';
import { device } from '../engine/device';
import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';

/** The boss challenge of an activity. */
export class bossChallengeData {
  /** A day's fight puts out the day's red dot. */
  static saveLastBattleTime(activityId: number): void {
    const { userId } = AppMain.Invoke.userData.getUserInfo();
    StorageEx.set(`${userId}_bossChallengeLastBattleTime_${activityId}`, device.now());
    ReminderProxy.changeValue(ReminderProfessionType.bossChallenge);
  }
}
