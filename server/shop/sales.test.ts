/*
 * Checks what is for sale against the content tables: limits, deals, cards, top-up rewards and
 * offers. The server is started by hand on a temporary folder, so that a test can close it and
 * start another on the same data. Each test logs in under its own name, while the clock `now` runs
 * on from test to test. What was kept is read from the data that the server sends at login.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { diamondPacks, packs } from '../../content/gifts';
import { DIAMOND } from '../../content/itemIds';
import * as sold from '../../content/tables/recharge';
import { hour } from '../../src/foundation/tools/Calendar';
import type { UserInfo } from '../../src/net/protocol';
import { Code } from '../codes';
import { type RunningServer, startServer } from '../start';
import { TestPlayer } from '../TestPlayer';

let now = Date.parse('2025-03-12T10:00:00Z');
let folder: string;
let server: RunningServer;

/**
 * Called again for a restart: the folder stays the same, so the new server finds what the old one
 * has saved.
 */
const start = () => {
  const pageFolder = join(folder, 'page');
  return startServer({ dataFolder: folder, pageFolder, clock: () => now, utcOffset: 0, developer: true });
};

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'hangar-'));
  server = await start();
});
afterAll(async () => {
  // Closed first, so that no server still uses the folder while it is removed.
  await server.close();
  await rm(folder, { recursive: true });
});

const login = async (uid: string) => {
  const player = await TestPlayer.login(server.port, uid);
  // `user` is what the server sent at this login, so a new login shows what has been kept.
  return { player, user: player.pushes('on_login_data')[0].userData as UserInfo };
};
const pay = async (player: TestPlayer, payId: number) => (await player.request('game.payHandler.pay', { payId })).code;

test('every pack is sold as often as it says, with ten orders in flight, and all of it is found again', async () => {
  const { player } = await login('buyer');
  await player.request('game.testHandler.setPlayer', { level: 60 });
  const { rechargeDaily, rechargeWeekly, rechargeMonthly, rechargeOpen, rechargeShop } = sold;
  for (const { pay: payId, limit_buy } of [...rechargeDaily, ...rechargeWeekly, ...rechargeMonthly, ...rechargeOpen]) {
    // Ten at once for each pack. Exactly `limit_buy` may succeed, so the count fails both when a
    // limit leaks and when it is too strict.
    const codes = await Promise.all(Array.from({ length: 10 }, () => pay(player, payId)));
    expect(
      codes.filter((code) => code === 200),
      `pack ${payId}`,
    ).toHaveLength(limit_buy);
  }
  const [free, steel, alloy, both] = sold.dailyDeal.map((deal) => deal.pay);
  expect(await pay(player, free), 'the day’s free crate is claimed, not bought').toBe(Code.notActive);
  // The order matters: once steel is bought, the deal for both is closed, while alloy can still be
  // had alone.
  expect([await pay(player, steel), await pay(player, both), await pay(player, alloy)]).toEqual([
    200,
    Code.soldOut,
    200,
  ]);
  for (const { pay: payId } of rechargeShop) expect(await pay(player, payId)).toBe(200);
  player.cut();
  now += 24 * hour;
  // A new login after the connection was cut and a day has passed. The day's amount is back at 0,
  // while the total and the opening packs have stayed.
  const { user } = await login('buyer');
  expect(Object.keys(user.createRoleGiftData!.rewardMap!)).toHaveLength(rechargeOpen.length);
  expect(user.payEveryDayAmount).toBe(0);
  expect(user.payTotalAmount).toBeGreaterThan(100_000);
});

test('what was paid is given once and told again, though the server falls before the player hears of it', async () => {
  const { player } = await login('unlucky');
  const before = player.countOf(DIAMOND);
  // Sent without waiting for the reply, which this client is not going to hear.
  player.ask('game.payHandler.pay', { payId: 1103 });
  // The order has reached the server.
  await (await login('witness')).player.request('game.currencyHandler.heartbeat', {});
  player.cut();
  await server.close();
  server = await start();
  const back = await login('unlucky');
  // Whether the order was kept decides what is expected: with none there are no diamonds and no
  // notice, with one there are 300 diamonds and a notice. Payment and goods must never come apart.
  const orders = back.user.payData?.['102-0']?.exchangeArr ?? [];
  expect(back.player.countOf(DIAMOND) - before).toBe(300 * orders.length);
  if (orders.length) expect(await back.player.push('on_recharge')).toMatchObject({ payId: 1103 });
  back.player.cut();
  // Being told of the order again must not give its diamonds again.
  expect((await login('unlucky')).player.countOf(DIAMOND) - before).toBe(300 * orders.length);
});

test('a card pays on each of its days and on no other, renewed or not', async () => {
  const { player } = await login('regular');
  // The game day begins a minute later.
  now = Date.parse('2025-05-01T04:59:00Z');
  const claim = async () => (await player.request('game.currencyHandler.receiveCardReward', { cardId: 1 })).code;
  await pay(player, 2001);
  let paid = 0;
  for (let day = 0; day < 62; day++) {
    // Renewed on the last of the first card's 30 days, before that day's claim. The new days have
    // to follow the old ones: 0 to 29, then 30 to 59.
    if (day === 29) await pay(player, 2001);
    if ((await claim()) === 200) paid++;
    // The second claim of a day is refused, and so is every claim once the card has ended.
    expect(await claim()).not.toBe(200);
    now += 24 * hour;
  }
  // Two cards of 30 days; the loop runs two days longer to see that days 60 and 61 pay nothing.
  expect(paid).toBe(60);
});

test('the hangar grows with the VIP level, and a privilege that runs is not sold again', async () => {
  const { player } = await login('spender');
  const room = player.pushes('on_login_other_data')[0].bagData!.heroBagNum!;
  await player.request('game.testHandler.setPlayer', { vip: 3 });
  expect(player.pushes('on_bag_change').at(-1)?.heroBagNum).toBe(room + 30);
  expect([await pay(player, 2011), await pay(player, 2011)]).toEqual([200, Code.alreadyTaken]);
});

test('the first top-ups bring a unit at once, letters on three days, and a second tier day by day', async () => {
  const { player } = await login('patron');
  // Gives the ids of the rewards, or the code of the refusal, so that one comparison covers both
  // outcomes.
  const claim = async (id: number) => {
    const { code, result } = await player.request('game.userHandler.receiveFirstRecharge', { id });
    return code === 200 ? result!.rewards.map((reward) => reward.id) : code;
  };
  expect([await claim(1), await claim(2)]).toEqual([Code.notActive, Code.notActive]);
  await pay(player, 1005);
  const [first, second] = sold.fristRecharge;
  // The first entry comes at once, and a second claim on the same day finds nothing new.
  expect([await claim(1), await claim(1)]).toEqual([[first.drop[0].id], Code.notActive]);
  expect([await claim(2), await claim(2)]).toEqual([[second.drop[0].id], Code.notActive]);
  await player.request('game.testHandler.passTime', { hours: 24 * 4 });
  // Days without a claim aren't lost: after four days the rest of the tier comes in one go.
  expect(await claim(2)).toEqual(second.drop.slice(1).map(({ id }) => id));
  expect(await claim(2)).toBe(Code.notActive);
  const { result } = await player.request('game.mailHandler.getMail', { type: 0 });
  // The letters are told from other mail by the amount of their first reward; there has to be one
  // for each day of the tier.
  expect(result!.list.filter(({ reward }) => reward[0]?.num === first.maildrop[0].num)).toHaveLength(first.day);
});

test('the day’s top-up is thanked for once, and again tomorrow', async () => {
  const { player } = await login('daily');
  const claim = async () => (await player.request('game.userHandler.receiveDailyRecharge', { id: 1 })).code;
  // This order alone is too small for the day's reward; together with the next one it is enough.
  await pay(player, 1102);
  expect(await claim()).toBe(Code.notActive);
  await pay(player, 1103);
  expect(await Promise.all([claim(), claim()])).toEqual([200, Code.alreadyTaken]);
  await player.request('game.testHandler.passTime', { hours: 24 });
  // Yesterday's payments don't count today, so the claim is refused until something is paid again.
  expect(await claim()).toBe(Code.notActive);
});

test('offers are sold while they last, and only on the day of the server on which they count', async () => {
  const { player } = await login('newcomer');
  await player.request('game.testHandler.setPlayer', { threadId: 10_004 });
  const payOf = (event: number) => sold.giftpush.find((row) => row.event === event)!.payid;
  // The server is an old one.
  expect(await pay(player, payOf(1))).toBe(Code.notActive);
  expect(await pay(player, payOf(2))).toBe(Code.notActive);
  // The third offer doesn't depend on the age of the server and can be bought once.
  expect([await pay(player, payOf(3)), await pay(player, payOf(3))]).toEqual([200, Code.soldOut]);
});

test('no pack brings fewer diamonds than the same money buys by the jar', () => {
  // The best rate of any jar, with its extra diamonds counted in, is the mark for all packs.
  const best = Math.max(...diamondPacks.map(({ price, diamonds, extra }) => (diamonds + extra) / price));
  // A pack without diamonds counts as 0 and so is poor: each pack with a price has to contain
  // some. Free packs are left out, which also avoids a division by 0.
  const poor = packs.filter(({ price, contents }) => {
    const diamonds = contents.find(({ id }) => id === DIAMOND)?.num ?? 0;
    return price > 0 && diamonds / price < best;
  });
  expect(poor).toEqual([]);
  expect(sold.giftpush.filter(({ titletext }) => titletext < 100)).toEqual([]);
});
