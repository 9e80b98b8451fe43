import { ActivityHelper } from '../activity/ActivityHelper';
import type { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import type { ActivityInfo } from '../net/protocol';

/** The red-dot kinds of activities and, beside them, the activities' ids. Activities without a dot are left out. */
export function activityReminders(activities: ActivityInfo[]): { kinds: ReminderProfessionType[]; ids: number[] } {
  const dotted = activities.flatMap(({ type, activityId }) => {
    const kind = ActivityHelper.getReminderTypeByActivityType(type);
    return kind ? [{ kind, activityId }] : [];
  });
  return { kinds: dotted.map(({ kind }) => kind), ids: dotted.map(({ activityId }) => activityId) };
}
