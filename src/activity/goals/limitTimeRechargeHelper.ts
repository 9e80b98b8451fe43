import { accumulatedPointsHelper } from '../supplies/accumulatedPointsHelper';

/** What the limited recharge's red dot asks: money counts there as points do elsewhere. */
export class limitTimeRechargeHelper {
  static limitTimeRechargeRed(activityId: number): boolean {
    return accumulatedPointsHelper.accumulatedPointsRed(activityId);
  }
}
