import { sortBy } from 'es-toolkit';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag, ActivityType } from '../activities';
import { ActivityHost } from './ActivityHost';
import { activityHost } from './activityHostLayout';

const order: number[] = [
  ActivityType.boosChallenge,
  ActivityType.limitTimeGift,
  ActivityType.openServerSign,
  ActivityType.openServerLvUp,
  ActivityType.openWeekGift,
  ActivityType.limitTimeRecharge,
];

/** What the first weeks bring. */
export class limitTimeOpenServerActivities extends ActivityHost {
  protected override activities(): ActivityInfo[] {
    const listed = ActivityHelper.getActivityListByTag(ActivityTag.limitTimeOpenServerActivity);
    return sortBy(listed, [({ type }) => (order.includes(type) ? order.indexOf(type) : order.length)]);
  }
}

export default activityHost(limitTimeOpenServerActivities, 'ui_openingEvents');
