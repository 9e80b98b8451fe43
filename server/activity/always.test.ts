/*
 * Tests the offers that don't hang on the events' calendar: the month's sign-in card, the supply
 * card, the savings jar, the weekly card, the level fund and the gifts of the first eight days.
 * All run against one server whose time is the variable `now`, put back before each new account
 * logs in. The pattern is mostly the same: claim, claim again, move the clock, and look at what is
 * due or has come by mail. Letters are read from the pushes the player's connection received.
 */
import { isDeepStrictEqual } from 'node:util';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { BUILD_TICKET, DIAMOND } from '../../content/itemIds';
import { activityEveryday, openWeekGift } from '../../content/tables/events';
import { day } from '../../src/foundation/tools/Calendar';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const pays = { pack: 1102, supply: 2031, fund: 2041, weeklyCard: 2171 };

let server: RunningServer;
let player: TestPlayer;
const start = Date.parse('2025-02-24T06:00:00Z');
let now = start;
let accounts = 0;

beforeAll(async () => {
  server = await startTestServer({ clock: () => now });
});
afterAll(() => server.close());
beforeEach(async () => {
  now = start;
  player = await TestPlayer.login(server.port, `player ${++accounts}`);
});

const pay = async (payId: number) => (await player.request('game.payHandler.pay', { payId })).code;
const letters = () => player.pushes('on_mail').flatMap(({ list }) => list);

test('a day is signed once, and the month’s card begins anew at midnight, its day at the refresh hour', async () => {
  const sign = () => player.request('game.userHandler.sign', {});
  const card = async () => (await player.request('game.userHandler.getSignData', {})).result!.signData;
  const [first, again] = await Promise.all([sign(), sign()]);
  expect([first.code, again.code]).toEqual([200, Code.alreadyTaken]);
  // 28 February at four, an hour before the refresh, so the second signature belongs to the game
  // day of the 27th.
  now = Date.parse('2025-03-01T04:00:00Z') - day;
  expect((await sign()).result?.signCount).toBe(2);
  // Now it is 1 March at four: the game day is still that of 28 February, yet the card of the new
  // month is already empty.
  now += day;
  expect(await card()).toMatchObject({ signCount: 0, status: 0 });
  now += 40 * day;
  await sign();
  // Back on the first day after signing in April: a later signature must not open the earlier day
  // again.
  now = Date.parse('2025-02-24T07:00:00Z');
  expect((await sign()).code, 'after a clock that was ahead').toBe(Code.alreadyTaken);
});

test('what the month’s days had earned and nobody claimed comes by mail, once', async () => {
  now = Date.parse('2025-03-01T06:00:00Z');
  // Twelve days are signed, from 1 to 12 March, and just one of the rewards they earn is claimed,
  // so that something is left over.
  for (let signed = 0; signed < 12; signed++, now += day) await player.request('game.userHandler.sign', {});
  expect((await player.request('game.userHandler.signCumulative', { id: 11 })).code).toBe(200);
  // Two visits in April, on the 2nd and the 3rd: the second shows that the letter isn't written
  // again.
  for (now = Date.parse('2025-04-02T06:00:00Z'); now < Date.parse('2025-04-04T06:00:00Z'); now += day) {
    await player.request('game.userHandler.getSignData', {});
  }
  const fromTheCard = letters().filter(({ reward }) => isDeepStrictEqual(reward, [{ id: BUILD_TICKET, num: 2 }]));
  expect(fromTheCard).toHaveLength(1);
});

test('a supply card pays everything that is due, and ends with its thirtieth day', async () => {
  const receive = () => player.request('game.userHandler.receiveRoyalSupply', {});
  expect((await receive()).code).toBe(Code.notActive);
  expect([await pay(pays.supply), await pay(pays.supply)]).toEqual([200, Code.alreadyTaken]);
  expect((await receive()).result?.rewards).toEqual([{ id: DIAMOND, num: 100 }]);
  expect((await receive()).code).toBe(Code.alreadyTaken);
  // Four more days have begun since the first payment, so 4 × 100 diamonds are due at once.
  now += 4 * day + 1;
  expect((await receive()).result?.rewards).toEqual([
    { id: DIAMOND, num: 400 },
    { id: BUILD_TICKET, num: 1 },
  ]);
  // Past the thirtieth day, the first request still collects what was left. Only then is the card
  // over, and it can be bought again.
  now += 30 * day;
  await receive();
  expect((await receive()).code).toBe(Code.notActive);
  expect(await pay(pays.supply)).toBe(200);
});

test('each day with a top-up saves once; what was left in the jar comes by mail', async () => {
  const receive = (number: number) => player.request('game.activityHandler.receiveDailySavings', { day: number });
  expect((await receive(1)).code).toBe(Code.notActive);
  // Two payments on one day fill one day of the jar, so the second stays closed.
  await pay(pays.pack);
  await pay(pays.weeklyCard);
  expect([(await receive(1)).code, (await receive(1)).code, (await receive(2)).code]).toEqual([
    200,
    Code.alreadyTaken,
    Code.notActive,
  ]);
  now += day;
  await pay(pays.pack);
  // The second day was saved but never claimed; its content is what the letter must bring.
  now += 7 * day;
  // Letters came before, from the weekly card too, so only those after this point are looked at.
  const before = letters().length;
  await player.request('game.taskHandler.getList', {});
  expect(letters().slice(before)).toContainEqual(expect.objectContaining({ reward: activityEveryday[1].drop }));
});

test('the weekly card is sold once and writes seven letters, also to who is away', async () => {
  expect([await pay(pays.weeklyCard), await pay(pays.weeklyCard)]).toEqual([200, Code.alreadyTaken]);
  expect(letters()).toHaveLength(1);
  now += 10 * day;
  // The same account logs in again after ten days away. Its letters are counted in the mailbox,
  // since the new connection didn't get the earlier pushes.
  const back = await TestPlayer.login(server.port, `player ${accounts}`);
  const { result } = await back.request('game.mailHandler.getMail', { type: 0 });
  const { reward, days } = openWeekGift[0];
  expect(result!.list.filter((letter) => isDeepStrictEqual(letter.reward, reward))).toHaveLength(days);
});

test('the level fund pays by level, and who buys it late finds the extra rewards of all levels reached', async () => {
  const receive = (id: number, mode: number) => player.request('game.userHandler.levelReceive', { id, mode });
  expect((await receive(11, 1)).code).toBe(Code.levelTooLow);
  expect((await receive(11, 2)).code).toBe(Code.levelTooLow);
  await player.request('game.testHandler.setPlayer', { level: 20 });
  // The level is enough for both modes, but the second needs the fund, which isn't bought yet.
  expect([(await receive(11, 1)).code, (await receive(11, 2)).code]).toEqual([200, Code.notActive]);
  expect(await pay(pays.fund)).toBe(200);
  // Rewards of levels reached before the purchase are paid, and 12 needs no earlier claim in the
  // first mode.
  expect([(await receive(11, 2)).code, (await receive(12, 2)).code, (await receive(11, 2)).code]).toEqual([
    200,
    200,
    Code.alreadyTaken,
  ]);
});

test('of the first eight days each brings its gift once', async () => {
  const receive = (number: number) => player.request('game.activityHandler.getServerSignReward', { day: number });
  expect([(await receive(1)).code, (await receive(1)).code, (await receive(2)).code]).toEqual([
    200,
    Code.alreadyTaken,
    Code.notActive,
  ]);
  now += 10 * day;
  // Opened days don't run out: the second and the eighth can be had on the eleventh day. A ninth
  // doesn't exist.
  expect([(await receive(2)).code, (await receive(8)).code, (await receive(9)).code]).toEqual([200, 200, 616]);
});
