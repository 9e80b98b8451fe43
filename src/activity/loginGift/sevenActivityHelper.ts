/*
 * Finds the enabled login gift activity to read or store its claims, and decides from day and
 * claims whether the red dot shows. Panel and dot share `today` and `openDayOf`, so they agree on
 * when a gift opens.
 */
import { getActivityOpenDay } from '../../foundation/tools/Util';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityType } from '../activities';
import type { Claims } from '../Claims';
import { waitsIn } from '../waitsIn';
import { openDayOf } from './loginGiftRules';

/** What the login gifts' panel and their red dot ask. */
export class sevenActivityHelper {
  /**
   * Without an enabled activity or stored claims the answer is an empty object, which readers take
   * as nothing claimed.
   */
  static getActivityData(): Claims {
    const activity = ActivityHelper.getEnableActivityByType(ActivityType.sevenActivity);
    return (activity && ActivityHelper.getActivityData(activity.type, activity.activityId)) ?? {};
  }

  static setActivityData(state: Claims): void {
    const activity = ActivityHelper.getEnableActivityByType(ActivityType.sevenActivity);
    if (activity) ActivityHelper.setActivityData(activity.type, activity.activityId, state);
  }

  /** The first day of the event is day 1. */
  static today({ startTime = [] }: ActivityInfo): number {
    return getActivityOpenDay(startTime) + 1;
  }

  /** Whether a gift waits to be claimed. */
  static sevenActivityRed(activityId: number): boolean {
    return waitsIn(activityId, (activity, { exchangeArr = [] }) => {
      const today = sevenActivityHelper.today(activity);
      const gifts = activity.dataList.sevenDay ?? [];
      // A gift's place in the list sets its day, so the order of `sevenDay` matters.
      return gifts.some(({ id }, index) => today >= openDayOf(index, gifts.length) && !exchangeArr.includes(id));
    });
  }
}
