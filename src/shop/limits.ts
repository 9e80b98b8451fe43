import type { Period } from '../foundation/tools/Calendar';

interface Limit {
  /** How long a purchase counts; without one for good. */
  period?: Period;
  /** Language key, with the bought and the allowed number. */
  label: string;
}

/** What the `limit_type` of goods means; 0 stands for no limit. */
export const limits: Record<number, Limit | undefined> = {
  1: { period: 'day', label: '6_principalline_10003' },
  2: { period: 'week', label: '6_principalline_10004' },
  3: { period: 'month', label: '6_principalline_10005' },
  4: { label: '6_principalline_10006' },
  // One run of the dimension war.
  5: { period: 14, label: 'shop_runLimit' },
};
