/*
 * Answers what players ask about guilds: searching, founding, joining, ranks, removal, leaving and
 * the guild's own settings. Changes to a guild run inside `changeOwnGuild` or `changeGuild`, and
 * rights, seats and membership are checked in there, on the guild as it stands at that moment. A
 * check that fails throws a refusal with a code, which ends the request. Many answers are an empty
 * object, because the new state reaches the players by `tellGuild` and by letters instead. Leaving
 * and dissolving write `guildLeftAt` once the guild itself has been changed.
 */
import { orderBy } from 'es-toolkit';
import { letterOf } from '../../content/letters';
import { guildFlag } from '../../content/tables/guild';
import { isAllowedName, typedName, widthOfName } from '../../src/data/names';
import { Feature } from '../../src/data/unlocks/Feature';
import { mayRemove, positionsFor } from '../../src/guild/rights';
import { EmojTool } from '../../src/net/EmojTool';
import type { Message } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import { nextBoss } from './bossLife';
import { belongTo, changeGuild, changeOwnGuild, tellGuild } from './changeGuild';
import {
  checkRight,
  type Guild,
  GuildRight,
  guildSettings,
  guilds,
  LogType,
  lastLevel,
  makeLeader,
  memberIds,
  noteIn,
  playersIn,
  positionIn,
  seatsOf,
} from './Guild';
import { newAdventure } from './raids';
import './hours';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { isUnlocked } from '../rules/unlocks';
import { plainText } from '../social/chatText';
import { letter } from '../social/letters';
import { wordFilter } from '../social/wordFilter';
import { guildsOn, guildWith, holdGuild, lookGuild } from './guilds';
import { backImpeachment } from './impeachment';
import { addMember, askCaptains, dissolve, dropMember, mustWait, nameOf } from './membership';
import { serversAround } from './neighbours';
import { briefOfGuild, faceOf, recordOfGuild, withFaces } from './view';
import { tellWar } from './war/warMap';

/**
 * Becomes the `exp` of a new guild, which starts at level 1.
 */
const firstFunds = 500;
const shownGuilds = 30;
/**
 * Limits the cleaned text, before `encodeJson` turns it into the stored form.
 */
const longestNotice = 120;
/**
 * The fifty-first applicant is refused with the same code as one who finds no free seat.
 */
const mostApplications = 50;

/** Guilds: who is in them, and who may do what there. */
export const guild = feature({
  'game.guildHandler.getList': (player, { name = '' }) => {
    // Search words and guild names are brought into the same form, so "secondshift" finds
    // "SecondShift". Without a name the search fits every guild around.
    const words = typedName(name).toLowerCase();
    const servers = serversAround(player, player.user.gameId);
    const isMeant = (one: Guild) => typedName(one.name).toLowerCase().includes(words);
    const found = guildsOn(player, servers).filter(isMeant);
    // With `desc`, true comes before false: guilds that could take this player lead the list, and
    // a full guild of a high level comes after a small one with a free seat. The full ones are
    // still listed as long as they fall within the first thirty.
    const takes = (one: Guild) => memberIds(one).length < seatsOf(one) && one.limitLevel <= (player.user.level ?? 1);
    const list = orderBy(found, [takes, 'automaticJoin', 'level', 'exp'], ['desc', 'desc', 'desc', 'desc']);
    return { list: list.slice(0, shownGuilds).map((one) => briefOfGuild(player, one)), servers };
  },

  'game.guildHandler.getUserList': (player, { guildId }) => {
    const one = lookGuild(player, Number(guildId));
    if (!one) throw refuse(Code.noSuchThing);
    return { userMap: withFaces(player, recordOfGuild(player, one).userMap) };
  },

  'game.guildHandler.getMyGuild': async (player) => {
    // Changes that others make meanwhile are told after all of it, not before.
    const own = await holdGuild(player);
    // Its file counts: it may be damaged, or newer than the player's out of a backup.
    belongTo(player, own);
    // A player without a guild has nothing to be told, but `belongTo` has run for that case too,
    // so a membership that no longer holds is put right either way.
    if (own) {
      tellGuild(player, own);
      tellWar(player, own);
    }
    return {};
  },

  // ---- founding and joining

  'game.guildHandler.create': async (player, { name: typed, flag, guildNotice, automaticJoin, limitLevel }) => {
    const name = typedName(typed);
    // What can be refused by name, flag, level limit or VIP level is refused before `take`, while
    // the diamonds are untouched.
    mayJoin(player);
    checkName(name);
    checkFlag(flag);
    checkLevel(limitLevel);
    if ((player.user.vip ?? 0) < guildSettings.create_guild_vip_limit[0]) throw refuse(Code.vipTooLow);
    take(player, guildSettings.create_guild_diamond_cost);
    const { now, user } = player;
    // The guild begins without number and members. `create` below gives the number and `addMember`
    // the first member, which is why the boss and the adventure are handed the founder's id
    // directly instead of reading it from `members`.
    const founded: Guild = {
      guildId: 0,
      gameId: user.gameId,
      name,
      flag,
      level: 1,
      exp: firstFunds,
      automaticJoin,
      limitLevel,
      guildNotice: noticeOf(guildNotice),
      recruitNotice: '',
      foundedAt: now,
      workedUntil: now,
      log: [],
      gifts: {},
      giftNumber: 0,
      giftAt: now,
      members: {},
      applyMap: {},
      kickMap: {},
      kickWaitTime: 0,
      dissolutionTime: 0,
      captainsRestAt: lastLevel,
      recruitedUntil: now,
      boss: nextBoss(player, [user.userId]),
      adventure: newAdventure(player, [user.userId]),
    };
    founded.guildId = await player.shared.create(guilds, founded);
    const everywhere = player.game.servers.map(({ gameId }) => gameId);
    // Looked up after the wait for `create`, so that a guild founded under this name meanwhile is
    // found as well. The search covers all servers, not just those around the player.
    if (guildsOn(player, everywhere).some((one) => one.name === name)) throw refuse(Code.guildNameTaken);
    noteIn(founded, player, LogType.founded, { nickname: user.nickname });
    await addMember(player, founded, user.userId);
    // A new member comes in with an ordinary position, so the founder is raised afterwards, when
    // the entry exists, and before the guild is told.
    founded.members[user.userId].position = 1;
    tellGuild(player, founded);
    return {};
  },

  /** Some guilds take whoever applies, in others somebody decides. */
  'game.guildHandler.apply': async (player, { guildId }) => {
    // The shared `apply` further down doesn't ask this, so its callers have to. Otherwise a member
    // of one guild could join a second.
    mayJoin(player);
    await apply(player, Number(guildId));
    return {};
  },

  'game.guildHandler.quickJoin': async (player) => {
    // Whoever is faster may take the last seat of the best.
    await player.shared.hold();
    // Checked after the hold, because the player's membership may have changed during the wait.
    mayJoin(player);
    const { level = 1 } = player.user;
    // Guilds where somebody decides are left out, so a quick join ends with a seat rather than
    // with a waiting application.
    const open = guildsOn(player, serversAround(player, player.user.gameId)).filter(
      (one) => one.automaticJoin && one.limitLevel <= level && memberIds(one).length < seatsOf(one),
    );
    const [best] = orderBy(open, ['level', 'exp'], ['desc', 'desc']);
    if (!best) throw refuse(Code.noOpenGuild);
    await apply(player, best.guildId);
    return {};
  },

  'game.guildHandler.getApplyList': (player) => {
    const { userId } = player.user;
    const own = guildWith(player, userId);
    if (!own) throw refuse(Code.notInGuild);
    checkRight(own, userId, GuildRight.applications);
    // Applicants for whom `faceOf` finds nothing are dropped, so the list can be shorter than
    // `applyMap`.
    return { list: Object.keys(own.applyMap).flatMap((one) => faceOf(player, Number(one)) ?? []) };
  },

  'game.guildHandler.answerApply': async (player, { userId, accept }) => {
    await changeOwnGuild(player, async (own) => {
      // The right comes first: a member without it hears `rightMissing` even if the application is
      // already gone.
      checkRight(own, player.user.userId, GuildRight.applications);
      const applicant = Number(userId);
      // Another one has answered, or another guild.
      if (!own.applyMap[applicant]) throw refuse(Code.tooLate);
      // Accepted or declined, the application is used up. A second answer to it ends in `tooLate`.
      delete own.applyMap[applicant];
      if (accept) await addMember(player, own, applicant);
    });
    return {};
  },

  // ---- members

  'game.guildHandler.setPosition': async (player, { userId, position }) => {
    const [own, other] = [player.user.userId, Number(userId)];
    await changeOwnGuild(player, (guild) => {
      if (!guild.members[other]) throw refuse(Code.memberGone);
      const [mine, before] = [positionIn(guild, own), positionIn(guild, other)];
      // `positionsFor` lists what somebody of this rank may make of somebody of that rank. A
      // position outside the list, an unknown number included, gives undefined and is refused.
      // From here on the value comes from that list and not from the request.
      const now = positionsFor(mine, before).find((one) => one === position);
      if (!now) throw refuse(Code.rightMissing);
      const [nickname, changeNickname] = [nameOf(player, own), nameOf(player, other)];
      if (now === 1) {
        makeLeader(guild, other);
        // Written after `makeLeader`, so that 2 is what remains for the one who hands over. A
        // guild has one leader, and a running replacement was aimed at the old one, so its time is
        // cleared as well.
        guild.members[own].position = 2;
        guild.kickWaitTime = 0;
        noteIn(guild, player, LogType.leader, { oldNickName: nickname, newNickname: changeNickname });
      } else {
        guild.members[other].position = now;
        noteIn(guild, player, LogType.position, { nickname, changeNickname, nowPosition: now, position: before });
      }
      // Sent after the last check, so a refused change writes no letter.
      player.send(other, letter, { format: letterOf('guild_position'), params: [nickname, guild.name, now] });
    });
    return {};
  },

  'game.guildHandler.kick': async (player, { userId }) => {
    const [own, other] = [player.user.userId, Number(userId)];
    await changeOwnGuild(player, async (guild) => {
      // If two remove the same member at once, the slower one ends here instead of noting the
      // removal twice.
      if (!guild.members[other]) throw refuse(Code.memberGone);
      if (!mayRemove(positionIn(guild, own), positionIn(guild, other))) throw refuse(Code.rightMissing);
      const [operationNickName, kickNickname] = [nameOf(player, own), nameOf(player, other)];
      noteIn(guild, player, LogType.removed, { operationNickName, kickNickname });
      await dropMember(player, guild, other);
      player.send(other, letter, { format: letterOf('guild_removed'), params: [guild.name] });
    });
    return {};
  },

  /** A leader hands over first; the last one to go ends the guild. */
  'game.guildHandler.leave': async (player) => {
    const { userId, nickname } = player.user;
    await changeOwnGuild(player, async (guild) => {
      // Captains count as members too. A leader whose guild has nobody but captains left is not
      // alone and has to hand over or dissolve.
      const isAlone = memberIds(guild).length === 1;
      if (positionIn(guild, userId) === 1 && !isAlone) throw refuse(Code.leaderStays);
      noteIn(guild, player, LogType.left, { nickname });
      if (isAlone) await dissolve(player, guild);
      else await dropMember(player, guild, userId);
    });
    // Reached only when the change went through: a leader who was refused doesn't start to wait.
    player.own.guildLeftAt = player.now;
    return {};
  },

  'game.guildHandler.dissolve': async (player) => {
    await changeOwnGuild(player, async (guild) => {
      const { userId, nickname = '' } = player.user;
      checkRight(guild, userId, GuildRight.dissolve);
      // Collected before `dissolve`, while the guild still has its members. Captains are left out,
      // as they read no letters, and so is the one who ends it.
      const others = playersIn(guild).filter((one) => one !== userId);
      await dissolve(player, guild);
      const news = { format: letterOf('guild_ended'), params: [nickname, guild.name] };
      for (const other of others) player.send(other, letter, news);
    });
    player.own.guildLeftAt = player.now;
    return {};
  },

  'game.guildHandler.kickPresident': async (player) => {
    await changeOwnGuild(player, (guild) => backImpeachment(player, guild, player.user.userId));
    return {};
  },

  // ---- what it says of itself

  'game.guildHandler.getLog': (player) => {
    const own = guildWith(player, player.user.userId);
    if (!own) throw refuse(Code.notInGuild);
    return { guildLog: own.log };
  },

  'game.guildHandler.setGuild': async (player, { params }) => {
    await changeOwnGuild(player, (guild) => {
      checkRight(guild, player.user.userId, GuildRight.settings);
      // Commands take effect in the order they were sent, and a refused one ends the loop.
      for (const { cmd, param } of params) {
        // A plain lookup would also find what objects inherit, such as `toString`, and call it as
        // if it were a setting. Only the numbers listed below count.
        if (!Object.hasOwn(settings, cmd)) throw refuse(Code.noSuchThing);
        settings[cmd](guild, param);
      }
    });
    return {};
  },
});

type Setting = Message<'game.guildHandler.setGuild'>['params'][number]['param'];

/** By the number of each command. */
const settings: Record<number, (guild: Guild, param: Setting) => void> = {
  2: (guild, { text }) => {
    guild.guildNotice = noticeOf(text);
  },
  3: (guild, { text }) => {
    guild.recruitNotice = noticeOf(text);
  },
  4: (guild, { limitLevel }) => {
    guild.limitLevel = checkLevel(limitLevel);
  },
  5: (guild, { flag }) => {
    guild.flag = checkFlag(flag);
  },
  7: (guild, { outo }) => {
    // Anything but the number 1 closes the guild to automatic joining, also a missing value.
    guild.automaticJoin = outo === 1 ? 1 : 0;
  },
};

/**
 * The order decides what a player hears if several reasons apply: first the level, then the
 * present guild, then the waiting time.
 */
function mayJoin(player: Player): void {
  if (!isUnlocked(player.user, Feature.guild)) throw refuse(Code.levelTooLow);
  if (guildWith(player, player.user.userId)) throw refuse(Code.inGuildAlready);
  if (mustWait(player)) throw refuse(Code.leftLately);
}

/**
 * Ends in one of two ways: an open guild adds the player at once, another one stores the
 * application with its time and asks its captains. Existence and server are checked on a look at
 * the guild beforehand; limit and seats wait until the change, since the last seat may be taken in
 * between.
 */
async function apply(player: Player, guildId: number): Promise<void> {
  const { userId, level = 1 } = player.user;
  const known = lookGuild(player, guildId);
  if (!known || !serversAround(player, player.user.gameId).includes(known.gameId)) throw refuse(Code.noSuchThing);
  await changeGuild(player, guildId, async (guild) => {
    if (level < guild.limitLevel) throw refuse(Code.levelTooLow);
    if (memberIds(guild).length >= seatsOf(guild)) throw refuse(Code.guildFull);
    if (guild.automaticJoin) return addMember(player, guild, userId);
    // Asking twice counts as success and keeps the first time. This stands before the limit, so
    // somebody already waiting isn't refused when the list is full.
    if (guild.applyMap[userId]) return;
    if (Object.keys(guild.applyMap).length >= mostApplications) throw refuse(Code.guildFull);
    guild.applyMap[userId] = player.now;
    askCaptains(player, guild);
  });
}

/**
 * Counts width instead of characters, and both bounds are themselves allowed. Whichever check
 * fails, the player hears the same code.
 */
function checkName(name: string): void {
  const [least, most] = [guildSettings.guild_name_length_min[0], guildSettings.guild_name_length_max[0]];
  const width = widthOfName(name);
  if (width < least || width > most || !isAllowedName(name) || wordFilter.containsBadWords(name))
    throw refuse(Code.nameNotAllowed);
}

/**
 * The filter looks at the text after cleaning and cutting, which is what others will read, and
 * before it is encoded. A missing text becomes an empty notice.
 */
function noticeOf(text: unknown): string {
  const notice = plainText(String(text ?? ''), longestNotice);
  if (wordFilter.containsBadWords(notice)) throw refuse(Code.nameNotAllowed);
  return EmojTool.encodeJson(notice);
}

/** Cloth and emblem, as the pickers offer them. */
function checkFlag(flag: unknown): string {
  // "3-7" becomes 3 and 7, the third row of type 1 and the seventh of type 2, each counted from
  // one within its type. A 0, a number past the end or something that is no number finds no row
  // and is refused.
  const numbers = String(flag).split('-').map(Number);
  const isOffered = (number: number, type: string) =>
    guildFlag.filter((row) => row.type === type)[number - 1]?.available ?? false;
  if (numbers.length !== 2 || !isOffered(numbers[0], '1') || !isOffered(numbers[1], '2'))
    throw refuse(Code.noSuchThing);
  // Put together again from the numbers, so "03-7" comes back as "3-7".
  return numbers.join('-');
}

/**
 * Compared strictly, so the text "1" doesn't pass for the number 1. Testing for undefined rather
 * than for a falsy value would let a listed 0 through.
 */
function checkLevel(level: unknown): number {
  const known = guildSettings.level_limit_count.find((one) => one === level);
  if (known === undefined) throw refuse(Code.noSuchThing);
  return known;
}
