import type { GuildBrief, GuildFace, GuildLogEntry, GuildMember, RaidLogEntry } from '../../guild/GuildRecord';
import type { Defender, WarReport } from '../../guild/war/WarRecord';
import { rankList } from './boards';
import {
  bit,
  flag,
  formOf,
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

/** What a guild says of itself: each command brings the field that it sets. */
const setting = shape({
  text: maybe(text),
  limitLevel: maybe(int),
  flag: maybe(text),
  outo: maybe(int),
});

const fought = { rewardData: items, totalHurt: num };

/**
 * The guild. What a member changes arrives by "on_guild_change" with everybody, and what they have done themselves by
 * "on_user_change": few requests need an answer of their own.
 */
export const guildRoutes = {
  /** Guilds that the player may join, or those with a name. */
  'game.guildHandler.getList': route({ name: maybe(text) }, { list: list(formOf<GuildBrief>()), servers: list(int) }),
  'game.guildHandler.create': route(
    { name: text, flag: text, guildNotice: text, automaticJoin: bit, limitLevel: int },
    noFields,
  ),
  'game.guildHandler.apply': route({ guildId: id }, noFields),
  'game.guildHandler.quickJoin': route(noFields, noFields),
  'game.guildHandler.getApplyList': route(noFields, { list: list(formOf<GuildFace>()) }),
  'game.guildHandler.answerApply': route({ userId: id, accept: bit }, noFields),
  /** The record comes by "on_guild_data". */
  'game.guildHandler.getMyGuild': route(noFields, noFields),
  'game.guildHandler.getUserList': route({ guildId: id }, { userMap: formOf<Record<string, GuildMember>>() }),
  'game.guildHandler.getLog': route(noFields, { guildLog: list(formOf<GuildLogEntry>()) }),
  'game.guildHandler.setGuild': route({ params: list(shape({ cmd: int, param: setting })) }, noFields),
  'game.guildHandler.setPosition': route({ userId: id, position: int }, noFields),
  'game.guildHandler.kick': route({ userId: id }, noFields),
  /** Backs the impeachment of the leader. */
  'game.guildHandler.kickPresident': route(noFields, noFields),
  'game.guildHandler.leave': route(noFields, noFields),
  'game.guildHandler.dissolve': route(noFields, noFields),

  'game.guildBuildHandler.donate': route(noFields, rewards),
  'game.guildBuildHandler.receiveBox': route({ id: int }, rewards),

  'game.guildInteriorHandler.enter': route(noFields, noFields),
  /** `key` tells the errand. */
  'game.guildInteriorHandler.dispatch': route({ key: int, heroIds: upTo(6, text) }, noFields),
  'game.guildInteriorHandler.receive': route(noFields, rewards),
  'game.guildInteriorHandler.upLevel': route(noFields, noFields),

  'game.guildGiftHandler.handOut': route({ id: int, words: text }, noFields),
  /** `number` tells the gift. */
  'game.guildGiftHandler.receive': route({ number: int }, rewards),

  'game.guildBossHandler.battleStart': route({ mapId: text }, noFields),
  'game.guildBossHandler.battleEnd': route({ mapId: text }, fought),
  'game.guildBossHandler.sweep': route(noFields, fought),
  /** Strengthens the next member to fight. */
  'game.guildBossHandler.support': route(noFields, noFields),
  'game.guildBossHandler.receiveDamageReward': route({ id: int }, rewards),
  /** The guilds by the damage of their week. */
  'game.guildBossHandler.getRankList': route(noFields, rankList),

  'game.guildAdventureHandler.battle': route({ mapId: text, xy: list(int), difficulty: int }, noFields),
  /** It tells of the last fight by itself. `clear`: somebody else was faster. */
  'game.guildAdventureHandler.battleEnd': route(noFields, { winTeamId: int, rewards: items, clear: maybe(flag) }),
  'game.guildAdventureHandler.mark': route({ id: int }, noFields),
  'game.guildAdventureHandler.openBox': route(noFields, rewards),
  /** Who fell, and how often each member has fought today. */
  'game.guildAdventureHandler.getRecords': route(noFields, {
    raidLog: list(formOf<RaidLogEntry>()),
    today: mapOf(int),
  }),
  'game.guildAdventureHandler.getRankList': route(noFields, rankList),

  'game.guildWarHandler.signUp': route(noFields, noFields),
  /** Who keeps a stronghold. */
  'game.guildWarHandler.getStronghold': route({ id: int }, { defenders: list(formOf<Defender>()) }),
  /** A team takes its place in an own stronghold; 0 calls it home. Commanders name whose team they send. */
  'game.guildWarHandler.place': route({ queue: int, id: int, userId: maybe(id) }, noFields),
  'game.guildWarHandler.attack': route(
    { queue: int, id: int, userId: maybe(id) },
    { beaten: int, taken: flag, uuid: maybe(text), rewards: items },
  ),
  'game.guildWarHandler.sweep': route({ queue: int, id: int }, { won: flag, rewards: items }),
  'game.guildWarHandler.entrust': route({ queue: int, on: bit }, noFields),
  'game.guildWarHandler.askCommander': route(noFields, noFields),
  'game.guildWarHandler.setCommander': route({ userId: id, accept: bit }, noFields),
  'game.guildWarHandler.getReports': route(noFields, { list: list(formOf<WarReport>()) }),
  /** Everybody who has fought on the map, by their points. */
  'game.guildWarHandler.getRankList': route(noFields, rankList),
  /** How many guilds there are in each tier. */
  'game.guildWarHandler.getTiers': route(noFields, { counts: list(int) }),
};
