import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityHost } from './ActivityHost';
import { activityHost } from './activityHostLayout';

/** What the server runs for a while. */
export class limitTimeActivities extends ActivityHost {
  protected override activities(): ActivityInfo[] {
    return ActivityHelper.getLimitTimeActivityList();
  }
}

export default activityHost(limitTimeActivities, 'ui_limitedEvents');
