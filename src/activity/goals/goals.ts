import type { ActivityData, ActivityInfo } from '../../net/protocol';
import type { Claims } from '../Claims';

export type Goal = NonNullable<ActivityData['goals']>[number];

/** What the server keeps of a player in an event with goals. */
export interface GoalState extends Claims {
  /** What was gathered since the event began: money in cents, or points. */
  value?: number;
}

/** Reached and not claimed. */
export const goalsWaiting = (
  { dataList }: Pick<ActivityInfo, 'dataList'>,
  { value = 0, exchangeArr = [] }: GoalState,
): Goal[] => (dataList.goals ?? []).filter((goal) => value >= goal.value && !exchangeArr.includes(goal.id));
