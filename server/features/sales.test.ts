/*
 * Buys packs, cards and privileges from a running server and checks what is given, how often, and
 * what survives a restart. The tests share one server, one data folder and the clock "now", which
 * the server reads through a callback, so a test moves time by assigning to it. They run in order
 * and leave the clock where they stopped. Each buys under its own name, so their purchases don't
 * mix.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DIAMOND } from '../../content/itemIds';
import * as sold from '../../content/tables/recharge';
import type { UserInfo } from '../../src/net/protocol';
import { Code } from '../codes';
import { type RunningServer, startServer } from '../start';
import { TestPlayer } from '../TestPlayer';

const hour = 3_600_000;
let now = Date.parse('2025-03-12T10:00:00Z');
let folder: string;
let server: RunningServer;

/**
 * Called again after a close, it opens the same folder, which is how a test sees what the last
 * server had saved.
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
  await server.close();
  await rm(folder, { recursive: true });
});

const login = async (uid: string) => {
  const player = await TestPlayer.login(server.port, uid);
  return { player, user: player.pushes('on_login_data')[0].userData as UserInfo };
};
/**
 * Reads the bag as it was pushed at login. A later change doesn't show here; it takes a new login
 * to see it.
 */
const diamondsOf = (player: TestPlayer) =>
  player.pushes('on_login_other_data')[0].bagData!.propList!.find(({ id }) => id === DIAMOND)?.num ?? 0;
const pay = async (player: TestPlayer, payId: number) => (await player.request('game.payHandler.pay', { payId })).code;

test('every pack is sold as often as it says, with ten orders in flight, and all of it is found again', async () => {
  const { player } = await login('buyer');
  await player.request('game.testHandler.setPlayer', { level: 60 });
  const { rechargeDaily, rechargeWeekly, rechargeMonthly, rechargeOpen, rechargeShop } = sold;
  for (const { pay: payId, limit_buy } of [...rechargeDaily, ...rechargeWeekly, ...rechargeMonthly, ...rechargeOpen]) {
    // The ten orders go out before any answer is back, so a limit that were checked and counted in
    // separate turns would let too many through. The count works for limits up to ten.
    const codes = await Promise.all(Array.from({ length: 10 }, () => pay(player, payId)));
    expect(
      codes.filter((code) => code === 200),
      `pack ${payId}`,
    ).toHaveLength(limit_buy);
  }
  for (const { pay: payId } of rechargeShop) expect(await pay(player, payId)).toBe(200);
  player.cut();
  // A day later the sum for the day must be back at 0, while the total and the rewards of the
  // opening packs stay.
  now += 24 * hour;
  const { user } = await login('buyer');
  expect(Object.keys(user.createRoleGiftData!.rewardMap!)).toHaveLength(rechargeOpen.length);
  expect(user.payEveryDayAmount).toBe(0);
  expect(user.payTotalAmount).toBeGreaterThan(100_000);
});

test('what was paid is given once and told again, though the server falls before the player hears of it', async () => {
  const { player } = await login('unlucky');
  const before = diamondsOf(player);
  player.ask('game.payHandler.pay', { payId: 1103 });
  // The order has reached the server.
  await (await login('witness')).player.request('game.currencyHandler.heartbeat', {});
  player.cut();
  await server.close();
  server = await start();
  const back = await login('unlucky');
  // The order may or may not have been carried out before the close, so there can be none or one.
  // Either is right as long as the diamonds agree: 0 for none, 300 for one.
  const orders = back.user.payData?.['102-0']?.exchangeArr ?? [];
  expect(diamondsOf(back.player) - before).toBe(300 * orders.length);
  if (orders.length) expect(await back.player.push('on_recharge')).toMatchObject({ payId: 1103 });
  // The notice came again with the last login; one more login shows that it didn't bring the
  // diamonds again.
  back.player.cut();
  expect(diamondsOf((await login('unlucky')).player) - before).toBe(300 * orders.length);
});

test('a card pays on each of its days and on no other, renewed or not', async () => {
  const { player } = await login('regular');
  // The game day begins a minute later.
  now = Date.parse('2025-05-01T04:59:00Z');
  const claim = async () => (await player.request('game.currencyHandler.receiveCardReward', { cardId: 1 })).code;
  await pay(player, 2001);
  let paid = 0;
  for (let day = 0; day < 62; day++) {
    // Renewed on the 30th day, while the first card still runs. The days must add up to 2 × 30 =
    // 60, so days 0 to 59 pay and 60 and 61 don't. A renewal that started afresh would lose day
    // 29's overlap and pay 59.
    if (day === 29) await pay(player, 2001);
    if ((await claim()) === 200) paid++;
    expect(await claim()).not.toBe(200);
    now += 24 * hour;
  }
  expect(paid).toBe(60);
});

test('the hangar grows with the VIP level, and a privilege that runs is not sold again', async () => {
  const { player } = await login('spender');
  const room = player.pushes('on_login_other_data')[0].bagData!.heroBagNum!;
  await player.request('game.testHandler.setPlayer', { vip: 3 });
  expect(player.pushes('on_bag_change').at(-1)?.heroBagNum).toBe(room + 30);
  // The second order is sent after the first is answered, so this tests a running privilege and
  // not two orders at once.
  expect([await pay(player, 2011), await pay(player, 2011)]).toEqual([200, Code.alreadyTaken]);
});
