import { type GoalState, goalsWaiting } from '../goals/goals';
import { waitsIn } from '../waitsIn';

/** What the points' panel and its red dot ask. */
export class accumulatedPointsHelper {
  static accumulatedPointsRed(activityId: number): boolean {
    return waitsIn<GoalState>(activityId, (activity, state) => goalsWaiting(activity, state).length > 0);
  }
}
