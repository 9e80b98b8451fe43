import { minute } from '../../src/foundation/tools/Calendar';
import { guildOf } from '../captains/guilds';
import { keptOf } from '../captains/kept';
import { Code, deed, refuse } from '../feature';
import type { Hand } from '../Hand';
import { Player } from '../players/Player';
import { payPlaces, strengthenBoss } from './bossLife';
import { payWeek } from './bossWeek';
import { belongTo, changeGuild, follow } from './changeGuild';
import { captainsIn, type Guild, guilds, LogType, leaveCommand, memberIds, noteIn, seatsOf } from './Guild';
import { guildsOn, guildWith, lookGuild } from './guilds';
import { serversAround } from './neighbours';
import { payAdventure, strengthenAdventure } from './raids';
import { takePart, withdraw } from './war/warMap';

/** Between a guild that somebody has left and the next one. */
const pause = 12 * 60 * minute;

export const mustWait = ({ own, now }: Player) => now < own.guildLeftAt + pause;
export const nameOf = ({ game }: Pick<Hand, 'game'>, userId: number): string => game.briefs.get(userId)?.nickname ?? '';
const isFull = (guild: Guild) => memberIds(guild).length >= seatsOf(guild);

export async function isFree(hand: Hand, userId: number): Promise<boolean> {
  const captain = hand.game.captains.find(userId);
  if (!captain) return !guildWith(hand, userId);
  const { guildId = guildOf(captain) } = await keptOf(hand, captain);
  return guildId === 0;
}

export async function addMember(hand: Hand, guild: Guild, userId: number): Promise<void> {
  const brief = hand.game.briefs.get(userId);
  if (!brief) throw refuse(Code.noSuchThing);
  if (!(await isFree(hand, userId))) throw refuse(Code.inGuildAlready);
  if (isFull(guild)) throw refuse(Code.guildFull);
  const nothing = { num: 0, since: 0 };
  // Whoever comes back is new here; what they have done this week stays.
  const before = { week: nothing, day: nothing, total: 0, ...guild.former?.[userId] };
  guild.members[userId] = { ...before, position: 4, joinTime: hand.now, leftAt: 0 };
  delete guild.applyMap[userId];
  // Nobody makes it easier for the others by being out of the guild when its enemies are measured.
  if (brief.level > guild.adventure.level) {
    strengthenBoss(hand, guild);
    strengthenAdventure(hand, guild);
  }
  noteIn(guild, hand, LogType.joined, { nickname: brief.nickname });
  takePart(hand, guild);
  await forgetApplications(hand, userId);
  await moveTo(hand, userId, guild);
}

/** Whoever has found a guild no longer waits for others. */
async function forgetApplications(hand: Hand, userId: number): Promise<void> {
  const asked = [...hand.shared.lookAll(guilds).values()].filter(({ applyMap }) => applyMap[userId]);
  for (const { guildId } of asked) {
    await changeGuild(hand, guildId, ({ applyMap }) => {
      delete applyMap[userId];
    });
  }
}

export async function dropMember(hand: Hand, guild: Guild, userId: number): Promise<void> {
  const member = guild.members[userId];
  if (member) guild.former = { ...guild.former, [userId]: { ...member, leftAt: hand.now } };
  for (const list of [guild.members, guild.kickMap, guild.applyMap]) delete list[userId];
  leaveCommand(guild, userId);
  await withdraw(hand, guild.guildId, userId);
  await moveTo(hand, userId, undefined);
}

/** Whoever does it, and a captain, goes at once; another player in their own turn. */
async function moveTo(hand: Hand, userId: number, guild: Guild | undefined): Promise<void> {
  const captain = hand.game.captains.find(userId);
  if (captain) (await keptOf(hand, captain)).guildId = guild?.guildId ?? 0;
  else if (hand instanceof Player && hand.user.userId === userId) belongTo(hand, guild);
  else hand.send(userId, follow, {});
}

/** The guild is over, its week is paid, and everybody free to join another one. */
export async function dissolve(hand: Hand, guild: Guild): Promise<void> {
  payPlaces(hand, guild, hand.now);
  payAdventure(hand, guild);
  for (const userId of memberIds(guild)) await dropMember(hand, guild, userId);
  // As for the last place: who leads the week is only known at its end.
  const { length: last } = guildsOn(hand, serversAround(hand, guild.gameId));
  payWeek(hand, guild, last, hand.calendar.startOf('week', hand.now));
  Object.assign(guild, { isOver: true, applyMap: {}, log: [] });
}

// ---- captains who lead

/** They look at an application some minutes later, and take whoever is far enough. */
const answerOfCaptains = deed('guildApplication', async (player, { guildId }: { guildId: number }) => {
  const { userId, level = 1 } = player.user;
  if (guildWith(player, userId) || !lookGuild(player, guildId)) return;
  await changeGuild(player, guildId, async (guild) => {
    if (!guild.applyMap[userId]) return;
    delete guild.applyMap[userId];
    if (!isFull(guild) && level >= guild.limitLevel) await addMember(player, guild, userId);
  });
});

export function askCaptains(player: Player, guild: Guild): void {
  const captain = captainsIn(player, guild).find(({ userId }) => guild.members[userId].position < 4);
  if (!captain) return;
  const at = captain.answerTime(player.now, [2, 10]);
  player.send(player.user.userId, answerOfCaptains, { guildId: guild.guildId }, at);
}
