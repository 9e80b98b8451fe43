import { device } from '../engine/device';
import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';
import { TimeTool } from '../foundation/tools/TimeTool';
import type { ActivityInfo } from '../net/protocol';
import { ActivityHelper } from './ActivityHelper';

const openedKey = (activityId: number) =>
  `${AppMain.Invoke.userData.getUserInfo().userId}_activityLastOpenTime_${activityId}`;

export const saveLastOpenTime = (activityId: number): void => StorageEx.set(openedKey(activityId), device.now());

/** The player looks at an activity whose dot may only say that there is something to see today. */
export function markSeen({ type, activityId }: ActivityInfo): void {
  if (!isTodayNotOpen(activityId)) return;
  saveLastOpenTime(activityId);
  ActivityHelper.changeDot(type);
}

/** Whether the player hasn't looked at it on this game day. */
export function isTodayNotOpen(activityId: number): boolean {
  const opened = StorageEx.getFloat(openedKey(activityId));
  return !opened || !TimeTool.isSameDayByRefresh(opened);
}
