import { meanBy } from 'es-toolkit';
import { letterOf } from '../../content/letters';
import { guildBoss, guildBossReward } from '../../content/tables/guild';
import type { GuildBoss } from '../../src/guild/GuildRecord';
import { bandAt } from '../../src/rank/bands';
import { bossFight } from '../captains/scores';
import type { Hand } from '../Hand';
import { deed } from '../players/deeds';
import { offersOfDrop } from '../rules/drops';
import { type Guild, LogType, memberIds, noteIn, placesBy } from './Guild';
import { payPrize } from './prizes';

/** Fights of an average member that each boss stands; the last one stands them all. */
const endurance = 24;

/** It stands as long as its guild deserves. The marks of the own damage stay where they are all week. */
export function nextBoss({ game }: Pick<Hand, 'game'>, members: readonly number[], before?: GuildBoss): GuildBoss {
  const bossId = Math.min(guildBoss.length, (before?.bossId ?? 0) + 1);
  const fight = averageFight({ game }, members);
  const life = bossId === guildBoss.length ? 0 : fight * endurance;
  const week = { fight: before?.fight ?? fight, weekDamage: before?.weekDamage ?? 0 };
  return { bossId, life, hurt: 0, damageMap: {}, supporters: [], ...week };
}

const averageFight = ({ game }: Pick<Hand, 'game'>, members: readonly number[]): number =>
  Math.round(meanBy(members, (userId) => bossFight(game.briefs.get(userId)?.level ?? 1)));

/** For a guild that has become stronger; the marks of the own damage stay where they are. */
export function strengthenBoss(hand: Pick<Hand, 'game'>, guild: Guild): void {
  const { boss } = guild;
  if (boss.life) boss.life = Math.max(boss.life, averageFight(hand, memberIds(guild)) * endurance);
}

/** Damage counts for who dealt it, and for the guild's week. */
export function hurtBoss(
  hand: Pick<Hand, 'game' | 'now' | 'send' | 'calendar'>,
  guild: Guild,
  userId: number,
  damage: number,
): void {
  const { boss } = guild;
  boss.hurt += damage;
  boss.weekDamage += damage;
  boss.damageMap[userId] = (boss.damageMap[userId] ?? 0) + damage;
  const member = guild.members[userId];
  if (member) member.foughtAt = hand.now;
  if (!boss.life || boss.hurt < boss.life) return;
  payPlaces(hand, guild, hand.now);
  noteIn(guild, hand, LogType.bossFell);
  guild.boss = nextBoss(hand, memberIds(guild), boss);
}

interface BossPlace {
  bossId: number;
  place: number;
  /** When the week began in which it was fought. */
  week: number;
}

const payPlace = deed('guildBossPlace', (player, { bossId, place, week }: BossPlace) => {
  const { paidBosses } = player.own;
  if (paidBosses?.since === week && paidBosses.ids.includes(bossId)) return;
  const reward = offersOfDrop(bandAt(guildBossReward, place)![`reward_${bossId}` as 'reward_1']);
  payPrize(player, {
    name: `boss ${bossId}`,
    week,
    format: letterOf('guild_boss'),
    params: [place, { bossId }],
    reward,
  });
});

/** What the places in the guild bring. */
export function payPlaces(hand: Pick<Hand, 'game' | 'send' | 'calendar'>, guild: Guild, at: number): void {
  const { bossId } = guild.boss;
  const week = hand.calendar.startOf('week', at - 1);
  for (const [index, userId] of placesBy(hand, guild.boss.damageMap).entries()) {
    const place = index + 1;
    if (bandAt(guildBossReward, place)) hand.send(userId, payPlace, { bossId, place, week });
  }
}
