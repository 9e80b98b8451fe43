import { AppMain } from '../foundation/AppMain';
import type { HeadOptions } from '../home/items/heads/headPrefab';
import type { ItemEntry } from '../net/protocol';

/** Somebody on a leaderboard: a player, or a guild. */
export interface RankEntry extends HeadOptions {
  /** From 1; 0 for who isn't ranked. */
  rank: number;
  nickname?: string;
  gameId?: number | string;
  /** What the board ranks by, and what it tells beside. */
  integral?: number;
  integral2?: number;
  /** Likes received on this board. */
  click?: number;
  /** Nobody real: there is no card to open. */
  bRobot?: boolean;
  /** The portrait, and the unit that leads the team: who stands on the podium. */
  bust?: number | string;
  heroId?: number;
  guildName?: string;
  /** Cloth and emblem, joined by "-". */
  guildFlag?: string;
  /** What the place brings, on lists that show it. */
  rewards?: ItemEntry[];
}

/** A leaderboard as the server sends it, with the player's own likes of today. */
export interface RankListResult {
  rankList: RankEntry[];
  /** The player's own values, also behind the list. */
  integral1?: number;
  integral2?: number;
  todayClickNum?: number;
  clickNumLimit?: number;
}

const ownId = () => AppMain.Invoke.userData.getUserInfo().userId;

export const isOwn = ({ userId }: Pick<RankEntry, 'userId'>) => Number(userId) === Number(ownId());

/** The player's own row: the very entry of the list, or the values of somebody who has no place on it. */
export function ownRow(board: RankListResult, userId: RankEntry['userId'] = ownId()): RankEntry {
  const { rankList, integral1 = 0, integral2 = 0 } = board;
  const own = rankList.find((entry) => Number(entry.userId) === Number(userId));
  return own ?? { rank: 0, integral: integral1, integral2, click: 0 };
}

/** The player as a board shows them, with the looks of this moment. */
export function ownLooks(): Partial<RankEntry> {
  const { userId, nickname = '', flag, gender, headFrame, level } = AppMain.Invoke.userData.getUserInfo();
  return { userId, nickname, flag, gender, headFrame, level, gameId: AppMain.Invoke.userData.getGameId() };
}

export const hasLikesLeft = ({ todayClickNum = 0, clickNumLimit = 0 }: RankListResult) => todayClickNum < clickNumLimit;
