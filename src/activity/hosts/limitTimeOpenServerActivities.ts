/*
 * Fills the limited event screen with the events tagged for the opening weeks, sorted by a fixed
 * order of types.
 */
import { sortBy } from 'es-toolkit';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag, ActivityType } from '../activities';
import { limitedActivityHost } from './activityHostLayout';
import { LimitedActivityHost } from './LimitedActivityHost';

/**
 * The position here is the sort rank, so moving a line moves the event on the rail.
 */
const order: number[] = [
  ActivityType.boosChallenge,
  ActivityType.limitTimeGift,
  ActivityType.openServerSign,
  ActivityType.openServerLvUp,
  ActivityType.openWeekGift,
  ActivityType.limitTimeRecharge,
];

/** What the first weeks bring. */
export class limitTimeOpenServerActivities extends LimitedActivityHost {
  protected override activities(): ActivityInfo[] {
    const listed = ActivityHelper.getActivityListByTag(ActivityTag.limitTimeOpenServerActivity);
    // Types that aren't listed get rank 6, behind limitTimeRecharge with 5; a bare indexOf would
    // give them -1 and put them first. Events of equal rank keep the order they came in.
    return sortBy(listed, [({ type }) => (order.includes(type) ? order.indexOf(type) : order.length)]);
  }
}

export default limitedActivityHost(limitTimeOpenServerActivities, 'ui_openingEvents');
