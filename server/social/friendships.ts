import { settingsOf } from '../../src/foundation/config/Tables';
import { Code, refuse } from '../codes';
import type { Hand } from '../Hand';
import type { Brief } from '../players/brief';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';

/** What a player keeps of others, each by their id. */
export interface Friendships {
  friends: number[];
  /** Who asks to be a friend. */
  requests: number[];
  blocked: number[];
  /** Whose gifts wait to be opened. */
  gifts: number[];
  /** Who got one on the game day that began then. */
  sent: { since: number; userIds: number[] };
  /** The captains who will ask by then are on their way. */
  askedUntil: number;
}

const settings = settingsOf(configTables, 'friendConfig');
export const [mostFriends] = settings.friend_limit;
export const [mostBlocked] = settings.blacklist_limit;
/** So many out and so many in a day. */
export const [mostGifts] = settings.give_limit;

/** So many strangers a day a player asks to be friends, and as many others hear a first word. */
const strangersADay = 50;

export function approach(player: Player, how: 'friendRequests' | 'newPartners'): void {
  if (countOf(player, how) >= strangersADay) throw refuse(Code.strangersSpent);
  count(player, how);
}

/** Who is blocked reaches the player by no road. */
export const hasBlocked = (record: Pick<PlayerRecord, 'own'>, userId: number): boolean =>
  record.own.friendships.blocked.includes(userId);

/** Those of them who don't mind this one. */
export async function hearersOf({ game }: Pick<Hand, 'game'>, userIds: readonly number[], from: number) {
  const records = await Promise.all(userIds.map((userId) => game.recordOf(userId)));
  return userIds.filter((_, index) => records[index] && !hasBlocked(records[index], from));
}

export const giftedToday = (player: Player): number[] => {
  const { since, userIds } = player.own.friendships.sent;
  return since === player.calendar.startOf('day', player.now) ? userIds : [];
};

/** Others about as far as a player, for whoever looks for company: those who are online come first. */
export function companyFor(player: Player, count: number): Brief[] {
  const { game, random, user } = player;
  const { friends, requests, blocked } = player.own.friendships;
  const known = new Set([user.userId, ...friends, ...requests, ...blocked]);
  const level = user.level ?? 1;
  const near = [...game.briefs.values()]
    .filter(({ gameId, hasRole, userId }) => gameId === user.gameId && hasRole && !known.has(userId))
    .sort((a, b) => Math.abs(a.level - level) - Math.abs(b.level - level))
    .slice(0, count * 6);
  const mixed = random.some(near, near.length);
  const isHere = ({ userId }: Brief) => Number(game.isOnline(userId));
  return mixed.sort((a, b) => isHere(b) - isHere(a)).slice(0, count);
}
