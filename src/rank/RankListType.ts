/** The leaderboards, by the numbers under which the client asks for them. */
export enum RankListType {
  pointsRace = 2,
  /** The points race of all servers. */
  pointsRaceAll = 3,
  riftStars = 5,
  drill = 6,
  /** Growth of the units of a camp. */
  growth1 = 9,
  growth2 = 10,
  growth3 = 11,
  growth6 = 12,
  /** A corridor of the fortress: 16 and the corridor's type. */
  corridor1 = 17,
  corridor2 = 18,
  corridor3 = 19,
  corridor4 = 20,
  /** Not a list: likes for a player's card. */
  profile = 21,
  mobileFortress = 22,
  trade = 23,
  elite = 24,
  /** Bronze, silver and gold. */
  qualifying1 = 25,
  qualifying2 = 26,
  qualifying3 = 27,
  /** Events, by their own numbers. */
  bossChallenge = 500,
  infiniteChallenge = 513,
  /** Points of the backup drive. */
  supplies = 205,
}
