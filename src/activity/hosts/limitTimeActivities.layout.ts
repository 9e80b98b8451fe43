/*
 * Puts the limitTimeActivities screen into the common event frame, titled ui_limitedEvents.
 */
import { activityHost } from './activityHostLayout';
import { limitTimeActivities } from './limitTimeActivities';

export default activityHost(limitTimeActivities, 'ui_limitedEvents');
