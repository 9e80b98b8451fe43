/** Families of tasks that code asks for: column "sys_type" of the table "task". */
export const TaskFamily = {
  daily: 3,
  weekly: 4,
  achievement: 5,
  /** The rewards along the whole campaign. */
  campaign: 13,
  /** The goals of each chapter. */
  chapterGoal: 14,
  growthRoad: 21,
  /** The goals of a new player's first week: the event gives their rewards. */
  sevenDays: 22,
  /** In the stands of the elite tournament, each day anew. */
  eliteStands: 24,
  dispatchRank: 25,
  facility: 26,
  experiment: 27,
  /** Daily ones for the pass of an event. */
  eventPass: 28,
  /** Those of a season of the guild war, which lasts a week. */
  guildWar: 29,
};
