import type { TradeData } from '../../src/port/trade/TradeRules';
import type { Score } from '../rules/boards';
import type { PlayerRecord } from './PlayerRecord';

/** What everybody may know of a player. Ranks, lists and opponents are made of these, without opening any file. */
export type Brief = ReturnType<typeof briefOf>;

/** Add what a list shows or sorts by: the briefs are made anew from the records at each start and each save. */
export function briefOf(record: PlayerRecord) {
  const { user, own } = record;
  return {
    userId: user.userId,
    gameId: user.gameId,
    nickname: user.nickname ?? '',
    gender: user.gender ?? '1',
    flag: user.flag ?? '1',
    headFrame: user.headFrame ?? 1,
    bust: user.bust ?? '1',
    title: user.title ?? 0,
    level: user.level ?? 1,
    vip: user.vip ?? 0,
    combat: user.combat ?? 0,
    guildId: Number(user.guildId ?? 0),
    /** Who never chose a name is in no list. */
    hasRole: user.bCreateRole === 1,
    lastLogin: own.lastLogin,
    trade: fortunesOf(record),
    /** What the player has on a leaderboard in the season that began then. */
    score: (board: number, season: number): Score | undefined => own.scores?.[board]?.[season],
  };
}

/** Trade scores by season. */
function fortunesOf({ user, own }: PlayerRecord): Record<number, number> {
  const trade = user.tradeData as TradeData | undefined;
  return { ...own.fortunes, ...(trade && { [trade.season]: trade.integral }) };
}
