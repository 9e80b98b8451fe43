import { waitsIn } from '../waitsIn';
import { type GoalState, goalsWaiting } from './goals';

/** What the limited recharge's red dot asks. */
export class limitTimeRechargeHelper {
  static limitTimeRechargeRed(activityId: number): boolean {
    return waitsIn<GoalState>(activityId, (activity, state) => goalsWaiting(activity, state).length > 0);
  }
}
