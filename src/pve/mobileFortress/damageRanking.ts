import { sortBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { ownRow, type RankEntry, type RankListResult } from '../../rank/records';

/** The leaderboard of the mobile fortress as it was last fetched; a copy of the own row goes on with each fight. */
export interface DamageRanking extends RankListResult {
  myRankData: RankEntry & { integral: number };
  /** The game day that it tells of: each begins with an empty board. */
  day?: number;
}

/** As many places as the board has. */
const places = 100;

const today = () => TimeTool.calendar.startOf('day', AppMain.Invoke.userData.getServerTime());

export const withOwnRow = (board: RankListResult, userId?: RankEntry['userId']): DamageRanking => ({
  ...board,
  myRankData: { integral: 0, ...ownRow(board, userId) },
});

export function keepRanking(board: RankListResult): DamageRanking {
  const ranking = { ...withOwnRow(board), day: today() };
  Constants.PveSpaceTimeRank = ranking;
  return ranking;
}

export function rankingOfToday(): DamageRanking | null {
  const ranking = Constants.PveSpaceTimeRank as DamageRanking | null;
  return ranking?.day === today() ? ranking : null;
}

/** Adds a fight to the own row. Answers with the new place, and how far up it is from the one before; null for no better one. */
export function climb(ranking: DamageRanking, damage: number): { place: number; by?: number } | null {
  const { rankList, myRankData: own } = ranking;
  if (damage <= 0) return null;
  own.integral += damage;
  const beaten = sortBy(rankList, ['rank']).find(({ integral = 0 }) => integral < own.integral);
  const before = own.rank;
  if (!before) {
    own.rank = beaten?.rank ?? (rankList.length < places ? rankList.length + 1 : 0);
    return own.rank ? { place: own.rank } : null;
  }
  if (!beaten || beaten.rank >= before) return null;
  own.rank = beaten.rank;
  return { place: own.rank, by: before - own.rank };
}
