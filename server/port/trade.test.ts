/*
 * Plays the trade routes through a test server whose clock is `now` and whose random source has a
 * fixed seed. `now`, `server`, `player` and `uid` are shared by the helpers and set afresh before
 * each test. Time passes by raising `now`, and the effect shows at the next login. `state` logs in
 * under the current `uid` and replaces `player`, so a test that changes `uid` must call `state` or
 * `tradeFor` before it sends requests as the other merchant.
 */
import { isEqual } from 'es-toolkit';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { TRADE_NOTE } from '../../content/itemIds';
import { trade_rank_reward } from '../../content/tables/arena';
import { tradeCity } from '../../content/tables/trade';
import type { Message, RouteName } from '../../src/net/protocol';
import type { TradeData } from '../../src/port/trade/TradeRules';
import { Random } from '../battle/Random';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { tradeRules } from './tradeRecord';

const day = 24 * 60 * 60_000;
let now: number;
let server: RunningServer;
let player: TestPlayer;
let uid: string;

beforeEach(async () => {
  now = Date.parse('2025-03-10T10:00:00Z'); // a Monday
  server = await startTestServer({ clock: () => now, random: new Random(5) });
  uid = 'merchant';
  player = await TestPlayer.login(server.port, uid);
});
afterEach(async () => {
  player.cut();
  await server.close();
});

type TradeRoute = Extract<RouteName, `game.tradeHandler.${string}`>;
const ask = async <R extends TradeRoute>(route: R, message: Message<R>) => (await player.request(route, message)).code;
const roll = () => ask('game.tradeHandler.roll', {});
const sailTo = (city: string) => ask('game.tradeHandler.travel', { city });
const buy = (good: number, num: number) => ask('game.tradeHandler.buy', { good, num });
const sell = (good: number, num: number) => player.request('game.tradeHandler.sell', { good, num });

/**
 * The trade data is read from the login push, so each look at it is a fresh login. Later requests
 * go through the new connection. The cast hides that `tradeData` is undefined before the start.
 */
async function state(): Promise<TradeData> {
  player = await TestPlayer.login(server.port, uid);
  return player.pushes('on_login_data')[0].userData!.tradeData as TradeData;
}
const makes = (city: string) => tradeCity.find(({ id }) => id === city)!.makes;

test('the server’s prices count, the warehouse and the purse have an end, and nothing is sold twice', async () => {
  expect(await roll(), 'before the start').toBe(Code.notActive);
  await ask('game.tradeHandler.start', {});
  const { city, market, money } = await state();
  const [good] = makes(city);
  const price = market[city][good];
  expect(await buy(1, 1), 'made elsewhere').toBe(Code.noSuchThing);
  // Capacity is checked before the purse, so 31 units are refused as too many whatever they cost.
  // The 30 of the next line fit, and so reach the check of the money.
  expect(await buy(good, 31)).toBe(Code.atItsLimit);
  expect(await buy(makes(city)[2], 30), 'too dear').toBe(Code.notEnough);
  expect(await buy(good, 10)).toBe(200);
  expect(await state()).toMatchObject({ money: money - 10 * price, hold: { [good]: { num: 10, cost: 10 * price } } });
  expect((await sell(good, 11)).code).toBe(Code.notEnough);
  expect((await sell(good, 4)).code).toBe(200);
  // The cost shrinks with the number: ten units for 10 × price leave six that cost 6 × price.
  expect((await state()).hold).toEqual({ [good]: { num: 6, cost: 6 * price } });
  expect((await sell(good, 6)).code).toBe(200);
  expect((await sell(good, 1)).code).toBe(Code.notEnough);
  // Prices stay the same within a trade day, so selling in the same city restores the starting
  // money. The fortune is then 0, which does not exceed the old score of 0.
  expect(await state(), 'where it was bought it brings nothing').toMatchObject({ money, hold: {}, integral: 0 });
});

test('the dice limit the way; eight actions make a day with other news, and a real day has its number of them', async () => {
  await ask('game.tradeHandler.start', {});
  const first = await state();
  expect(await sailTo('3'), 'not rolled').toBe(Code.notActive);
  // 24 actions use up the dice of one real day and make three trade days of eight actions each.
  for (let action = 0; action < 24; action++) {
    expect(await roll()).toBe(200);
    expect(await roll(), 'once is enough').toBe(Code.alreadyTaken);
    const here = await state();
    const [near] = tradeCity.find(({ id }) => id === here.city)!.ways;
    // A throw may reach the whole map, in which case no city is too far and the refusal can't be
    // tried.
    const far = tradeCity.find(({ id }) => tradeRules.way(here.city, id).length > here.roll);
    if (far) expect(await sailTo(far.id)).toBe(Code.notActive);
    expect(await sailTo(here.city), 'it lies there already').toBe(Code.notActive);
    expect(await sailTo(near)).toBe(200);
    // Actions count from 0, so the trip of action 7 is the eighth, and its arrival brings the news
    // of day 2.
    if (action === 7) expect((await state()).eventMap).not.toEqual(first.eventMap);
  }
  expect(await state()).toMatchObject({ day: 4, action: 0, dice: 0 });
  expect(await roll()).toBe(Code.notActive);
  now += day;
  // The clock refills the dice, but the trade day moves on by travel alone: 1 + 24 / 8 = 4 before
  // and after. It is Tuesday of the same week, so the season goes on.
  expect(await state()).toMatchObject({ day: 4, dice: 24 });
});

/** A merchant's first week; answers the notes that it paid. */
async function tradeFor(actions: number): Promise<number> {
  // Logs in as the current `uid`, which the caller sets beforehand. Where a season is already
  // running, the start request below changes nothing.
  player = await TestPlayer.login(server.port, uid);
  await player.request('game.userHandler.modifyUserData', { nickname: uid });
  await ask('game.tradeHandler.start', {});
  let paid = 0;
  for (let action = 0; action < actions; action++) {
    const { city, market, money, hold } = await state();
    // Everything bought at the last stop is sold here before anything new is bought, so the
    // warehouse is empty again and has room for all 30 units.
    for (const good in hold) {
      const { result } = await sell(Number(good), hold[good].num);
      // An answer without notes counts as 0. Notes from a gift city come with the answer to the
      // trip, which `sailTo` reduces to its code, so they stay out of this sum.
      paid += result?.rewards.find(({ id }) => id === TRADE_NOTE)?.num ?? 0;
    }
    const [good] = makes(city);
    // The sales have changed the purse, so it is read again. The `market` from above still holds,
    // because prices change with the trade day.
    const rich = (await state()).money;
    await buy(good, Math.min(30, Math.floor(rich / market[city][good])));
    expect(money).toBeGreaterThanOrEqual(0);
    await roll();
    await sailTo(tradeCity.find(({ id }) => id === city)!.ways[0]);
  }
  return paid;
}

test('a growing fortune is the score and pays notes once; a new week begins anew and remembers it', async () => {
  const paid = await tradeFor(12);
  const { integral } = await state();
  expect(integral).toBeGreaterThan(500);
  // Each sale pays the difference of the rounded-down steps, so the payments add up to the steps
  // of the final score. With a step of 100, a score going from 0 to 250 and then to 320 pays 2 + 1
  // = 3.
  expect(paid).toBe(Math.floor(integral / tradeRules.setting('note_step')));
  now += 7 * day;
  expect(await state()).toMatchObject({ day: 1, integral: 0, money: 3000, hold: {}, last: { integral } });

  const board = await player.request('game.rankHandler.getRankList', { type: 23 });
  expect(board.result, 'not traded this week').toMatchObject({ integral1: 0 });
  const reward = () => player.request('game.tradeHandler.seasonReward', {});
  const { rank, rewards } = (await reward()).result!;
  const band = trade_rank_reward.find(({ min_rank, max_rank }) => rank >= min_rank && rank <= max_rank);
  // The merchant must not be first, although no other player trades in this test. The prize has to
  // be that of the band whose inclusive limits hold the place.
  expect([rank > 1, rewards]).toEqual([true, band?.local_items]);
  expect((await reward()).code, 'a second time').toBe(Code.notActive);
});

test('a prize that nobody has claimed comes by mail when another one takes its place', async () => {
  // The first week's result becomes `last` when the second season begins. The login below begins
  // the third: the second week takes over `last`, and the unclaimed prize of the first goes out as
  // a letter. That leaves one prize in the mail and an unpaid `last`.
  for (let week = 0; week < 2; week++) {
    await tradeFor(4);
    now += 7 * day;
  }
  const { last } = await state();
  const { list } = (await player.request('game.mailHandler.getMail', { type: 0 })).result!;
  const prizes = list.filter(({ reward }) => trade_rank_reward.some((row) => isEqual(row.local_items, reward)));
  expect([last?.isPaid, prizes.length]).toEqual([false, 1]);
});

test('who comes back weeks later gets the place of that season, even when the others have traded on', async () => {
  await tradeFor(12);
  const { integral: best } = await state();
  uid = 'latecomer';
  await tradeFor(4);
  const { integral } = await state();
  expect(integral).toBeGreaterThan(0);
  expect(integral).toBeLessThan(best);
  // The merchant's logins move its own record into new seasons, while the latecomer's stays in the
  // first week until its login after the loop.
  for (let week = 0; week < 3; week++) {
    now += 7 * day;
    uid = 'merchant';
    await state();
  }
  uid = 'latecomer';
  expect((await state()).last).toMatchObject({ integral, isPaid: false });
  now += 7 * day;
  expect((await state()).last, 'an idle week takes nothing away').toMatchObject({ integral, isPaid: false });
  // Claiming marks the season as paid, so each merchant can ask for its place once. The
  // latecomer's must be taken before `uid` changes.
  const place = async () => (await player.request('game.tradeHandler.seasonReward', {})).result!.rank;
  const last = await place();
  uid = 'merchant';
  await state();
  expect(last).toBe((await place()) + 1);
});
