/*
 * Fills an event screen with the events that carry the wonderfulActivity tag, in the order the
 * helper returns them.
 */
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag } from '../activities';
import { ActivityHost } from './ActivityHost';
import { activityHost } from './activityHostLayout';

/** What runs for everybody at any time. */
export class wonderfulActivities extends ActivityHost {
  protected override activities(): ActivityInfo[] {
    return ActivityHelper.getActivityListByTag(ActivityTag.wonderfulActivity);
  }
}

/**
 * Takes the plain frame, without the help button and the quiet setting of the limited screens.
 */
export default activityHost(wonderfulActivities, 'ui_events');
