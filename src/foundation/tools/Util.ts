import { AppMain } from '../AppMain';
import { TimeTool } from './TimeTool';

type KeySet = readonly [daysAndHours: string, hoursAndMinutes: string, minutesAndSeconds: string];

/** A remaining time as a language key and its two parameters; the key tells days, hours or minutes as the larger one. */
export function getActivityTime(
  ms: number,
  keys: KeySet = ['3_time7', '3_time8', '3_time9'],
): { str: string; params: string[] } {
  const { day, hour, minute, second } = TimeTool.parseRemainingTime(ms);
  if (day > 0) return { str: keys[0], params: [String(day), String(hour)] };
  if (hour > 0) return { str: keys[1], params: [String(hour), String(minute)] };
  return { str: keys[2], params: [String(minute), String(second)] };
}

/** Index of the current game day since an activity's start (its date list, or server ms): 0 on the first day. */
export function getActivityOpenDay(startTime: number | number[]): number {
  const { userData } = AppMain.Invoke;
  const start = typeof startTime === 'number' ? startTime : userData.getActivityTime(startTime);
  return Math.floor(TimeTool.getDayDifferenceByRefresh(start, userData.getServerTime()));
}
