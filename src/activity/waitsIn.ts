import type { ActivityInfo } from '../net/protocol';
import { ActivityHelper } from './ActivityHelper';
import type { Claims } from './Claims';

/** For counts of red dots, which are asked by an activity's id: whether it waits by what the server keeps of the player in it. */
export function waitsIn<State extends object = Claims>(
  activityId: number,
  waits: (activity: ActivityInfo, state: Partial<State>) => boolean,
): boolean {
  const activity = ActivityHelper.getActivityInfoById(activityId);
  if (!activity || !ActivityHelper.isValidTimeByActivityInfo(activity)) return false;
  return waits(activity, ActivityHelper.getActivityData<State>(activity.type, activityId) ?? {});
}
