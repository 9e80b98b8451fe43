import { orderBy } from 'es-toolkit';
import { letterOf } from '../../content/letters';
import { guildBossWeek } from '../../content/tables/guild';
import { bandAt } from '../../src/rank/bands';
import type { Hand } from '../Hand';
import { offersOfDrop } from '../rules/drops';
import { letter } from '../social/letters';
import { award } from '../social/titles';
import { type Guild, hasEarned, playersIn } from './Guild';
import { guildsOn } from './guilds';
import { serversAround } from './neighbours';

/** Row of the table `honorConfig`. */
const pillarOfTheGuild = 31;

/** The guilds that stand together with those of a server, by the damage that they have done to their bosses this week. */
export function guildsByDamage(hand: Hand, gameId: number, at = hand.now): Guild[] {
  const all = guildsOn(hand, serversAround(hand, gameId), at).filter(({ boss }) => boss.weekDamage);
  return orderBy(all, [({ boss }) => boss.weekDamage, 'guildId'], ['desc', 'asc']);
}

/** What the place of the guild among all others brings to each player who was there in the week that began then. */
export function payWeek(hand: Hand, guild: Guild, place: number, begin: number): void {
  const band = bandAt(guildBossWeek, place);
  if (!band) return;
  for (const userId of playersIn(guild)) {
    const { foughtAt = 0 } = guild.members[userId];
    if (!hasEarned(guild, userId, begin, foughtAt >= begin || userId in guild.boss.damageMap)) continue;
    hand.send(userId, letter, { format: letterOf('guild_week'), params: [place], reward: offersOfDrop(band.reward) });
    if (place === 1) hand.send(userId, award, { title: pillarOfTheGuild });
  }
}
