import { getActivityOpenDay } from '../../foundation/tools/Util';
import type { ActivityInfo } from '../../net/protocol';
import { waitsIn } from '../waitsIn';
import { openDayOf } from './loginGiftRules';

/** What the login gifts' panel and their red dot ask. */
export class sevenActivityHelper {
  /** The first day of the event is day 1. */
  static today({ startTime = [] }: ActivityInfo): number {
    return getActivityOpenDay(startTime) + 1;
  }

  /** Whether a gift waits to be claimed. */
  static sevenActivityRed(activityId: number): boolean {
    return waitsIn(activityId, (activity, { exchangeArr = [] }) => {
      const today = sevenActivityHelper.today(activity);
      const gifts = activity.dataList.sevenDay ?? [];
      return gifts.some(({ id }, index) => today >= openDayOf(index, gifts.length) && !exchangeArr.includes(id));
    });
  }
}
