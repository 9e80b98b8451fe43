import type * as v from 'valibot';
import {
  either,
  flag,
  id,
  int,
  items,
  list,
  mapOf,
  maybe,
  noFields,
  num,
  rewards,
  route,
  shape,
  text,
  upTo,
} from './shapes';

const mails = route({ ids: list(text) }, noFields);
const players = route({ userIds: upTo(100, id) }, noFields);

/** A mail of a template (`format`, a row of the table "mail"), or one that brings its own texts. */
export const mailRecord = shape({
  _id: text,
  format: maybe(int),
  params: maybe(list(either([text, num, shape({ bossId: int })]))),
  title: maybe(text),
  content: maybe(text),
  senderNickname: maybe(text),
  createTime: num,
  /** When a mail without a template ends. */
  saveDay: maybe(num),
  reward: items,
  /** Whether its goods were claimed. */
  receive: flag,
  read: flag,
});
export type MailRecord = v.InferOutput<typeof mailRecord>;

/** What players see of each other everywhere. */
export const playerBrief = shape({
  userId: int,
  gameId: int,
  nickname: text,
  gender: text,
  flag: id,
  headFrame: id,
  bust: id,
  title: id,
  level: int,
  combat: num,
});
export type PlayerBrief = v.InferOutput<typeof playerBrief>;

/** Something that was said. Types: 1 private, 2 server, 4 cross-server, 5 guild. */
export const chatMessage = shape({
  id: int,
  type: int,
  content: text,
  createTime: num,
  senderInfo: playerBrief,
  /** Language key of what a captain of the server says. */
  key: maybe(text),
  /** To whom a private one went. */
  receiver: maybe(int),
});
export type ChatMessage = v.InferOutput<typeof chatMessage>;

const chatPartner = shape({ userId: int, headIcon: id, name: text, headFrame: id, gender: id, lastId: int });

/** What the player card tells beside. */
const playerProfile = {
  ...playerBrief.entries,
  /** Captain rank. */
  userStep: int,
  /** Likes received. */
  clickNum: int,
  shipLevel: int,
  /** Its `userMap` holds the player alone; nothing without a guild. */
  guildInfo: maybe(
    shape({ guildId: int, name: text, flag: text, userMap: mapOf(shape({ userId: int, position: int })) }),
  ),
};
export type PlayerProfile = v.InferOutput<v.ObjectSchema<typeof playerProfile, undefined>>;

const friendEntry = shape({
  ...playerBrief.entries,
  online: flag,
  loginTime: num,
  /** A gift from them waits to be opened. */
  hasGift: flag,
  /** They got today's gift. */
  isGifted: flag,
});
export type FriendEntry = v.InferOutput<typeof friendEntry>;
const friendEntries = { list: list(friendEntry) };

/** Chat, friends and mail. */
export const socialRoutes = {
  /** The last lines of a tab, or those before the one named; `userId` is the partner of a private one. */
  'game.chatHandler.getMessages': route(
    { tab: int, userId: maybe(id), before: maybe(int) },
    { list: list(chatMessage) },
  ),
  'game.chatHandler.sendPublic': route({ text: text }, noFields),
  'game.chatHandler.sendCross': route({ text: text }, noFields),
  'game.chatHandler.sendGuild': route({ text: text }, noFields),
  'game.chatHandler.sendPrivate': route({ userId: id, text: text }, noFields),
  /** `lastId` is the last line that came from them. */
  'game.chatHandler.getPrivateList': route(noFields, { list: list(chatPartner) }),
  'game.chatHandler.removeChatUser': route({ userId: id }, noFields),

  'game.currencyHandler.getUserInfo': route({ userId: id }, playerProfile),

  /** `sentNum` and `openedNum` count the gifts of the day. */
  'game.friendHandler.getList': route(noFields, {
    friendList: list(friendEntry),
    blockList: list(friendEntry),
    requestNum: int,
    sentNum: int,
    openedNum: int,
  }),
  'game.friendHandler.getRequests': route(noFields, friendEntries),
  'game.friendHandler.getSuggestions': route(noFields, friendEntries),
  'game.friendHandler.search': route({ userId: id }, friendEntries),
  /** Answers those who can't be asked. */
  'game.friendHandler.add': route({ userIds: upTo(10, id) }, { blockList: maybe(list(shape({ userId: int }))) }),
  'game.friendHandler.accept': players,
  'game.friendHandler.refuse': players,
  'game.friendHandler.remove': players,
  'game.friendHandler.block': players,
  'game.friendHandler.unblock': players,
  'game.friendHandler.sendGift': players,
  'game.friendHandler.receiveGift': route({ userIds: upTo(100, id) }, rewards),

  /** `type` is -1 for all of them. */
  'game.mailHandler.getMail': route({ type: int }, { list: list(mailRecord) }),
  /** Answers which of them were claimed. */
  'game.mailHandler.getReward': route({ ids: list(text) }, { ...rewards, ids: list(text) }),
  'game.mailHandler.setStatus': mails,
  'game.mailHandler.delete': mails,
};
