/*
 * Checks payments, monthly cards and VIP packs against a running server. Each test gets a fresh
 * customer and moves the shared clock `now` where days matter. Orders are followed past their
 * reply, to the `on_recharge` push that the client has to confirm.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { DIAMOND } from '../../content/itemIds';
import { range } from '../../content/rows';
import { day, hour } from '../../src/foundation/tools/Calendar';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

let server: RunningServer;
let player: TestPlayer;
let accounts = 0;
let now = Date.parse('2025-03-12T10:00:00Z');

beforeAll(async () => {
  server = await startTestServer({ clock: () => now });
});
afterAll(() => server.close());
beforeEach(async () => {
  player = await TestPlayer.login(server.port, `customer ${++accounts}`);
});

test('an order is paid at once: changes, reply, then the goods; its limit ends with its day', async () => {
  const buy = () => player.request('game.payHandler.pay', { payId: 1102 });
  const { result } = await buy();
  expect(result).toMatchObject({ payId: 1102, amount: 100, free: true });
  const notice = await player.push('on_recharge');
  expect(notice).toMatchObject({ payId: 1102, orderNum: result!.order });
  // The last four frames, each named by its push or else by its type. The client must know its new
  // state before the reply, and the reply before the goods are announced.
  const kinds = player.frames.slice(-4).map((frame) => (frame.t === 'push' ? frame.name : frame.t));
  expect(kinds).toEqual(['on_user_change', 'on_bag_change', 'reply', 'on_recharge']);
  expect(player.user.payData?.['102-0']).toEqual({ time: now, exchangeArr: [1102] });

  expect((await buy()).code).toBe(Code.soldOut);
  now += day;
  expect((await buy()).code).toBe(200);
});

test('while 50 purchases wait for a client that confirms none, nobody pays for another; once confirmed, none comes again', async () => {
  const buy = async (buyer: TestPlayer) => (await buyer.request('game.payHandler.pay', { payId: 2001 })).code;
  // `range` includes both ends, so this is 51 orders at once, one more than may wait.
  const codes = await Promise.all(range(1, 51).map(() => buy(player)));
  expect(codes).toEqual([...Array(50).fill(200), Code.ordersWait]);
  // The refused order must not count towards the total.
  expect(player.user.payTotalAmount).toBe(50 * 3000);

  const again = () => TestPlayer.login(server.port, `customer ${accounts}`);
  const late = await again();
  expect(await buy(late)).toBe(Code.ordersWait);
  // At login all 50 are told again. The set shows that they are different orders and not one
  // repeated.
  expect(new Set(late.pushes('on_recharge').map(({ orderNum }) => orderNum)).size).toBe(50);
  for (const frame of late.frames) if (frame.t === 'push' && frame.id) late.send({ t: 'received', id: frame.id });
  // A confirmation gets no reply, so the order is tried again until the server has taken them in.
  await expect.poll(() => buy(late)).toBe(200);
  // The 50 from the login and the new one; a confirmed order told again would make it more.
  await expect.poll(() => late.pushes('on_recharge').length).toBe(51);
});

test('a monthly card pays out once a game day until it ends', async () => {
  const claim = () => player.request('game.currencyHandler.receiveCardReward', { cardId: 1 });
  expect((await claim()).code).toBe(Code.notActive);
  now = Date.parse('2025-04-01T04:00:00Z');
  await player.request('game.payHandler.pay', { payId: 2001 });
  expect((await claim()).result?.rewards).toContainEqual(expect.objectContaining({ id: DIAMOND }));
  expect((await claim()).code).toBe(Code.alreadyTaken);
  // the game day begins at five
  now += 2 * hour;
  expect((await claim()).code).toBe(200);
  // Days are counted by game day: 04:00 and 06:00 are only two hours apart, but are days 0 and 1
  // of the card.
  expect(player.user.cardData?.[0]?.recode).toEqual([0, 1]);
  now += 30 * day;
  expect((await claim()).code).toBe(Code.notActive);
});

test('a VIP pack is bought once', async () => {
  const buyPack = (id: number) => player.request('game.userHandler.buyVipPack', { id });
  expect((await buyPack(101)).code).toBe(Code.vipTooLow);
  expect((await buyPack(100)).code).toBe(200);
  expect((await buyPack(100)).code).toBe(Code.alreadyTaken);
  expect(player.user.commonCountData?.vipReceiveList).toEqual([100]);
});
