import { sumBy } from 'es-toolkit';
import { type GuildGiftRow, guildGift } from '../../content/tables/guild';
import { day } from '../../src/foundation/tools/Calendar';
import type { GuildGift } from '../../src/guild/GuildRecord';
import type { Random } from '../battle/Random';
import { heartGifts } from '../captains/guilds';
import type { Hand } from '../Hand';
import { captainsIn, type Guild } from './Guild';

export const giftRow = (id: number): GuildGiftRow | undefined => guildGift.find((row) => row.id === id);

/** In a guild at once, since each member gets all of them at every login. */
export const mostGifts = 50;

/** Equal parts of a heart; luck divides the others. */
function partsOf({ type, content, parts }: GuildGiftRow, random: Random): number[] {
  if (type === 1) return Array.from({ length: parts }, () => content.num / parts);
  const shares = Array.from({ length: parts }, () => 0.4 + random.next());
  const whole = sumBy(shares, (share) => share);
  const found = shares.slice(1).map((share) => Math.floor((share / whole) * content.num));
  return [content.num - sumBy(found, (share) => share), ...found];
}

/** False when so many lie there that no other one is taken. */
export function handOut(
  { random }: Pick<Hand, 'random'>,
  guild: Guild,
  row: GuildGiftRow,
  from: Pick<GuildGift, 'userId' | 'nickname' | 'words'>,
  now: number,
): boolean {
  forgetLapsed(guild, now);
  if (Object.keys(guild.gifts).length >= mostGifts) return false;
  guild.gifts[++guild.giftNumber] = { ...from, id: row.id, endTime: now + day, parts: partsOf(row, random), taken: [] };
  return true;
}

function forgetLapsed({ gifts }: Guild, now: number): void {
  for (const number of Object.keys(gifts).map(Number)) if (gifts[number].endTime <= now) delete gifts[number];
}

/** Captains hand out gifts, too, and open those of others: half of the parts at most. What is left lapses. */
export function letCaptainsGive(hand: Hand, guild: Guild, until: number): void {
  forgetLapsed(guild, until);
  const captains = captainsIn(hand, guild);
  for (const { captain, at } of heartGifts(captains, guild.guildId, Math.max(guild.giftAt, until - day), until)) {
    guild.giftAt = at;
    handOut(hand, guild, guildGift[0], { userId: captain.userId, nickname: captain.nickname, words: '' }, at);
  }
  const here = captains.filter((captain) => captain.isOnline(until));
  for (const { parts, taken } of Object.values(guild.gifts)) {
    const theirs = taken.filter(({ userId }) => hand.game.captains.find(userId)).length;
    const next = here.find(({ userId }) => taken.every((one) => one.userId !== userId));
    if (next && theirs < parts.length / 2 && taken.length < parts.length) {
      taken.push({ userId: next.userId, nickname: next.nickname });
    }
  }
}
