import type { GuildWarData } from '../../../src/guild/war/WarRecord';
import type { Hand } from '../../Hand';
import type { Guild } from '../Guild';

/** What the members see of their guild's part in the war. */
export function warDataOf({ calendar, now }: Pick<Hand, 'calendar' | 'now'>, { war }: Guild): GuildWarData {
  const { tier = 1, points = 0, season, commanders = [], asking = [] } = war ?? {};
  return { bUnlock: season === calendar.startOf('week', now), tier, points, commanders, asking };
}
