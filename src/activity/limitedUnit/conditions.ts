import type { UserInfo } from '../../net/protocol';

/** What a condition of the limited unit asks for. */
export const ConditionType = { campaign: 1, logins: 2, card: 3, all: 4 } as const;

interface Condition {
  id: number;
  taskType: number;
  value: number;
}

type Whose = Pick<UserInfo, 'threadData' | 'loginDayCount' | 'cardData'>;

/** Whether a player meets a condition; the last one is met by having claimed all others, so many as given. */
export function isMet(
  { taskType, value }: Condition,
  user: Whose,
  now: number,
  claimed: number[],
  others: number,
): boolean {
  switch (taskType) {
    case ConditionType.campaign:
      return (user.threadData?.threadId ?? 0) > value;
    case ConditionType.logins:
      return (user.loginDayCount ?? 0) >= value;
    case ConditionType.card:
      return user.cardData?.some(({ id, eTime }) => id === value && now < eTime) ?? false;
    default:
      return claimed.length >= others;
  }
}
