import { sortBy } from 'es-toolkit';

interface DamageRow {
  userId?: number | string;
  /** 0 for none. */
  rank: number;
  /** The damage of the day. */
  integral: number;
}

/** The world boss's board as the client keeps it; the own row goes on with each fight. */
export interface DamageRanking {
  rankList: DamageRow[];
  myRankData: DamageRow;
}

/** As many places as the board has. */
const places = 100;

/** The answer of the server with the player's own row; who isn't on the board has one without a place. */
export function withOwnRow(
  board: { rankList: DamageRow[]; integral1?: number; integral2?: number },
  userId: number | string | undefined,
): DamageRanking {
  const { rankList, integral1 = 0, integral2 = 0 } = board;
  const own = rankList.find((row) => Number(row.userId) === Number(userId));
  return { ...board, myRankData: { ...(own ?? { rank: 0, integral: integral1, integral2, click: 0 }) } };
}

/** Adds a fight to the own row. Answers with the new place and how far up it is; null when the place is no better. */
export function climb(ranking: DamageRanking, damage: number): { place: number; by: number } | null {
  const { rankList, myRankData: own } = ranking;
  own.integral += damage;
  const beaten = sortBy(rankList, ['rank']).find(({ integral }) => integral < own.integral);
  const before = own.rank;
  if (beaten && before > 0 && beaten.rank >= before) return null;
  own.rank = beaten?.rank ?? (rankList.length < places ? rankList.length + 1 : 0);
  // Whoever had no place has come up from somewhere.
  const by = beaten && before > 0 ? before - beaten.rank : 1 + Math.floor(Math.random() * 100);
  return { place: own.rank, by };
}
