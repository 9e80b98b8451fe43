import { cloneDeep } from 'es-toolkit';
import type { GuildRecord } from '../../src/guild/GuildRecord';
import { Code, deed, refuse } from '../feature';
import type { Hand } from '../Hand';
import { difference } from '../players/difference';
import type { Player } from '../players/Player';
import { type Guild, guilds, playersIn } from './Guild';
import { holdGuild, openGuild } from './guilds';
import { recordOfGuild, withFaces } from './view';
import { tellWar } from './war/warMap';

/** Lets `work` change a guild. All members who are online see at once what it has changed. */
export async function changeGuild<Answer>(
  hand: Hand,
  guildId: number,
  work: (guild: Guild) => Answer | Promise<Answer>,
): Promise<Answer> {
  const guild = await openGuild(hand, guildId);
  const before = cloneDeep(recordOfGuild(hand, guild));
  const answer = await work(guild);
  const change = difference(before, recordOfGuild(hand, guild));
  if (change) hand.tellOthers(playersIn(guild), 'on_guild_change', () => introduced(hand, before, change));
  // A higher level strengthens the units of all of them, also in the server's fights.
  if (guild.level !== before.level) for (const userId of playersIn(guild)) hand.send(userId, follow, {});
  return answer;
}

/** The same for several guilds: one with a damaged record, at which the work fails, stands still, and the others go on. */
export async function changeEach(hand: Hand, guildIds: number[], work: (guild: Guild) => Promise<void>): Promise<void> {
  for (const guildId of guildIds) {
    const sent = hand.deeds.length;
    await changeGuild(hand, guildId, work).catch((error) => {
      console.error(`guild ${guildId} stands still:`, error);
      hand.shared.forget(guilds, guildId);
      hand.deeds.length = sent;
    });
  }
}

/** The same for the player's own guild. Who was put out of it can't change it, whatever the own record still says. */
export async function changeOwnGuild<Answer>(
  player: Player,
  work: (guild: Guild) => Answer | Promise<Answer>,
): Promise<Answer> {
  const own = await holdGuild(player);
  if (!own) throw refuse(Code.notInGuild);
  return changeGuild(player, own.guildId, work);
}

/** Whoever is new brings name and face along. */
function introduced(hand: Hand, before: GuildRecord, change: Partial<GuildRecord>): Partial<GuildRecord> {
  const { userMap } = change;
  if (!userMap) return change;
  const newcomers = Object.fromEntries(
    Object.entries(userMap).filter(([userId, member]) => typeof member === 'object' && !before.userMap[userId]),
  );
  return { ...change, userMap: { ...userMap, ...withFaces(hand, newcomers) } };
}

// ---- what the player's own record says of it

const hearers: ((player: Player) => void)[] = [];

/** What a feature does when a player has come to a guild. */
export const whenJoined = (hearer: (player: Player) => void): void => void hearers.push(hearer);

export function belongTo(player: Player, guild: Guild | undefined): void {
  const { user, own } = player;
  const [before, guildId] = [Number(user.guildId ?? 0), guild?.guildId ?? 0];
  own.guildLevel = guild?.level ?? 0;
  if (before === guildId) return;
  user.guildId = guildId;
  if (guild) {
    tellGuild(player, guild);
    tellWar(player, guild);
    for (const hearer of hearers) hearer(player);
    return;
  }
  player.tell('on_guild_change', { guildId: 0 });
  player.tell('on_gvg_data', { gvgData: null });
}

/** It says what the guild says, whatever came first: so this may reach a player late, and twice. */
export const follow = deed('followGuild', async (player) => {
  belongTo(player, await holdGuild(player));
});

const whole = (hand: Hand, guild: Guild): GuildRecord => {
  const record = recordOfGuild(hand, guild);
  return { ...record, userMap: withFaces(hand, record.userMap) };
};

/** All of the player's guild. */
export const tellGuild = (player: Player, guild: Guild): void => player.tell('on_guild_data', whole(player, guild));

/** The same to all its members: what counts by the day or the week has begun anew. */
export const tellAll = (hand: Hand, guild: Guild): void =>
  hand.tellOthers(playersIn(guild), 'on_guild_data', () => whole(hand, guild));
