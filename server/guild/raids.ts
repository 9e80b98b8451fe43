/*
 * Runs a guild's weekly adventure, from its fresh state to the letters that pay for it. The state
 * lives in guild.adventure: raid adds hits and contribution, the fall of the relic gives boxes to
 * the earners, openBox uses them up, and payAdventure sends out what is left. Captains choose
 * their target in letCaptainRaid and then go through raid too. Payment reads the contribution and
 * boxes, so it has to come before a new adventure replaces them.
 */
import { meanBy, sumBy, union } from 'es-toolkit';
import { recommendedPower } from '../../content/enemies';
import { letterOf } from '../../content/letters';
import { guild_adv_box, guild_adv_enemy, guild_adv_rank } from '../../content/tables/guild';
import { dayOf, difficulties, gradeOn, isDown, isOpen, isRelic, levelFor } from '../../src/guild/adventure/board';
import type { GuildAdventure } from '../../src/guild/GuildRecord';
import type { ItemEntry } from '../../src/net/protocol';
import { bandAt } from '../../src/rank/bands';
import type { Random } from '../battle/Random';
import type { Hand } from '../Hand';
import { numOf } from '../rules/tallies';
import { letter } from '../social/letters';
import { earnersOf, type Guild, guildSettings, guilds, LogType, memberIds, noteIn, placesBy } from './Guild';
import { prize } from './prizes';

type When = Pick<Hand, 'game' | 'calendar' | 'now'>;

export const [adventureLevel] = guildSettings.adventure_unlock_lv;

const longestLog = 60;
const shownFinds = 10;

/** It lasts from Monday morning to Sunday night, and its enemies are as strong as the members are by then. */
export function newAdventure({ game, calendar, now }: When, members: readonly number[]): GuildAdventure {
  const startTime = calendar.startOf('week', now);
  return {
    startTime,
    endTime: calendar.next(startTime, [23, 0], [7]),
    ...strengthFor({ game }, members),
    hits: {},
    last: {},
    marks: {},
    clearedAt: 0,
    contribution: {},
    boxes: {},
    finds: [],
  };
}

function strengthFor({ game }: Pick<Hand, 'game'>, members: readonly number[]) {
  // A member without a brief counts as level 1. Levels 20 and 31 average 25.5, which rounds to 26.
  const level = Math.round(meanBy([...members], (userId) => game.briefs.get(userId)?.level ?? 1));
  return { level, powers: difficulties.map((difficulty) => recommendedPower(levelFor(level, difficulty))) };
}

/** For a guild that has become stronger during the week. */
export function strengthenAdventure(hand: Pick<Hand, 'game'>, guild: Guild): void {
  const strength = strengthFor(hand, memberIds(guild));
  // Strength only rises: a mean that falls because weaker members join changes nothing. Level and
  // powers are replaced together, while hits already landed stay.
  if (strength.level > guild.adventure.level) Object.assign(guild.adventure, strength);
}

/** Hits land on an enemy, and count for the guild's way to the relic. */
export function raid(hand: Pick<Hand, 'game' | 'now'>, guild: Guild, userId: number, id: number, landed: number): void {
  const { adventure } = guild;
  const enemy = guild_adv_enemy[id - 1];
  if (isDown(adventure.hits, enemy)) return;
  // With 10 hits needed and 9 landed, a blow of 3 stops at 10 here, while the contribution below
  // grows by the full 3.
  adventure.hits[id] = Math.min(enemy.hits, (adventure.hits[id] ?? 0) + landed);
  adventure.last[id] = userId;
  adventure.contribution[userId] = (adventure.contribution[userId] ?? 0) + landed;
  if (!isDown(adventure.hits, enemy)) return;
  delete adventure.marks[id];
  const { nickname = '' } = hand.game.briefs.get(userId) ?? {};
  guild.raidLog = [{ time: hand.now, nickname, enemyId: id }, ...(guild.raidLog ?? [])].slice(0, longestLog);
  if (!isRelic(enemy)) return;
  adventure.clearedAt = hand.now;
  const { boxes } = gradeOn(dayOf(adventure.startTime, hand.now));
  const { startTime, contribution } = adventure;
  const earners = earnersOf(guild, startTime, (member) => member in contribution);
  // Who has helped several guilds has the boxes of the relic that fell first.
  const others = [...hand.game.shared.all(guilds).values()].map((one) => one.adventure);
  // Having the key is enough, even at 0: openBox counts down without deleting it, so a member who
  // has used up the boxes of another guild gets no second set for the same week.
  const hasBoxes = (member: number) => others.some((one) => one?.startTime === startTime && member in one.boxes);
  adventure.boxes = Object.fromEntries(earners.filter((one) => !hasBoxes(one)).map((member) => [member, boxes]));
  noteIn(guild, hand, LogType.relicFell);
}

/** Everybody sees who has been there today. */
export function noteRaid(when: Pick<Hand, 'calendar' | 'now'>, { members }: Guild, userId: number): void {
  const member = members[userId];
  member.raids = { num: numOf(when, member.raids, 'day') + 1, since: when.calendar.startOf('day', when.now) };
}

const ways = [1, 2, 2, 3];

/** A captain fights once a day: where somebody has asked for help, else rather a guard than anybody else. */
export function letCaptainRaid(when: When, guild: Guild, userId: number, chance: Random): void {
  const { hits, marks, endTime, clearedAt } = guild.adventure;
  if (clearedAt || when.now >= endTime || guild.level < adventureLevel) return;
  // Noted before a target is sought, so the captain's visit counts even when no enemy is open.
  noteRaid(when, guild, userId);
  const open = guild_adv_enemy.filter((enemy) => isOpen(guild_adv_enemy, hits, enemy));
  const asked = open.filter(({ enemy_id }) => marks[enemy_id]);
  const bosses = open.filter(({ boss }) => boss);
  // Marked enemies go before everything else. Otherwise the guards are chosen with a chance of
  // 0.7, and the rest of the time all open enemies are in the draw, guards among them.
  const choice = asked.length ? asked : bosses.length && chance.next() < 0.7 ? bosses : open;
  if (choice.length) raid(when, guild, userId, chance.some(choice, 1)[0].enemy_id, chance.some(ways, 1)[0]);
}

// ---- relic boxes

export function openBox(random: Random, { adventure }: Guild, userId: number, nickname: string): ItemEntry[] {
  // The count has to be above 0 on entry; the loop in payAdventure sees to that for its own calls.
  adventure.boxes[userId]--;
  const drawn = random.next() * sumBy(guild_adv_box, ({ weight }) => weight);
  // Running total of the weights: with 50, 30 and 20, a draw of 60 is past 50 but below 80, so the
  // second box comes out.
  const upTo = (index: number) => sumBy(guild_adv_box.slice(0, index + 1), ({ weight }) => weight);
  const box = guild_adv_box.find((_, index) => drawn < upTo(index)) ?? guild_adv_box[0];
  adventure.finds = [...box.reward.map(({ id, num }) => ({ nickname, id, num })), ...adventure.finds].slice(
    0,
    shownFinds,
  );
  return box.reward;
}

/** Boxes that nobody has opened come by letter, and so does what the week's contribution brings. */
export function payAdventure(hand: Hand, guild: Guild): void {
  const { startTime: week, contribution, boxes } = guild.adventure;
  const places = placesBy(hand, contribution);
  // Contributors come first, in order of place, then whoever holds boxes without one and so gets
  // place 0 below. Keys become numbers so that union recognises the same member in both lists.
  for (const userId of union(places, Object.keys(boxes).map(Number))) {
    const place = places.indexOf(userId) + 1;
    const { reward } = bandAt(guild_adv_rank, place) ?? {};
    const also: ItemEntry[] = [];
    while (boxes[userId] > 0) also.push(...openBox(hand.random, guild, userId, ''));
    const reason = { format: letterOf('guild_adventure'), params: [place] };
    // This goes through payPrize, which takes off what another guild has already paid under this
    // name for the week; the contents of the boxes come whole.
    if (place) hand.send(userId, prize, { ...reason, name: 'adventure', week, reward, also });
    else if (also.length) hand.send(userId, letter, { format: letterOf('left_behind'), reward: also });
  }
}
