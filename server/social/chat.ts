/*
 * Carries talk between players, and mixes in what the server's own captains say. Lines of players
 * are stored in a channel and then pushed to those online who may hear them. The captains' public
 * talk is not stored: it is worked out from a span of time, once a minute for those online and
 * again when somebody reads back, so both ways must use the same source. Private answers and
 * greetings of captains are stored like any other line, but come as deeds sent for a later moment.
 */
import { settingsOf } from '../../src/foundation/config/Tables';
import { hour, minute } from '../../src/foundation/tools/Calendar';
import type { ChatMessage } from '../../src/net/protocol';
import { ChatChannel, MessageType } from '../../src/social/chat/chatTypes';
import { moment } from '../Agenda';
import { answers } from '../captains/answers';
import type { Captain } from '../captains/Captain';
import { guildTalk, reply, type Said, serverTalk, welcome } from '../captains/talk';
import { Code, feature, refuse } from '../feature';
import { whenJoined } from '../guild/changeGuild';
import type { Hand } from '../Hand';
import { deed } from '../players/deeds';
import type { Player } from '../players/Player';
import { configTables } from '../rules/tables';
import {
  type Channel,
  type ChatLine,
  crossChannel,
  guildChannel,
  lastLines,
  linesOf,
  messageOf,
  type Pace,
  type PlayerMessage,
  privateChannel,
  say,
  serverChannel,
} from './channels';
import { chatText } from './chatText';
import { approach, hasBlocked, hearersOf } from './friendships';

/** Lines that come at once. */
const page = 50;
/** The captains write every ten minutes: as much as fills a page. */
const pageOfCaptains = 9 * hour;
/**
 * Beyond this number, the partners whose last lines are oldest drop out of the list.
 */
const mostPartners = 50;

const settings = settingsOf(configTables, 'chatConfig');
/** Clients wait for twice as long between two lines; the first one may have been seconds longer on its way. */
const paceOf = (seconds: number): Pace => ({ lines: 1, within: seconds * 500 });
/** One line in each of these spans; a friend may be told a little more. */
const paces: Record<PlayerMessage, Pace> = {
  [MessageType.private]: { lines: 8, within: 10_000 },
  [MessageType.server]: paceOf(settings.message_speed_all[0]),
  [MessageType.cross]: paceOf(settings.message_speed_cross[0]),
  [MessageType.guild]: paceOf(settings.message_speed_guild[0]),
};

/**
 * The time serves as the id, as it does for stored lines, so that both kinds can be sorted
 * together.
 */
const lineOf = ({ captain, at, text, key }: Said): ChatLine => ({ id: at, from: captain.userId, text, key });

// ---- private

/** Somebody has written: they are a partner now, also for whoever was away. */
const noteWriter = deed('chatHeard', (player, { from, id }: { from: number; id: number; text: string }) => {
  notePartner(player, from, id);
});

/** One of the server's own captains writes back. */
const hearCaptain = deed('chatFromCaptain', async (player, { from, text, key }: Omit<ChatLine, 'id'>) => {
  // Asked again here, because the player may have blocked the captain between writing and the
  // answer.
  if (hasBlocked(player, from)) return;
  const { userId } = player.user;
  // No pace is given, so an answer is not refused for coming too fast.
  const line = await say(player, privateChannel(from, userId), { from, text, key });
  notePartner(player, from, line.id);
  player.tell('on_chat', { list: messageOf(player, MessageType.private, line, userId) });
});

answers(noteWriter, async (hand, captain, { from, text }) => {
  const said = await reply(hand, captain, from, text);
  // Sent for the time of the answer, not for now; without an answer, nothing is sent.
  if (said) hand.send(from, hearCaptain, { from: captain.userId, text: said.text, key: said.key }, said.at);
});

function notePartner(player: Player, userId: number, id: number): void {
  const { [userId]: last = 0, ...others } = player.own.chats;
  // The mark never goes back: with 900 noted, a call with 0 leaves 900.
  const newest: [string, number][] = Object.entries({ ...others, [userId]: Math.max(last, id) });
  // The sorting only decides who is cut. Objects list keys that are whole numbers in ascending
  // order, so readers must sort by the value themselves.
  player.own.chats = Object.fromEntries(newest.sort(([, a], [, b]) => b - a).slice(0, mostPartners));
}

// ---- public

/** Who hears what is said there. */
function listeners({ game }: Pick<Hand, 'game'>, { type }: Channel, { gameId, guildId }: Player['user']): number[] {
  if (type === MessageType.cross) return game.playersOnline();
  if (type === MessageType.server) return game.playersOnline(gameId);
  // Members are found by their briefs, over all servers; somebody without a brief hears nothing.
  return game.playersOnline().filter((userId) => game.briefs.get(userId)?.guildId === Number(guildId));
}

async function spread(hand: Hand, userIds: number[], type: PlayerMessage, line: ChatLine): Promise<void> {
  const list = messageOf(hand, type, line);
  // A writer without a brief yields an empty list, and then nobody is told.
  if (list.length) hand.tellOthers(await hearersOf(hand, userIds, line.from), 'on_chat', { list });
}

async function sayToAll(player: Player, channel: Channel, written: string): Promise<object> {
  const text = chatText(written);
  // Empty text, or a player who has not created a role, is answered without an error and without a
  // line.
  if (!text || !player.user.bCreateRole) return {};
  // Comes before the spreading: it gives the line its id, and a refusal for pace keeps it from
  // being pushed.
  const line = await say(player, channel, { from: player.user.userId, text }, paces[channel.type]);
  await spread(player, listeners(player, channel, player.user), channel.type, line);
  return {};
}

/** One of the guild's captains greets who is new. */
const greet = deed('chatWelcome', async (player, { guildId, from, text, key }: Greeting) => {
  // The greeting comes some time after joining, and the player may have left or changed the guild
  // since.
  if (Number(player.user.guildId) !== guildId) return;
  const channel = guildChannel(guildId);
  const line = await say(player, channel, { from, text, key });
  await spread(player, listeners(player, channel, player.user), channel.type, line);
});
type Greeting = Omit<ChatLine, 'id'> & { guildId: number };

whenJoined((player) => {
  const { userId, gameId } = player.user;
  const guildId = Number(player.user.guildId);
  // Only captains of the same server who are in this guild can greet.
  const said = welcome(captainsOf(player, guildId, gameId), userId, player.now);
  if (said) player.send(userId, greet, { guildId, from: said.captain.userId, text: said.text, key: said.key }, said.at);
});

function askLevel({ user }: Player, row: 'all_server_chat_unlock_lv' | 'cross_server_chat_unlock_lv'): void {
  // A player without a level counts as level 1.
  if ((user.level ?? 1) < settings[row][0]) throw refuse(Code.levelTooLow);
}

/**
 * Up to when the captains' talk has been told, for each game. Being weak, the map does not keep a
 * game alive that has ended.
 */
const toldUntil = new WeakMap<Hand['game'], number>();

/** What the server's own captains write, as long as somebody reads it. */
moment(
  'captains talk',
  (after) => after - (after % minute) + minute,
  async (hand) => {
    const { game, now } = hand;
    // Nobody answers what is old.
    const since = Math.max(toldUntil.get(game) ?? now, now - 10 * minute);
    // Each run starts where the last one stopped, so a line is not told twice: after a run at
    // 09:01, the one at 09:02 covers just that minute. After an hour's pause only the last ten
    // minutes are told, and the first run of a game starts at now. This moves on even if nobody is
    // online.
    toldUntil.set(game, now);
    for (const { gameId } of game.servers) {
      const online = game.playersOnline(gameId);
      if (!online.length) continue;
      const crew = game.captains.crewOf(gameId);
      const tell = async (userIds: number[], type: PlayerMessage, said: Said[]) => {
        // One after the other, so that the lines arrive in the order in which they were said.
        for (const one of said) await spread(hand, userIds, type, lineOf(one));
      };
      await tell(online, MessageType.server, serverTalk(crew, since, now));
      // Players without a guild or a brief fall under 0, for which the filter below finds no
      // members.
      const guildIds = new Set(online.map((userId) => game.briefs.get(userId)?.guildId ?? 0));
      for (const guildId of guildIds) {
        const members = online.filter((userId) => guildId && game.briefs.get(userId)?.guildId === guildId);
        if (members.length) await tell(members, MessageType.guild, talkInGuild(hand, guildId, gameId, since, now));
      }
    }
  },
  { isFleeting: true },
);

function captainsOf({ game }: Pick<Hand, 'game'>, guildId: number, gameId: number): Captain[] {
  return game.captains.crewOf(gameId).filter(({ userId }) => game.briefs.get(userId)?.guildId === guildId);
}

function talkInGuild(hand: Pick<Hand, 'game'>, guildId: number, gameId: number, from: number, to: number): Said[] {
  const members = captainsOf(hand, guildId, gameId);
  // A guild without captains of this server has no such talk, and guildTalk is not asked with an
  // empty crew.
  return members.length ? guildTalk(members, guildId, from, to) : [];
}

// ---- reading

function channelOf({ user }: Player, tab: number, partner: number): Channel | undefined {
  // Without a partner there is no private channel, and the caller answers with an empty list.
  if (tab === ChatChannel.private && partner) return privateChannel(user.userId, partner);
  if (tab === ChatChannel.server) return serverChannel(user.gameId);
  if (tab === ChatChannel.cross) return crossChannel;
  return tab === ChatChannel.guild && Number(user.guildId) ? guildChannel(Number(user.guildId)) : undefined;
}

function captainsIn(player: Player, { type }: Channel, before: number): Said[] {
  const { game, user } = player;
  // Never later than now, since the talk can be worked out for any span and would otherwise show
  // lines from the future. Without a bound from the client this is simply now.
  const until = Math.min(before, player.now);
  if (type === MessageType.server) {
    // Reaches back from the bound, so that an older page gets its own nine hours of talk.
    return serverTalk(game.captains.crewOf(user.gameId), until - pageOfCaptains, until);
  }
  if (type === MessageType.guild)
    return talkInGuild(player, Number(user.guildId), user.gameId, until - 7 * 24 * hour, until);
  // Captains do not talk across servers, and their private answers are already among the stored
  // lines.
  return [];
}

/** Talk of players with each other, and with the server's own captains. */
export const chat = feature({
  'game.chatHandler.getMessages': (player, { tab, userId = 0, before = Number.MAX_SAFE_INTEGER }) => {
    const partner = tab === ChatChannel.private ? Number(userId) : 0;
    const channel = channelOf(player, tab, partner);
    if (!channel) return { list: [] };
    const { blocked } = player.own.friendships;
    const lines = [...linesOf(player, channel), ...captainsIn(player, channel, before).map(lineOf)];
    // Blocked writers go before the page is cut, so that they do not use up places among its 50
    // lines.
    const heard = lines.filter(({ from }) => !blocked.includes(from));
    // The receiver is whichever of the two did not write: for player 7 with partner 9, a line from
    // 9 went to 7 and one from 7 went to 9. In public channels the partner is 0 and there is no
    // receiver.
    const toWhom = ({ from }: ChatLine) => (partner && from === partner ? player.user.userId : partner || undefined);
    const list = lastLines(heard, before, page).flatMap((line): ChatMessage[] =>
      messageOf(player, channel.type, line, toWhom(line)),
    );
    return { list };
  },

  'game.chatHandler.sendPublic': (player, { text }) => {
    askLevel(player, 'all_server_chat_unlock_lv');
    return sayToAll(player, serverChannel(player.user.gameId), text);
  },

  'game.chatHandler.sendCross': (player, { text }) => {
    askLevel(player, 'cross_server_chat_unlock_lv');
    return sayToAll(player, crossChannel, text);
  },

  'game.chatHandler.sendGuild': (player, { text }) => {
    const guildId = Number(player.user.guildId);
    if (!guildId) throw refuse(Code.notActive);
    return sayToAll(player, guildChannel(guildId), text);
  },

  'game.chatHandler.sendPrivate': async (player, { userId, text: written }) => {
    const { game, user } = player;
    const to = Number(userId);
    const text = chatText(written);
    // Also drops lines that players write to themselves, before a channel is made up for them.
    if (!text || !user.bCreateRole || to === user.userId) return {};
    const other = await game.recordOf(to);
    if (!other) throw refuse(Code.noSuchThing);
    // A block counts in both directions, and the writer is not told whose it is.
    if (hasBlocked(other, user.userId) || hasBlocked(player, to)) throw refuse(Code.notHeard);
    const channel = privateChannel(user.userId, to);
    // Only a first word to somebody counts as approaching them. This must be asked before the line
    // is added, when the channel is still empty.
    if (!linesOf(player, channel).length) approach(player, 'newPartners');
    const line = await say(player, channel, { from: user.userId, text }, paces[MessageType.private]);
    // 0 puts the partner on the list without moving the mark, which stands for the last line that
    // the partner wrote.
    notePartner(player, to, 0);
    // The writer gets the line by the same push as the receiver.
    player.tellOthers([user.userId, to], 'on_chat', { list: messageOf(player, MessageType.private, line, to) });
    // The push reaches only who is online; this deed also notes the writer for somebody who is
    // away.
    player.send(to, noteWriter, { from: user.userId, id: line.id, text });
    return {};
  },

  /** Whom the player talks to, with the last line of each. */
  'game.chatHandler.getPrivateList': (player) => {
    const list = Object.entries(player.own.chats).flatMap(([userId, lastId]) => {
      const brief = player.game.briefs.get(Number(userId));
      // Left out of the answer only; the partner stays noted and shows up again once the block is
      // lifted.
      if (!brief || hasBlocked(player, brief.userId)) return [];
      const { flag: headIcon, nickname: name, headFrame, gender } = brief;
      return [{ userId: brief.userId, headIcon, name, headFrame, gender, lastId }];
    });
    return { list };
  },

  'game.chatHandler.removeChatUser': (player, { userId }) => {
    // Forgets the partner but not the talk: the lines stay in the channel, and the next one brings
    // the partner back.
    const { [Number(userId)]: _, ...others } = player.own.chats;
    player.own.chats = others;
    return {};
  },
});
