import { tiers } from '../../../src/guild/war/season';
import type { GuildWarData } from '../../../src/guild/war/WarRecord';
import type { Hand } from '../../Hand';
import { type Guild, isFounded } from '../Guild';

/** A guild that somebody founds begins in the lowest tier; those of captains have found theirs before any season is kept. */
export const tierOf = (guild: Guild): number =>
  guild.war?.tier ?? (isFounded(guild) ? 1 : Math.min(tiers, 1 + Math.floor(guild.level / 4)));

export function signUp(guild: Guild, season: number): NonNullable<Guild['war']> {
  const { points = 0, commanders = [] } = guild.war ?? {};
  const war = { tier: tierOf(guild), points, season, commanders, asking: [] };
  guild.war = war;
  return war;
}

/** What the members see of their guild's part in the war. */
export function warDataOf({ calendar, now }: Pick<Hand, 'calendar' | 'now'>, guild: Guild): GuildWarData {
  const { points = 0, season, commanders = [], asking = [] } = guild.war ?? {};
  return { bUnlock: season === calendar.startOf('week', now), tier: tierOf(guild), points, commanders, asking };
}
