import type { GuildPosition } from '../../src/guild/guildData';
import { isCaptain, placeOf } from '../captains/Captain';
import { guildsOf } from '../captains/guilds';
import type { Hand } from '../Hand';
import type { Brief } from '../players/brief';

/** What others see of a member's guild, with that member alone in its `userMap`. */
export interface GuildSeen {
  guildId: number;
  name: string;
  /** Background and emblem. */
  flag: string;
  userMap: Record<string, { userId: number; position: GuildPosition }>;
}

const firstPositions: GuildPosition[] = [1, 2, 3, 3];

/** The guild that somebody belongs to, as far as captains have founded it. */
export function guildOf({ game, now }: Pick<Hand, 'game' | 'now'>, { userId, guildId }: Brief): GuildSeen | undefined {
  if (!isCaptain(guildId)) return undefined;
  const [home] = placeOf(guildId);
  const guild = guildsOf(game.captains.crewOf(home), now).find((one) => one.guildId === guildId);
  if (!guild) return undefined;
  const place = guild.members.findIndex((member) => member.userId === userId);
  const position = firstPositions[place] ?? 4;
  return { guildId, name: guild.name, flag: guild.flag, userMap: { [userId]: { userId, position } } };
}
