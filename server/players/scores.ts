import { sumBy } from 'es-toolkit';
import { campOf } from '../../content/cast';
import type { HeroData } from '../../src/net/protocol';
import { RankListType } from '../../src/rank/RankListType';
import type { Score } from '../rank/Board';
import type { PlayerRecord } from './PlayerRecord';

/** Boards that nobody reports to: the sum of level times stars over all units of a camp. */
const growthCamps: Partial<Record<RankListType, number>> = {
  [RankListType.growth1]: 1,
  [RankListType.growth2]: 2,
  [RankListType.growth3]: 3,
  [RankListType.growth6]: 6,
};

/** What a player has on a leaderboard in the season that began then. */
export function scoreOf(record: PlayerRecord, board: RankListType, season: number): Score | undefined {
  if (board in growthCamps) return growthOf(Object.values(record.bag.heroMap), board);
  if (board === RankListType.trade) return { integral: fortuneOf(record, season), at: 0 };
  // One race, ranked on each server and among all of them.
  const kept = board === RankListType.pointsRaceAll ? RankListType.pointsRace : board;
  return record.own.scores[kept]?.[season];
}

/** What these units bring on a board of growth; nothing on any other. */
export function growthOf(units: readonly HeroData[], board: RankListType): Score | undefined {
  const camp = growthCamps[board];
  if (!camp) return undefined;
  const ofCamp = units.filter(({ id }) => campOf(id) === camp);
  return { integral: sumBy(ofCamp, ({ level, syncLevel, star }) => Math.max(level, syncLevel) * star), at: 0 };
}

function fortuneOf({ user, own }: PlayerRecord, season: number): number {
  const trade = user.tradeData;
  return (trade?.season === season ? trade.integral : own.fortunes[season]) ?? 0;
}
