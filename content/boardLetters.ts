import { RankListType } from '../src/rank/RankListType';

/** The leaderboards that pay by mail, by the name of each. */
const boardNames = new Map<RankListType, string>([
  [RankListType.pointsRace, '3_rankTitle5'],
  [RankListType.pointsRaceAll, '3_rankTitle6'],
  [RankListType.riftStars, '3_rankTitle12'],
  [RankListType.corridor1, '3_rankTitle10'],
  [RankListType.corridor2, '3_rankTitle8'],
  [RankListType.corridor3, '3_rankTitle9'],
  [RankListType.corridor4, '3_rankTitle11'],
  [RankListType.mobileFortress, '4_FORTRESS5'],
  [RankListType.elite, '5_pvpElite7'],
  [RankListType.qualifying1, 'pvpQualifyingRank1'],
  [RankListType.qualifying2, 'pvpQualifyingRank2'],
  [RankListType.qualifying3, 'pvpQualifyingRank3'],
  [RankListType.bossChallenge, 'activity_boss'],
  [RankListType.infiniteChallenge, 'activity_infinite'],
  [RankListType.supplies, '7_activity51'],
]);

/** Mails of other kinds have numbers below. */
const first = 100;

/** A row of the table `mail` for each of them. */
export const boardLetters = [...boardNames].map(([board, title]) => ({ id: first + board, title, text: 'mail_rank' }));

/** The letter of a board: the time that it pays for, the board and the place fill its text. */
export const boardLetter = (board: RankListType, time: 'day' | 'season') => ({
  format: first + board,
  params: [`LAN.${boardNames.get(board)}`, `LAN.mail_rank_${time}`],
});
