/*
 * Puts the wonderfulActivities screen into the common event frame, titled ui_events.
 */
import { activityHost } from './activityHostLayout';
import { wonderfulActivities } from './wonderfulActivities';

export default activityHost(wonderfulActivities, 'ui_events');
