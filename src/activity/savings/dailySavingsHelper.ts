import { AppMain } from '../../foundation/AppMain';
import { claimReward } from '../../net/claimReward';

/** Days with a top-up fill a jar; each of them brings a reward. */
export class dailySavingsHelper {
  static claim(day: number): void {
    claimReward('game.activityHandler.receiveDailySavings', { day });
  }

  /** A day that counts and isn't claimed stands there as 0. */
  static dailySavingsRed(): boolean {
    const { exchangeMap = {} } = AppMain.Invoke.userData.getUserInfo().dailySavingsData ?? {};
    return Object.values(exchangeMap).includes(0);
  }
}
