/*
 * Stores when the player last opened an activity and tells whether that was on the current game
 * day.
 */
import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';
import { TimeTool } from '../foundation/tools/TimeTool';

/**
 * The user id keeps players who share a device apart.
 */
const openedKey = (activityId: number) =>
  `${AppMain.Invoke.userData.getUserInfo().userId}_activityLastOpenTime_${activityId}`;

export const saveLastOpenTime = (activityId: number): void =>
  StorageEx.set(openedKey(activityId), AppMain.Invoke.userData.getServerTime());

/** Whether the player hasn't looked at it on this game day. */
export function isTodayNotOpen(activityId: number): boolean {
  const opened = StorageEx.getFloat(openedKey(activityId));
  // Without a stored time the activity counts as unopened.
  return !opened || !TimeTool.isSameDayByRefresh(opened);
}
