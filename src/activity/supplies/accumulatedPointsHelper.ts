import type { ActivityInfo } from '../../net/protocol';
import { type GoalState, goalsWaiting } from '../goals/goals';

/** What the points' panel and its red dot ask. */
export class accumulatedPointsHelper {
  static accumulatedPointsRed(activity: ActivityInfo, state: GoalState): boolean {
    return goalsWaiting(activity, state).length > 0;
  }
}
