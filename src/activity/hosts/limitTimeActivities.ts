/*
 * Fills the limited event screen with the list ActivityHelper gives for limited time, leaving all
 * other behaviour to the base class.
 */
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { limitedActivityHost } from './activityHostLayout';
import { LimitedActivityHost } from './LimitedActivityHost';

/** What the server runs for a while. */
export class limitTimeActivities extends LimitedActivityHost {
  protected override activities(): ActivityInfo[] {
    return ActivityHelper.getLimitTimeActivityList();
  }
}

/**
 * This frame adds the _btnHelp that the base class switches on and off by the chosen event.
 */
export default limitedActivityHost(limitTimeActivities, 'ui_limitedEvents');
