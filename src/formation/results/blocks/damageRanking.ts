import { sortBy } from 'es-toolkit';
import type { DamageRanking } from '../../../rank/records';

/** As many places as the board has. */
const places = 100;

/** Adds a fight to the own row. Answers with the new place and how far up it is; null when the place is no better. */
export function climb(ranking: DamageRanking, damage: number): { place: number; by: number } | null {
  const { rankList, myRankData: own } = ranking;
  own.integral += damage;
  const beaten = sortBy(rankList, ['rank']).find(({ integral = 0 }) => integral < own.integral);
  const before = own.rank;
  if (beaten && before > 0 && beaten.rank >= before) return null;
  own.rank = beaten?.rank ?? (rankList.length < places ? rankList.length + 1 : 0);
  // Whoever had no place has come up from somewhere.
  const by = beaten && before > 0 ? before - beaten.rank : 1 + Math.floor(Math.random() * 100);
  return { place: own.rank, by };
}
