import { AppMain } from '../../foundation/AppMain';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityType } from '../activities';
import { waitsIn } from '../waitsIn';
import { type InfiniteState, isWithinReach, repeatsLeft, type StageRow } from './infiniteStages';
import { isSettling } from './settling';

/** The infinite challenge of an activity. */
export class infiniteChallengeHelper {
  static stageRow(id: number, order: number): StageRow {
    return AppMain.Invoke.Config.get('infi_challenge_stage')!.getRowFrom2ColName('id', id, 'order', order)!;
  }

  /** The best points of a stage; 0 until it is cleared. */
  static getOrderScore(activityId: number, order: number): number {
    const state = ActivityHelper.getActivityData<InfiniteState>(ActivityType.infiniteChallenge, activityId);
    return state?.scores?.[order] ?? 0;
  }

  /** Whether the captain is far enough for a stage. */
  static isUnlock(id: number, order: number): boolean {
    return isWithinReach(infiniteChallengeHelper.stageRow(id, order), AppMain.Invoke.userData.getLevel());
  }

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
