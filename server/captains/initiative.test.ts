import { countBy, uniq } from 'es-toolkit';
import { expect, test } from 'vitest';
import { talk as texts } from '../../content/languages/talk';
import { range } from '../../content/rows';
import { Calendar, day } from '../../src/foundation/tools/Calendar';
import type { Hand } from '../Hand';
import type { Brief } from '../players/brief';
import { wordFilter } from '../social/wordFilter';
import { crewOf } from './Captain';
import { guildsOf, heartGifts, recruitsFor } from './guilds';
import { admirersOf, attacksOn, friendRequestsTo, giftTime } from './initiative';
import { guildTalk, reply, serverTalk } from './talk';

const hour = day / 24;
const minute = hour / 60;
const opening = Date.parse('2026-03-03T14:00:00Z');
const crew = crewOf({ gameId: 101, opening, calendar: new Calendar(0, 5) });
const userId = 100_007;
const createTime = opening + 3 * hour;

interface Happening {
  at: number;
}

/** A feature asks again and again for the time since it last asked: that must give the same as asking once. */
function inPieces<One extends Happening>(
  ask: (from: number, to: number) => One[],
  days: number,
  step = 7 * hour,
): One[] {
  const end = opening + days * day;
  // Seven hours do not divide a day, so the cuts fall at ever other hours. 60 days make 206
  // pieces, the last one cut short at the end.
  const pieces = range(0, Math.ceil((end - opening) / step) - 1).map((index) => opening + index * step);
  const found = pieces.flatMap((from) => ask(from, Math.min(end, from + step)));
  // The order counts too. A happening exactly on a cut belongs to the piece that ends there, or it
  // would come twice.
  expect(found).toEqual(ask(opening, end));
  return found;
}

/**
 * Days on which nothing happened are missing here, so the length is the number of days with at
 * least one.
 */
const perDay = (found: Happening[]) => Object.values(countBy(found, ({ at }) => crew[0].dayOf(at)));

test('five captains ask a newcomer for friendship: one on the first day, then one a week', () => {
  const requests = inPieces((from, to) => friendRequestsTo(crew, { userId, createTime }, from, to), 60);
  expect(requests.map(({ at }) => Math.floor((at - createTime) / (7 * day)))).toEqual([0, 1, 2, 3, 4]);
  expect(requests[0].at - createTime).toBeLessThan(day);
  // Each week draws from captains whose number leaves another remainder by five, so the five are
  // bound to differ.
  expect(uniq(requests.map(({ captain }) => captain)).length).toBe(5);
});

test('one or two captains a day like whoever stands in front, and a guild hears one or two lines', () => {
  const admirers = inPieces((from, to) => admirersOf(crew, userId, from, to), 40);
  const lines = inPieces((from, to) => guildTalk(crew.slice(0, 20), 5, from, to), 40);
  for (const found of [admirers, lines]) {
    // One or two a day with even odds make about 60 in 40 days.
    expect(found.length).toBeGreaterThan(45);
    expect(found.length).toBeLessThan(75);
    // Three are allowed, because a late visit of the day before can add one to a day's two.
    expect(Math.max(...perDay(found))).toBeLessThan(4);
  }
  for (const { captain, at } of [...admirers, ...lines]) expect(captain.isOnline(at)).toBe(true);
});

test('on the server’s channel somebody who is there writes every 5 to 15 minutes, and seldom the same', () => {
  // Steps shorter than the shortest pause leave many pieces empty, and none may make up a line of
  // its own.
  const lines = inPieces((from, to) => serverTalk(crew, from, to), 2, 3 * minute);
  const pauses = lines.slice(1).map(({ at }, index) => (at - lines[index].at) / minute);
  expect([Math.min(...pauses) >= 5, Math.max(...pauses) <= 15]).toEqual([true, true]);
  expect(lines.every(({ captain, at }) => captain.isOnline(at))).toBe(true);
  const repeated = lines.slice(1).filter(({ key }, index) => key === lines[index].key);
  expect([Object.keys(countBy(lines, ({ key }) => key)).length, repeated.length < 3]).toEqual([18, true]);
});

test('whoever was away was attacked by equals, once in eight hours', () => {
  // Within a tenth of 2000 are 1800 to 2200, so the equals are ids whose last three digits are 080
  // to 120.
  const powerOf = (id: number) => 1000 + (id % 1000) * 10;
  const game = {
    briefs: {
      get: (id: number) => ({ userId: id, combat: powerOf(id) }) as Brief,
      has: () => true,
      values: () => [],
    },
    captains: { crewOf: () => crew, find: () => undefined },
  };
  // The eight hours count from the start of each question, so this does not go through `inPieces`:
  // its steps of seven hours would bring no attack.
  const attacks = (hours: number) =>
    attacksOn(game, { userId, gameId: 101, combat: 2000 }, opening, opening + hours * hour);
  expect([7, 8, 25].map((hours) => attacks(hours).length)).toEqual([0, 1, 3]);
  for (const { captain } of attacks(200)) expect(Math.abs(powerOf(captain.userId) - 2000)).toBeLessThanOrEqual(200);
});

test('twelve guilds of twenty grow to where each of them stops, and sixty captains stay free', () => {
  const levels = (days: number) => guildsOf(crew, opening + days * day).map(({ level }) => level);
  expect([uniq(levels(0)), uniq(levels(9))]).toEqual([[2], [5]]);
  // By then experience no longer matters: the four kinds take turns among twelve guilds, so three
  // stop at each top level.
  expect(countBy(levels(1000), String)).toEqual({ 6: 3, 9: 3, 12: 3, 16: 3 });
  const guilds = guildsOf(crew, opening);
  // Leaving out every fifth number closes the gaps: captain 6 gets place 6 - 1 = 5. The places run
  // on without a break and fill the guilds evenly.
  expect(guilds.map(({ members }) => members.length)).toEqual(Array(12).fill(20));
  const names = guilds.map(({ name }) => name);
  expect(uniq(names)).toHaveLength(12);
  expect(names.filter((name) => name.length < 4 || name.length > 14 || wordFilter.containsBadWords(name))).toEqual([]);
  const lines = guilds.map(({ recruitNotice }) => recruitNotice);
  expect([uniq(lines).length, lines.filter(wordFilter.containsBadWords.bind(wordFilter))]).toEqual([12, []]);
  const isChinese = (words: string) => /\p{Script=Han}/u.test(words);
  expect(lines.map(isChinese)).toEqual(names.map(isChinese));
});

test('a guild that a player founds has three members within the hour, then four a day to half its seats', () => {
  const free = new Set(crew.filter(({ number }) => number % 5 === 0).map((captain) => captain.userId));
  // A captain's number serves as the level, so a limit of 100 must leave numbers from 100 on.
  const levels = new Map(crew.map(({ userId, number }) => [userId, number]));
  const briefOf = (id: number) => ({ guildId: free.has(id) ? 0 : 9, level: levels.get(id) }) as Brief;
  const game = {
    briefs: { get: briefOf, has: () => true, values: () => [] },
    captains: { crewOf: () => crew, find: () => undefined },
  };
  const guild = { guildId: 3, gameId: 101, foundedAt: opening, seats: 24 };
  const joined = (hours: number, limitLevel = 1) =>
    recruitsFor(game, { ...guild, limitLevel }, opening, opening + hours * hour);
  // Three come after 15, 30 and 45 minutes, then one every six hours: the seventh at 24 hours, the
  // eleventh at 48. Half of 24 seats ends it at 12.
  expect([1, 25, 49, 500].map((hours) => joined(hours).length)).toEqual([3, 7, 11, 12]);
  expect(uniq(joined(500).map(({ captain }) => captain)).every((captain) => free.has(captain.userId))).toBe(true);
  expect(joined(500, 100).every(({ captain }) => captain.number >= 100)).toBe(true);
  expect(perDay(inPieces((from, to) => heartGifts(crew.slice(0, 20), 3, from, to), 28)).length).toBeGreaterThan(10);
});

test('a friend’s gift comes each day by eight in the evening', () => {
  for (const captain of crew.filter(({ number }) => number % 10 === 0)) {
    const at = giftTime(captain, opening + 5 * day);
    // A gift at 20:00 sharp is still in time, hence the millisecond less. Game days begin at 5:00.
    expect([captain.dayOf(at), new Date(at - 1).getUTCHours() < 20 && new Date(at).getUTCHours() >= 5]).toEqual([
      5,
      true,
    ]);
  }
});

test('who is online answers a message to the point within a minute and a half, five times a day', async () => {
  // All calls share this object, so the replies already given that day are still known at the
  // sixth message.
  const kept = {};
  const write = (text: string, at: number) =>
    reply({ now: at, shared: { open: async () => kept } } as unknown as Hand, crew[280], userId, text);
  const messages = ['Hello there', '竞技场见', 'Cảm ơn bạn!', 'our guild?', 'bananas', 'one more'];
  const replies = [];
  for (const text of messages) replies.push(await write(text, opening));
  expect(replies.map((said) => said?.key.split('_')[1])).toEqual([
    'hello',
    'arena',
    'thanks',
    'aboutGuild',
    'other',
    undefined,
  ]);
  for (const { at } of replies.slice(0, 5) as Happening[]) {
    expect([at - opening >= 20_000, at - opening <= 90_000]).toEqual([true, true]);
  }
  expect(await write('hi', crew[280].nextVisit(opening + day).start)).toMatchObject({ captain: crew[280] });
  // Looks through a whole day in quarters of an hour. At most one reply has been given on that new
  // day, so silence here comes from being away, not from the limit of five.
  const asleep = range(0, 95)
    .map((quarter) => opening + day + quarter * 15 * minute)
    .find((at) => !crew[280].isOnline(at))!;
  expect(await write('hi', asleep)).toBeUndefined();
});

test('captains write nothing that the filter would take from a player', () => {
  expect(
    Object.values(texts)
      .flat()
      .filter((text) => text.length > 80 || wordFilter.containsBadWords(text)),
  ).toEqual([]);
});
