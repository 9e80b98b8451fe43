/*
 * Puts the limitTimeOpenServerActivities screen into the common event frame, titled
 * ui_openingEvents.
 */
import { activityHost } from './activityHostLayout';
import { limitTimeOpenServerActivities } from './limitTimeOpenServerActivities';

export default activityHost(limitTimeOpenServerActivities, 'ui_openingEvents');
