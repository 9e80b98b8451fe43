import type { GuildPosition } from '../../src/guild/GuildRecord';
import { positionIn } from '../guild/Guild';
import { lookGuild } from '../guild/guilds';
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

/** The guild that somebody belongs to. */
export function guildOf(hand: Hand, { userId, guildId }: Brief): GuildSeen | undefined {
  const guild = guildId ? lookGuild(hand, guildId) : undefined;
  if (!guild) return undefined;
  const { name, flag } = guild;
  return { guildId, name, flag, userMap: { [userId]: { userId, position: positionIn(guild, userId) } } };
}
