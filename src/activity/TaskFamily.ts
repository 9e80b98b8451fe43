/** Families of tasks that code asks for: column "sys_type" of the table "task". */
export const TaskFamily = {
  /** The rewards along the whole campaign. */
  campaign: 13,
  /** The goals of each chapter. */
  chapterGoal: 14,
  dispatchRank: 25,
  facility: 26,
  experiment: 27,
};
