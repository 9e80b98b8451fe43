/** What tasks count, as far as screens treat it in a way of its own: the column "type" of the table "task". */
export const TaskType = {
  /** The player's total combat power; the server hears of it when it reaches a goal. */
  totalCombat: 1003,
  /** Other tasks. */
  parts: 1019,
} as const;
