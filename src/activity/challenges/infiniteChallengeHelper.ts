import { AppMain } from '../../foundation/AppMain';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { waitsIn } from '../waitsIn';
import { type InfiniteState, repeatsLeft } from './infiniteStages';
import { isSettling } from './settling';

/** The infinite challenge of an activity. */
export class infiniteChallengeHelper {
  /** Rewards of stages that were cleared before, left for today. */
  static repeatsLeft(state: InfiniteState): number {
    return repeatsLeft(state, TimeTool.calendar.startOf('day', AppMain.Invoke.userData.getServerTime()));
  }

  /** There is something to fight for today. */
  static getRedCount(activityId: number): boolean {
    const { userData } = AppMain.Invoke;
    return waitsIn<InfiniteState>(
      activityId,
      ({ endTime = [] }, state) =>
        !isSettling(userData.getActivityTime(endTime), userData.getServerTime()) &&
        infiniteChallengeHelper.repeatsLeft(state) > 0,
    );
  }
}
