/*
 * Checks the limits, conditions and prices of the shops on a running server. All tests share one
 * player and one clock, so they depend on their order: purchases, progress and items left by one
 * are there for the next. Amounts are therefore mostly compared with a count taken just before,
 * not with fixed totals.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { CHRONO_COIN, CHRONO_PATCH, DIAMOND, REQUISITION } from '../../content/itemIds';
import { shopPrincipal } from '../../content/tables/shops';
import { day } from '../../src/foundation/tools/Calendar';
import { ShopId } from '../../src/shop/ShopId';
import { threadAt } from '../campaign/story';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

/**
 * The first row is sold to anybody who has come this far; the second needs renown with the camp
 * that the first one names.
 */
const [first, trusted] = shopPrincipal;
const [camp] = first.renown;

let now = Date.parse('2025-03-12T10:00:00Z');
let server: RunningServer;
let player: TestPlayer;

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, developer: true });
  player = await TestPlayer.login(server.port, 'customer');
  // Far enough in the story for the first stage of the campaign shop, but not for the later ones.
  await player.request('game.testHandler.setPlayer', { threadId: 10_010, level: 10 });
  const items = [CHRONO_COIN, REQUISITION].map((id) => ({ id, num: 1000 }));
  await player.request('game.testHandler.giveItems', { items });
});
afterAll(() => server.close());

const buy = async (goodsId: number, num: number) =>
  (await player.request('game.shopHandler.buy', { shopId: ShopId.campaign, goodsId, num })).code;
/**
 * Asks the server for the list anew, so the record reflects the current game day; it is undefined
 * for goods without one.
 */
const boughtOf = async (goodsId: number) => {
  const { result } = await player.request('game.shopHandler.list', { shopId: ShopId.campaign });
  return result!.shopMap.shopRecordList.find((record) => record.goodsId === goodsId);
};

test('a daily limit holds until the next game day, whatever the client asks for', async () => {
  const { id, limit_num } = first;
  // More than the limit is refused as a whole. The full limit still goes through afterwards, so
  // the refusal has used up nothing.
  expect(await buy(id, limit_num + 1)).toBe(Code.soldOut);
  expect(await buy(id, limit_num)).toBe(200);
  expect(player.pushes('on_shop_change').at(-1)?.shopMap.shopRecordList).toEqual([
    { goodsId: id, num: limit_num, totalNum: limit_num },
  ]);
  expect(await buy(id, 1)).toBe(Code.soldOut);
  now += day;
  // The next day only `num` starts again at 0; `totalNum` goes on counting.
  expect(await boughtOf(id)).toMatchObject({ num: 0, totalNum: limit_num });
  expect(await buy(id, 1)).toBe(200);
});

test('a camp sells by its renown, which rises to its limit for what it is brought', async () => {
  expect(await buy(trusted.id, 1)).toBe(Code.renownTooLow);
  const bring = (num: number) => player.request('game.threadHandler.addCamp', { id: camp, num });
  // Each piece brings 5 renown and the limit is 150: 31 would make 155 and are refused altogether,
  // while 30 fit exactly.
  expect((await bring(31)).code).toBe(Code.atItsLimit);
  const before = player.countOf(REQUISITION);
  expect((await bring(30)).result).toEqual({ campMap: { [camp]: 150 } });
  // Ten requisitions for each of the 30; the refused 31 have cost nothing.
  expect(player.countOf(REQUISITION)).toBe(before - 300);
  expect((await bring(1)).code).toBe(Code.atItsLimit);
  expect(await buy(trusted.id, 1)).toBe(200);
});

test('stages that the player has not reached sell nothing', async () => {
  const later = shopPrincipal.find((row) => row.big_chapter > 1)!;
  expect(await buy(later.id, 1)).toBe(Code.notActive);
});

test('the arena sells from the stop on that opens it', async () => {
  const order = async () => (await player.request('game.shopHandler.buy', { shopId: 2, goodsId: 1, num: 1 })).code;
  const stop = threadAt(1, 6)!;
  // Standing at the stop isn't enough; the shop opens with the one after it.
  await player.request('game.testHandler.setPlayer', { threadId: stop });
  expect(await order()).toBe(Code.notActive);
  await player.request('game.testHandler.setPlayer', { threadId: stop + 1 });
  // The shop is open now: the refusal is about the price, which this player can't pay.
  expect(await order()).toBe(Code.notEnough);
});

test('a patch calms what a fight has stirred up, and calm space-time takes none', async () => {
  await player.request('game.testHandler.giveItems', { items: [{ id: CHRONO_PATCH, num: 2 }] });
  // Counted after the gift and before the fight, so that the last line sees only what the repairs
  // used.
  const patches = player.countOf(CHRONO_PATCH);
  // Against the player's own team, a little paler.
  const fight = { id: 2, mapId: '1_10013_2_0' };
  await player.request('game.testHandler.setPlayer', { threadId: 10_013 });
  await player.request('game.threadHandler.joinDimensionalMirror', fight);
  expect((await player.request('game.threadHandler.finishEvent', fight)).result!.waveValue).toBeGreaterThan(0);
  const repair = () => player.request('game.threadHandler.addWave', { num: 1 });
  expect((await repair()).result).toEqual({ waveValue: 0 });
  expect((await repair()).code).toBe(Code.atItsLimit);
  // One patch for the repair that worked, none for the one that was refused.
  expect(player.countOf(CHRONO_PATCH)).toBe(patches - 1);
});

const shelfOf = async () => (await player.request('game.shopHandler.list', { shopId: 4 })).result!.shopMap.shelf!;
const refresh = async (paid: boolean) =>
  (await player.request('game.shopHandler.resShopList', { shopId: 4, paid })).code;

test('other goods are laid out for nothing every few hours, and a few times a day for diamonds', async () => {
  const first = await shelfOf();
  // One change is free, and the next free one has to wait for its hours.
  expect([await refresh(false), await refresh(false)]).toEqual([200, Code.notActive]);
  const second = await shelfOf();
  expect(second.goods).not.toEqual(first.goods);
  await player.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 1000 }] });
  const before = player.countOf(DIAMOND);
  const codes = await Promise.all(Array.from({ length: 10 }, () => refresh(true)));
  // The shelf allows five paid changes a day, even when ten are asked for at once.
  expect(codes.filter((code) => code === 200)).toHaveLength(5);
  const { goods, paid } = await shelfOf();
  // Five changes at 20 diamonds each. The 1000 given above cover far more, so it is the limit that
  // stops the others.
  expect([paid, before - player.countOf(DIAMOND)]).toEqual([5, 100]);
  // What was taken away again can't be bought.
  const gone = [...first.goods, ...second.goods].find((id) => !goods.includes(id))!;
  expect((await player.request('game.shopHandler.buy', { shopId: 4, goodsId: gone, num: 1 })).code).toBe(
    Code.noSuchThing,
  );
  now += day;
  // A new day sets the count of paid changes back to 0.
  expect(await shelfOf()).toMatchObject({ paid: 0 });
});

test('ten orders at once buy no more than the limit', async () => {
  // Enough for all ten orders, which would cost 2800, so that only the limit can refuse any.
  await player.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 5000 }] });
  const before = player.countOf(DIAMOND);
  const order = () => player.request('game.currencyHandler.sysShopBuy', { id: 2, count: 1 });
  const replies = await Promise.all(Array.from({ length: 10 }, order));
  expect(replies.filter(({ code }) => code === 200)).toHaveLength(5);
  // Five times 280 are 1400: the refused orders must not take diamonds.
  expect(before - player.countOf(DIAMOND)).toBe(5 * 280);
});
