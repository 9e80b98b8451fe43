/*
 * Works out how many trays are open and whether one can be taken, so that panel and red dot follow
 * the same rule.
 */
import { AppMain } from '../../foundation/AppMain';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { waitsIn } from '../waitsIn';
import { type LunchBox, traysOpen } from './trays';

/** What the lunch box's panel and its red dot ask. */
export class halfMonthGiftHelper {
  static open(activity: ActivityInfo, box: LunchBox): number {
    const now = AppMain.Invoke.userData.getServerTime();
    // An end of 0 becomes infinity, so an event without an end has no last day that opens all
    // trays.
    return traysOpen(box, TimeTool.calendar, now, ActivityHelper.endOf(activity) || Infinity);
  }

  /** Whether a tray waits. */
  static halfMonthRed(activityId: number): boolean {
    return waitsIn<LunchBox>(activityId, (activity, box) => {
      const open = halfMonthGiftHelper.open(activity, box);
      // An unbought box has open at 0, which no id from 1 on reaches, so it raises no dot.
      return (activity.dataList.days ?? []).some(({ id }) => id <= open && !box.exchangeArr?.includes(id));
    });
  }
}
