/*
 * Tests what members do for each other: donating, opening boxes, sending units on errands and
 * handing out gifts. Ann and Ben share one guild and one clock through most tests, so activity and
 * dates carry over from test to test. Tests that need a clean count of members or a certain time
 * of day set up a guild or a server of their own. Several send requests at the same moment to show
 * that limits hold then, too.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DIAMOND, GOLD, GUILD_MERIT } from '../../content/itemIds';
import { range } from '../../content/rows';
import { guildActiveBox } from '../../content/tables/guild';
import type { GuildWork } from '../../src/guild/GuildWork';
import { Code } from '../codes';
import { type GuildPlayer, startGuildTest } from './startGuildTest';

let game: Awaited<ReturnType<typeof startGuildTest>>;
let [ann, ben]: GuildPlayer[] = [];
beforeAll(async () => {
  game = await startGuildTest();
  [ann, ben] = [await game.player('Ann'), await game.player('Ben')];
  // A million of each, so that no cost gets in the way of what is tested.
  const give = (player: GuildPlayer) =>
    player.request('game.testHandler.giveItems', { items: [GOLD, DIAMOND].map((id) => ({ id, num: 1_000_000 })) });
  await Promise.all([give(ann), give(ben)]);
  const message = { name: 'TeaBreak', flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 } as const;
  await ann.request('game.guildHandler.create', message);
  await ben.request('game.guildHandler.apply', { guildId: ann.guild().guildId });
});
afterAll(() => game.server.close());

const workOf = (player: GuildPlayer) => player.user['guildWork'] as GuildWork;
const hears = (player: GuildPlayer) => player.request('game.guildHandler.getMyGuild', {});

test('donations count three times a day, finish a task by themselves, and everybody sees the guild grow', async () => {
  await hears(ben);
  const before = ben.guild().exp;
  const donate = () => ann.request('game.guildBuildHandler.donate', {});
  // All four are sent before any answer is awaited; the day's count must still let exactly three
  // through.
  const codes = await Promise.all([donate(), donate(), donate(), donate()]);
  expect(codes.map(({ code }) => code)).toEqual([200, 200, 200, Code.atItsLimit]);
  await hears(ann);
  await hears(ben);
  // Three donations and the task of the first one.
  expect(ben.guild().exp - before).toBe(3 * 60 + 40);
  // 20 for having come today, 30 for three donations and 20 for the task make 70.
  expect(ben.guild().userMap[ann.id].todayActive).toBe(20 + 3 * 10 + 20);
  expect(workOf(ann).taskMap).toEqual({ 1: 1, 3: 1 });
  await game.pass(ann, 24);
  await hears(ann);
  expect(workOf(ann)).toMatchObject({ today: {}, taskMap: { 1: 1 } });
  // The count of donations starts again with the new day.
  expect((await donate()).code).toBe(200);
});

test('a box opens by everybody’s work, once for each member', async () => {
  const open = (id: number) => ben.request('game.guildBuildHandler.receiveBox', { id }).then(({ code }) => code);
  await hears(ben);
  const { todayActive, morningMembers } = ben.guild();
  // Captains who come during the day don't move the goal.
  const reached = guildActiveBox.filter(({ active }) => todayActive >= active * morningMembers).length;
  expect([morningMembers, reached]).toEqual([2, 2]);
  expect([await open(1), await open(1), await open(3)]).toEqual([200, Code.alreadyTaken, Code.notActive]);
  // Adds 10 for the donation and 20 for its task, which is enough for the third box.
  await ben.request('game.guildBuildHandler.donate', {});
  await hears(ben);
  expect(await open(3)).toBe(200);
});

test('what the day’s boxes ask for is settled in the morning, and what somebody has done stays when they leave', async () => {
  const [cat, dan] = [await game.player('Cat'), await game.player('Dan')];
  for (const player of [cat, dan]) {
    const items = [GOLD, DIAMOND].map((id) => ({ id, num: 1_000_000 }));
    await player.request('game.testHandler.giveItems', { items });
  }
  const message = { name: 'EarlyBirds', flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 } as const;
  await cat.request('game.guildHandler.create', message);
  const told = async () => {
    await hears(cat);
    return [cat.guild().todayActive, cat.guild().morningMembers];
  };
  const [begun] = await told();
  // Lets a moment pass so that Dan doesn't join at the very instant the guild was founded.
  game.wait(0.001);
  await dan.request('game.guildHandler.apply', { guildId: cat.guild().guildId });
  await dan.request('game.guildBuildHandler.donate', {});
  const [active, members] = await told();
  // Dan's work counts for the guild at once, but he doesn't raise the goal on the day he joins.
  expect([active > begun, members]).toEqual([true, 1]);
  // It also stays for whoever is put out, and taken back.
  const kick = () => cat.request('game.guildHandler.kick', { userId: dan.id });
  await kick();
  expect(await told()).toEqual([active, 1]);
  await dan.request('game.guildHandler.apply', { guildId: cat.guild().guildId });
  // Coming back neither loses his work nor adds it a second time.
  expect(await told()).toEqual([active, 1]);
  await game.pass(cat, 24);
  // Both have come on that day.
  await expect.poll(told).toEqual([2 * 20, 2]);
  // Whoever comes back is new, and moves no goal either.
  await kick();
  await game.pass(cat, 24);
  const [, goal] = await told();
  await dan.request('game.guildHandler.apply', { guildId: cat.guild().guildId });
  // The goal was settled while Dan was out, so his return leaves it alone.
  expect((await told())[1]).toBe(goal);
});

test('an errand takes units that nobody else has sent, pays once they are back, and better at a higher level', async () => {
  await ann.request('game.guildInteriorHandler.enter', {});
  const { errands, level } = workOf(ann).interior!;
  expect([level, errands.length]).toEqual([1, 3]);
  const units = Object.keys(ann.pushes('on_login_other_data')[0].bagData!.heroList ?? {}).length;
  expect(units).toBeGreaterThan(0);
  const [{ idAlias }] = ann.pushes('on_login_other_data')[0].bagData!.heroList as { idAlias: string }[];
  // The offers vary, so an errand for a single unit may be missing. Any other one then takes its
  // place, and the checks below expect a refusal for sending too few.
  const single = errands.find(({ id }) => id % 3 === 1) ?? errands[0];
  const send = (key: number, ...heroIds: string[]) =>
    ann.request('game.guildInteriorHandler.dispatch', { key, heroIds });
  // A name that every object inherits is not a unit the player owns.
  expect((await send(single.key, '__proto__')).code).toBe(Code.notUsable);
  expect((await send(single.key, idAlias)).code).toBe(single.id % 3 === 1 ? 200 : Code.notUsable);
  expect((await ann.request('game.guildInteriorHandler.receive', {})).code).toBe(Code.notActive);
  await game.pass(ann, 3);
  const { result } = await ann.request('game.guildInteriorHandler.receive', {});
  // An errand worth 20 pays a tenth more at level 1, which makes 22.
  if (single.id % 3 === 1) expect(result!.rewards).toEqual([{ id: GUILD_MERIT, num: 22 }]);
});

test('a gift that was paid for pays its buyer; its parts go to whoever comes first, one each', async () => {
  await ann.request('game.payHandler.pay', { payId: 2081 });
  expect(workOf(ann).packs).toEqual([1]);
  const hand = () => ann.request('game.guildGiftHandler.handOut', { id: 1, words: 'Cheers' });
  // One purchase is one pack, so handing it out a second time finds nothing.
  expect([(await hand()).code, (await hand()).code]).toEqual([200, Code.notOwned]);
  await hears(ben);
  // The gift's number isn't part of the answer, so it is looked up by its giver.
  const [number, gift] = Object.entries(ben.guild().giftMap).find(([, { userId }]) => userId === ann.id)!;
  expect(gift).toMatchObject({ nickname: 'Ann', words: 'Cheers', parts: Array(10).fill(10) });
  const take = () => ben.request('game.guildGiftHandler.receive', { number: Number(number) });
  // The same member reaches out twice at once and may get one part only.
  const taken = await Promise.all([take(), take()]);
  expect(taken.map(({ code }) => code)).toEqual([200, Code.alreadyTaken]);
  await hears(ann);
  expect(ann.guild().giftMap[number].taken).toEqual([{ userId: ben.id, nickname: 'Ben' }]);
  await game.pass(ann, 25);
  expect(Object.keys(ann.guild().giftMap)).not.toContain(number);
});

test('a guild holds 50 gifts: whoever has one more keeps it until others have lapsed', async () => {
  const buy = (player: GuildPlayer) => player.request('game.payHandler.pay', { payId: 2081 });
  const hand = async (player: GuildPlayer) =>
    (await player.request('game.guildGiftHandler.handOut', { id: 1, words: '' })).code;
  // 26 rounds of two givers make 52 packs, two more than a guild holds. They take turns, so at the
  // end each of them is left with one.
  const givers = range(1, 26).flatMap(() => [ann, ben]);
  await Promise.all(givers.map(buy));
  const codes: number[] = [];
  for (const giver of givers) codes.push(await hand(giver));
  expect(new Set(codes)).toEqual(new Set([200, Code.giftsLieHere]));
  await Promise.all([ann, ben].map(hears));
  expect(Object.keys(ben.guild().giftMap)).toHaveLength(50);
  const kept = [ann, ben].flatMap((player) => workOf(player).packs ?? []);
  // The pack is taken from its owner before the guild refuses the gift, so this shows that a
  // refused request leaves the pack where it was.
  expect(kept).toHaveLength(codes.filter((code) => code !== 200).length);
  await game.pass(ann, 25);
  expect(await hand(ben)).toBe(200);
});

test('among captains, too, the last box opens in the evening', async () => {
  // A server of its own, because the result depends on the hour of the day.
  const evening = await startGuildTest('2026-03-04T06:00:00Z');
  const cat = await evening.player('Cat');
  await cat.request('game.guildHandler.quickJoin', {});
  const open = () => cat.request('game.guildBuildHandler.receiveBox', { id: 3 }).then(({ code }) => code);
  // 30 hours after six in the morning is noon of the next day (UTC); nine more lead to nine in the
  // evening.
  await evening.pass(cat, 30);
  expect(await open()).toBe(Code.notActive);
  await evening.pass(cat, 9);
  expect(await open()).toBe(200);
  await evening.server.close();
});
