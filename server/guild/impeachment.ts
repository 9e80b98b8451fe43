import { maxBy } from 'es-toolkit';
import { letterOf } from '../../content/letters';
import { day, minute } from '../../src/foundation/tools/Calendar';
import { moment } from '../Agenda';
import { Code, refuse } from '../codes';
import type { Hand } from '../Hand';
import { numOf } from '../rules/tallies';
import { letter } from '../social/letters';
import { changeEach } from './changeGuild';
import {
  captainAtHead,
  captainsIn,
  type Guild,
  guilds,
  LogType,
  leaderOf,
  makeLeader,
  memberIds,
  noteIn,
  playersIn,
} from './Guild';
import { heirsOf } from './heirs';
import { dissolve, dropMember, nameOf } from './membership';

const backersNeeded = 3;
/** Captains wait until somebody begins, and then some of them join in. */
const followers = 2;

const mostActive = (hand: Hand, { members }: Guild, among: readonly number[]) =>
  maxBy(among, (userId) => numOf(hand, members[userId].week, 'week'));

/** Whoever leads a guild and doesn't come by may lose it. Nobody tells captains from people: one who was given it hands it on. */
export function watchLeader(hand: Hand, guild: Guild): void {
  const [captain, heir] = [captainAtHead(hand, guild), mostActive(hand, guild, heirsOf(hand, guild))];
  if (!heir) {
    guild.kickWaitTime = 0;
  } else if (captain) {
    replace(hand, guild, captain.userId, heir);
    hand.send(heir, letter, { format: letterOf('guild_position'), params: [captain.nickname, guild.name, 1] });
  } else if (guild.kickWaitTime <= hand.now) {
    Object.assign(guild, { kickMap: {}, kickWaitTime: hand.now + day });
    noteIn(guild, hand, LogType.impeachment);
  }
}

function replace(hand: Hand, guild: Guild, leader: number, heir: number): void {
  guild.members[leader].position = 4;
  makeLeader(guild, heir);
  noteIn(guild, hand, LogType.leader, { oldNickName: nameOf(hand, leader), newNickname: nameOf(hand, heir) });
}

/** With enough backers the most active player takes over: captains never end up with a guild of players. */
export function backImpeachment(hand: Hand, guild: Guild, userId: number): void {
  const { now } = hand;
  const [leader, heir] = [leaderOf(guild), mostActive(hand, guild, heirsOf(hand, guild))];
  if (guild.kickWaitTime <= now || !leader || !heir) throw refuse(Code.notActive);
  if (guild.kickMap[userId]) throw refuse(Code.alreadyTaken);
  const others = captainsIn(hand, guild).filter((one) => one.userId !== leader && !guild.kickMap[one.userId]);
  for (const backer of [{ userId }, ...others.slice(0, followers)]) guild.kickMap[backer.userId] = now;
  const needed = Math.min(backersNeeded, memberIds(guild).length / 2);
  if (Object.keys(guild.kickMap).length < needed) return;
  replace(hand, guild, leader, heir);
  Object.assign(guild, { kickMap: {}, kickWaitTime: 0 });
  for (const [other, position] of [
    [leader, 4],
    [heir, 1],
  ]) {
    const params = [nameOf(hand, userId), guild.name, position];
    if (other !== userId) hand.send(other, letter, { format: letterOf('guild_position'), params });
  }
}

/**
 * Whose file was deleted keeps no seat, and waits for no answer. Without its leader a guild follows its most active player, or
 * ends.
 */
async function letGo(hand: Hand): Promise<void> {
  const goneOf = (guild: Guild) =>
    [...playersIn(guild), ...Object.keys(guild.applyMap).map(Number)].filter((userId) => hand.game.isGone(userId));
  const left = [...hand.shared.lookAll(guilds).values()].filter((guild) => goneOf(guild).length);
  await changeEach(
    hand,
    left.map(({ guildId }) => guildId),
    async (guild) => {
      for (const userId of goneOf(guild)) await dropMember(hand, guild, userId);
      if (leaderOf(guild)) return;
      const heir = mostActive(hand, guild, playersIn(guild));
      if (heir) makeLeader(guild, heir);
      else await dissolve(hand, guild);
    },
  );
}

moment('the gone', (after) => after - (after % minute) + minute, letGo, { isFleeting: true });
