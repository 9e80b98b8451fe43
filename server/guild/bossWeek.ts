import { orderBy } from 'es-toolkit';
import { letterOf } from '../../content/letters';
import { guildBossWeek } from '../../content/tables/guild';
import { bandAt } from '../../src/rank/bands';
import type { Hand } from '../Hand';
import { offersOfDrop } from '../rules/drops';
import { award } from '../social/titles';
import { earnersOf, type Guild, membersOfWeek } from './Guild';
import { guildsOn } from './guilds';
import { serversAround } from './neighbours';
import { prize } from './prizes';

/** Row of the table `honorConfig`. */
const pillarOfTheGuild = 31;

/** The guilds that stand together with those of a server, by the damage that they have done to their bosses this week. */
export function guildsByDamage(hand: Hand, gameId: number, at = hand.now): Guild[] {
  const all = guildsOn(hand, serversAround(hand, gameId), at).filter(({ boss }) => boss.weekDamage);
  return orderBy(all, [({ boss }) => boss.weekDamage, 'guildId'], ['desc', 'asc']);
}

/** What the place of the guild among all others in the week that began then brings to each of those who have earned it. */
export function payWeek(hand: Hand, guild: Guild, place: number, week: number): void {
  const band = bandAt(guildBossWeek, place);
  if (!band) return;
  const reward = offersOfDrop(band.reward);
  const members = membersOfWeek(guild);
  // Of whoever has left and come back an older server knows only what the last boss has felt.
  const hasFought = (one: number) => one in guild.boss.damageMap || (members[one].foughtAt ?? 0) >= week;
  for (const userId of earnersOf(guild, week, hasFought)) {
    hand.send(userId, prize, { name: 'week', week, format: letterOf('guild_week'), params: [place], reward });
    if (place === 1) hand.send(userId, award, { title: pillarOfTheGuild });
  }
}
