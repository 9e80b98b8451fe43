/*
 * Keeps a friendship as two halves, one in each player's own record. A request handler changes the
 * record of the player who sent it and sends a deed to the other; when the deed arrives, its
 * handler changes that other record and pushes `on_friend`. Time may pass in between, so the deeds
 * that add something look at the lists again before they do. The server's own captains get the
 * same deeds, but reply through `answers`, at a later time.
 */
import { intersection, pull, remove, union } from 'es-toolkit';
import { FRIEND_TOKEN } from '../../content/itemIds';
import { items } from '../../content/rows';
import { GIVE } from '../../content/taskTypes';
import { day, minute } from '../../src/foundation/tools/Calendar';
import type { FriendEntry } from '../../src/net/protocol';
import { did } from '../activity/taskProgress';
import { answers } from '../captains/answers';
import { friendRequestsTo, giftTime, isWelcome } from '../captains/initiative';
import { Code, feature, refuse } from '../feature';
import { type Brief, publicPart } from '../players/brief';
import { deed } from '../players/deeds';
import type { Player } from '../players/Player';
import { give, times } from '../rules/inventory';
import { count, countOf } from '../rules/tallies';
import { approach, companyFor, giftedToday, hasBlocked, mostBlocked, mostFriends, mostGifts } from './friendships';

const gift = items([FRIEND_TOKEN, 2]);
const suggestions = 6;
/** Older requests make room for new ones. */
const mostRequests = 50;

type FromOne = { from: number };

// ---- what others do

const askForFriendship = deed('friendRequest', (player, { from }: FromOne) => {
  const { friendships } = player.own;
  // The block may be newer than the check in `add`. The request is dropped and the sender hears
  // nothing of it.
  if (hasBlocked(player, from)) return;
  // The other one's file may be out of a backup.
  if (friendships.friends.includes(from)) return player.send(from, becomeFriends, { from: player.user.userId });
  // Taking the id out before adding it at the end keeps it single and makes a repeated request the
  // newest. With 50 waiting, a new one pushes out the first, which is the oldest.
  friendships.requests = [...pull(friendships.requests, [from]), from].slice(-mostRequests);
  player.tell('on_friend', {});
});

/** Somebody has said yes. Whoever can't have them any more takes their own yes back. */
const becomeFriends = deed('friendAccepted', (player, { from }: FromOne) => {
  const { friends, requests } = player.own.friendships;
  // When both say yes at about the same time, each gets the other's yes as a friend already.
  // Stopping here keeps the id from standing in the list twice.
  if (friends.includes(from)) return;
  // Limit and block are tested on arrival, since either may have changed after the yes was sent. A
  // player who said yes already has this one as a friend, so without `part` going back the
  // friendship would stay one-sided.
  if (hasBlocked(player, from) || friends.length >= mostFriends) {
    player.send(from, part, { from: player.user.userId });
    return;
  }
  friends.push(from);
  pull(requests, [from]);
  player.tell('on_friend', {});
});

const part = deed('friendGone', (player, { from }: FromOne) => {
  const { friends, requests, gifts } = player.own.friendships;
  for (const list of [friends, requests, gifts]) pull(list, [from]);
  player.tell('on_friend', {});
});

const receiveGift = deed('friendGift', (player, { from }: FromOne) => {
  const { friends, gifts } = player.own.friendships;
  // At most one gift from each friend waits. Another that arrives before the first is opened adds
  // nothing, and neither does one that comes after the friendship has ended.
  if (!friends.includes(from) || gifts.includes(from)) return;
  gifts.push(from);
  player.tell('on_friend', {});
});

answers(askForFriendship, (hand, captain, { from }) => {
  // A captain who doesn't welcome the player sends no refusal; the request just stays without an
  // answer.
  if (!isWelcome(captain, from)) return;
  hand.send(from, becomeFriends, { from: captain.userId }, captain.answerTime(hand.now, [1, 10]));
});
answers(receiveGift, (hand, captain, { from }) => {
  // The later of the two times counts, so a gift in return comes a minute after the player's at
  // the earliest.
  const at = Math.max(giftTime(captain, hand.now), hand.now + minute);
  hand.send(from, receiveGift, { from: captain.userId }, at);
});

// ---- what the player does

/** Friends, requests, gifts both ways, and who is blocked. */
export const friends = feature({
  'game.friendHandler.getList': (player) => {
    expectCaptains(player);
    // Has to run before the lists are read: `requestNum` is a plain length and would still count
    // deleted players.
    forgetGone(player);
    const { friends, blocked, requests } = player.own.friendships;
    return {
      friendList: entriesOf(player, friends),
      blockList: entriesOf(player, blocked),
      requestNum: requests.length,
      sentNum: countOf(player, 'giftsSent'),
      openedNum: countOf(player, 'giftsOpened'),
    };
  },

  'game.friendHandler.getRequests': (player) => ({ list: entriesOf(player, player.own.friendships.requests) }),

  'game.friendHandler.getSuggestions': (player) => ({
    list: companyFor(player, suggestions).map((brief) => entryOf(player, brief)),
  }),

  'game.friendHandler.search': (player, { userId }) => ({
    list: entriesOf(player, [Number(userId)]).filter((entry) => entry.userId !== player.user.userId),
  }),

  /** Answers who can't be asked. Whoever has asked already is a friend at once. */
  'game.friendHandler.add': async (player, { userIds }) => {
    const { user, game } = player;
    const refused: { userId: number }[] = [];
    // The set handles each id once, however often it was sent.
    for (const userId of new Set(userIds.map(Number))) {
      const { friends, requests } = player.own.friendships;
      if (userId === user.userId || friends.includes(userId)) continue;
      if (friends.length >= mostFriends) throw refuse(Code.friendsFull);
      const other = await game.recordOf(userId);
      if (!other) throw refuse(Code.noSuchThing);
      // A block in either direction gives the same answer, so the reply doesn't tell who blocked
      // whom.
      if (hasBlocked(other, user.userId) || hasBlocked(player, userId)) refused.push({ userId });
      else if (requests.includes(userId)) befriend(player, userId);
      else {
        // Throws once the day's strangers are used up, and so must come before the send. Saying
        // yes to a waiting request, in the branch above, uses none.
        approach(player, 'friendRequests');
        player.send(userId, askForFriendship, { from: user.userId });
      }
    }
    return refused.length ? { blockList: refused } : {};
  },

  'game.friendHandler.accept': (player, { userIds }) => {
    const { friends, requests } = player.own.friendships;
    // The order is that of `requests`, oldest first. With room for 2 and 5 accepted, the two
    // oldest become friends and the other three go on waiting.
    const waiting = intersection(requests, userIds.map(Number));
    const room = mostFriends - friends.length;
    // Negative room must not reach `slice`, which would then cut from the end instead of giving
    // nothing. When none of the ids is waiting, even a full list is no reason to refuse.
    if (waiting.length && room <= 0) throw refuse(Code.friendsFull);
    for (const userId of waiting.slice(0, room)) befriend(player, userId);
    return {};
  },

  'game.friendHandler.refuse': (player, { userIds }) => {
    // Nobody is told, and the same player may ask again later.
    pull(player.own.friendships.requests, userIds.map(Number));
    return {};
  },

  'game.friendHandler.remove': (player, { userIds }) => {
    leave(player, userIds.map(Number));
    return {};
  },

  'game.friendHandler.block': (player, { userIds }) => {
    const { user, game, own } = player;
    const asked = userIds.map(Number).filter((userId) => userId !== user.userId && game.briefs.has(userId));
    const blocked = union(own.friendships.blocked, asked);
    // The union counts ids that were blocked before just once. The test comes before any change,
    // so a refused block leaves friends and requests as they were.
    if (blocked.length > mostBlocked) throw refuse(Code.atItsLimit);
    leave(player, asked);
    own.friendships.blocked = blocked;
    // `leave` doesn't touch requests, and whoever is blocked may have been asking without being a
    // friend.
    pull(own.friendships.requests, asked);
    return {};
  },

  'game.friendHandler.unblock': (player, { userIds }) => {
    pull(player.own.friendships.blocked, userIds.map(Number));
    return {};
  },

  /** One for each friend a day; when not all can get one, the first ones do. */
  'game.friendHandler.sendGift': (player, { userIds }) => {
    const { friends } = player.own.friendships;
    const given = giftedToday(player);
    // Going through `friends` instead of `userIds` leaves out strangers and repeated ids, and
    // settles who comes first when not all can get one.
    const due = friends.filter((userId) => userIds.map(Number).includes(userId) && !given.includes(userId));
    const left = mostGifts - countOf(player, 'giftsSent');
    if (due.length && left <= 0) throw refuse(Code.giftsSpent);
    const lucky = due.slice(0, left);
    if (!lucky.length) return {};
    count(player, 'giftsSent', { num: lucky.length });
    did(player, GIVE, lucky.length);
    const since = player.calendar.startOf('day', player.now);
    // `given` is empty once the stored day is over, so the first gift of a new day starts a new
    // list, while later ones add to it.
    player.own.friendships.sent = { since, userIds: [...given, ...lucky] };
    for (const userId of lucky) player.send(userId, receiveGift, { from: player.user.userId });
    return {};
  },

  'game.friendHandler.receiveGift': (player, { userIds }) => {
    const { gifts } = player.own.friendships;
    const waiting = gifts.filter((userId) => userIds.map(Number).includes(userId));
    const left = mostGifts - countOf(player, 'giftsOpened');
    if (waiting.length && left <= 0) throw refuse(Code.giftsSpent);
    // With 3 gifts waiting and 2 openings left, the first two are opened and bring 4 tokens. The
    // third stays in `gifts` for another day.
    const opened = waiting.slice(0, left);
    if (!opened.length) return { rewards: [] };
    count(player, 'giftsOpened', { num: opened.length });
    pull(gifts, opened);
    return { rewards: give(player, times(gift, opened.length)) };
  },
});

/**
 * Holds on this side at once and on the other when the deed arrives. It tests no limit, so the
 * caller must have made sure of room.
 */
function befriend(player: Player, userId: number): void {
  const { friends, requests } = player.own.friendships;
  friends.push(userId);
  pull(requests, [userId]);
  player.send(userId, becomeFriends, { from: player.user.userId });
}

function leave(player: Player, userIds: number[]): void {
  const { friends, gifts } = player.own.friendships;
  // Narrowed to real friends, so that nobody else is sent a `part`. The `sent` list stays as it
  // is: parting and making friends again on one day allows no second gift.
  const left = friends.filter((userId) => userIds.includes(userId));
  for (const list of [friends, gifts]) pull(list, left);
  for (const userId of left) player.send(userId, part, { from: player.user.userId });
}

/** Whose file was deleted shows nowhere: they would take up room, and light a dot, for good. */
function forgetGone({ game, own }: Player): void {
  const { friends, requests, blocked, gifts } = own.friendships;
  const isGone = (userId: number) => game.isGone(userId);
  for (const list of [friends, requests, blocked, gifts]) if (list.some(isGone)) remove(list, isGone);
}

/** The server's own captains who will ask in the next days are on their way. */
function expectCaptains(player: Player): void {
  const { game, user, now } = player;
  const { askedUntil } = player.own.friendships;
  // Plans again only when a day or less is still covered.
  if (askedUntil > now + day) return;
  const until = now + 2 * day;
  player.own.friendships.askedUntil = until;
  // Goes on where the last plan ended, so no stretch is planned twice. If it reached hour 48 and
  // the list is opened at hour 30, the new one covers hours 48 to 78.
  const since = Math.max(askedUntil, user.createTime ?? now);
  const crew = game.captains.crewOf(user.gameId);
  for (const { captain, at } of friendRequestsTo(crew, { ...user, createTime: user.createTime ?? now }, since, until)) {
    // The player is both sender and receiver, while `from` names the captain. On arrival it is
    // handled like a request from any other player.
    player.send(user.userId, askForFriendship, { from: captain.userId }, at);
  }
}

function entriesOf(player: Player, userIds: readonly number[]): FriendEntry[] {
  // Ids without a brief or a role yield no entry, so the result can be shorter than the ids.
  return userIds.flatMap((userId) => {
    const brief = player.game.briefs.get(userId);
    return brief?.hasRole ? entryOf(player, brief) : [];
  });
}

/**
 * Joins what is the same for everyone with what depends on the viewer: `hasGift` is a gift from
 * the other still to be opened, `isGifted` one the viewer sent today.
 */
const entryOf = (player: Player, brief: Brief): FriendEntry => ({
  ...publicPart(brief),
  online: player.game.isOnline(brief.userId),
  loginTime: brief.lastSeen,
  hasGift: player.own.friendships.gifts.includes(brief.userId),
  isGifted: giftedToday(player).includes(brief.userId),
});
