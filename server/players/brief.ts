import { compact, maxBy, pick } from 'es-toolkit';
import { unitsOf } from '../../src/formation/lineups';
import type { Score } from '../rank/Board';
import { bestPowerOf } from '../units/power';
import type { PlayerRecord } from './PlayerRecord';
import { scoreOf } from './scores';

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
    /** 0 for never. */
    titleEnd: user.titleMap?.[user.title ?? 0] ?? 0,
    level: user.level ?? 1,
    vip: user.vip ?? 0,
    /** What the six best units are worth, whatever else waits in the hangar. */
    combat: user.combat ?? 0,
    /** What others are measured against it by. */
    bestPower: bestPowerOf(record),
    guildId: Number(user.guildId ?? 0),
    /** Who never chose a name is in no list. */
    hasRole: user.bCreateRole === 1,
    lastLogin: own.lastLogin,
    /** Of who isn't here now. */
    lastSeen: Math.max(own.lastLogin, own.lastSeen),
    /** The type of the unit that leads the player's team; 0 without any. */
    heroId: leaderOf(record),
    /** The records of battles that still run. */
    battles: compact(Object.values(own.battles.running).map(({ data }) => data.at(-1)?.uuid)),
    /** What the player has on a leaderboard in the season that began then. Captains can tell it `at` an earlier time. */
    score: (board: number, season: number, _at?: number): Score | undefined => scoreOf(record, board, season),
    /** Likes received on a leaderboard, or for the player's card. */
    likes: (board: number): number => own.likes[board] ?? 0,
  };
}

/** What others see of a player wherever they meet: in lists, on heads, behind what was said. */
export const publicPart = (brief: Brief) =>
  pick(brief, [
    ...(['userId', 'gameId', 'nickname', 'gender', 'flag', 'headFrame'] as const),
    ...(['bust', 'title', 'level', 'vip', 'combat', 'heroId'] as const),
  ]);

/** Whoever stands first in a saved team, or else the most grown one. */
function leaderOf({ user, bag: { heroMap } }: PlayerRecord): number {
  const lineups = user.commonCountData?.atkAndDefMap ?? {};
  const first = Object.values(lineups).flat().flatMap(unitsOf)[0];
  const leader = heroMap[first] ?? maxBy(Object.values(heroMap), ({ level, star }) => level * star);
  return leader?.id ?? 0;
}
