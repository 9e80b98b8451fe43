/*
 * Starts one server inside the test process and drives it through its port as a client would. That
 * server and the clock `now` are shared by the tests, while every test logs in with a new player
 * of its own. The clock is moved only forwards and never set back, so a later test begins at
 * whatever time the earlier ones left. One test starts a second server for itself.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import * as item from '../content/itemIds';
import { itemEquip } from '../content/tables/equipment';
import { FrameCode } from '../src/net/connection/frames';
import { Code } from './codes';
import type { RunningServer } from './start';
import { startTestServer } from './startTestServer';
import { TestPlayer } from './TestPlayer';

const hour = 3_600_000;
const day = 24 * hour;

let server: RunningServer;
let player: TestPlayer;
let uid: string;
/**
 * Counts up for each test, giving `player 1`, `player 2` and so on, so no test meets goods or
 * limits that another one left.
 */
let accounts = 0;
let now = Date.parse('2025-03-12T10:00:00Z');

beforeAll(async () => {
  // The clock goes in as a function, so a test moves the server's time just by assigning to `now`.
  server = await startTestServer({ clock: () => now, utcOffset: 0 });
});
afterAll(() => server.close());
beforeEach(async () => {
  uid = `player ${++accounts}`;
  player = await TestPlayer.login(server.port, uid);
});

const use = (who: TestPlayer, id: number, num: number, choice?: number) =>
  who.request('game.bagHandler.use', { useList: [{ id, num, choice }] });

test('a chip that nobody can own is not taken off', async () => {
  const [heroId] = Object.keys(player.bag.heroMap);
  // Looking up `__proto__` in a plain object finds the prototype of objects, not undefined, so the
  // handler must ask for own keys.
  const message = { heroId, opType: 1 as const, chips: [{ chipId: '__proto__', pos: 0 }] };
  expect((await player.request('game.chipHandler.wear', message)).code).toBe(Code.notOwned);
  // The server shares this process, so a flag written to that prototype would show up in every
  // plain object here.
  expect('isWear' in {}).toBe(false);
});

test('an order is paid at once: changes, reply, then the goods; its limit ends with its day', async () => {
  const buy = () => player.request('game.payHandler.pay', { payId: 1102 });
  const { result } = await buy();
  expect(result).toMatchObject({ payId: 1102, amount: 100, free: true });
  const notice = await player.push('on_recharge');
  expect(notice).toMatchObject({ payId: 1102, orderNum: result!.order });
  // The push awaited above is the last of the four. The changes come before the reply, so the
  // client's copy is up to date by the time the reply is handled.
  const kinds = player.frames.slice(-4).map((frame) => (frame.t === 'push' ? frame.name : frame.t));
  expect(kinds).toEqual(['on_user_change', 'on_bag_change', 'reply', 'on_recharge']);
  expect(player.user.payData?.['102-0']).toEqual({ time: now, exchangeArr: [1102] });

  expect((await buy()).code).toBe(Code.soldOut);
  // From 10:00 on one day to 10:00 on the next: a new game day has begun at five in between.
  now += day;
  expect((await buy()).code).toBe(200);
});

test('a monthly card pays out once a game day until it ends', async () => {
  const claim = () => player.request('game.currencyHandler.receiveCardReward', { cardId: 1 });
  expect((await claim()).code).toBe(Code.notActive);
  // An hour before five, so this still belongs to the game day of 31 March.
  now = Date.parse('2025-04-01T04:00:00Z');
  await player.request('game.payHandler.pay', { payId: 2001 });
  expect((await claim()).result?.rewards).toContainEqual(expect.objectContaining({ id: item.DIAMOND }));
  expect((await claim()).code).toBe(Code.alreadyTaken);
  // the game day begins at five
  now += 2 * hour;
  expect((await claim()).code).toBe(200);
  // The claims on the day of purchase and on the day after are kept as 0 and 1.
  expect(player.user.cardData?.[0]?.recode).toEqual([0, 1]);
  // This leads to 1 May at 06:00, past the card's end.
  now += 30 * day;
  expect((await claim()).code).toBe(Code.notActive);
});

test('gift codes and VIP packs work once a player', async () => {
  const redeem = (code: string) => player.request('game.userHandler.useGiftCode', { code });
  // Lower case and a trailing space are accepted, and the next call shows that both spellings
  // count as one code.
  expect((await redeem('hangar ')).result?.rewards).toContainEqual({ id: item.DIAMOND, num: 300 });
  expect((await redeem('HANGAR')).code).toBe(Code.alreadyTaken);
  expect((await redeem('please')).code).toBe(Code.giftCodeUnknown);

  const buyPack = (id: number) => player.request('game.userHandler.buyVipPack', { id });
  expect((await buyPack(101)).code).toBe(Code.vipTooLow);
  expect((await buyPack(100)).code).toBe(200);
  expect((await buyPack(100)).code).toBe(Code.alreadyTaken);
  expect(player.user.commonCountData?.vipReceiveList).toEqual([100]);
});

test('the first name creates the role, the next one costs', async () => {
  const rename = (nickname: string) => player.request('game.userHandler.modifyUserData', { nickname, gender: '2' });
  for (const name of ['two words', 'xGAMEmasterx', 'ｇａｍｅＭａｓｔｅｒ', '··']) {
    expect((await rename(name)).code, name).toBe(Code.nameNotAllowed);
  }
  expect((await rename('晨星·Falcon7')).code).toBe(200);
  expect(player.user).toMatchObject({ nickname: '晨星·Falcon7', gender: '2', bCreateRole: 1 });
  const dress = (look: { headFrame?: number; title?: number }) =>
    player.request('game.userHandler.modifyUserData', { nickname: 'Raven', ...look });
  // Both requests also carry a new name. Their refusal must leave the rename card unspent, or the
  // paid rename below would fail.
  expect([(await dress({ headFrame: 2 })).code, (await dress({ title: 1 })).code]).toEqual([
    Code.notOwned,
    Code.notOwned,
  ]);
  expect((await rename('Raven')).code).toBe(200);
  expect(player.countOf(item.RENAME_CARD)).toBe(0);
  expect((await rename('Magpie')).code).toBe(Code.notEnough);
});

test('a second login of the same player ends the first and finds the same state', async () => {
  await player.request('game.userHandler.setClientData', { data: { guide: { step: 3 } } });
  // Changes the bag, so the comparison below can't pass with a newly made player's goods.
  await use(player, item.DAILY_CRATE, 3);
  const elsewhere = await TestPlayer.login(server.port, uid);
  expect((await player.ended).reason).toBe('logged in elsewhere');
  expect(player.pushes('on_kick_user')).toHaveLength(1);
  expect(elsewhere.bag.propMap).toEqual(player.bag.propMap);
  // `constructor` is a name that plain objects inherit; only keys the player stored may come back.
  const { result } = await elsewhere.request('game.userHandler.getClientData', { key: ['guide', 'constructor'] });
  expect(result?.data).toEqual({ guide: { step: 3 } });
});

test('attributes follow the rules of the client', async () => {
  const { heroMap, equipMap } = player.bag;
  const hero = Object.values(heroMap).find(({ id }) => id === 23401)!;
  const equip = Object.values(equipMap).find(({ id }) => id === item.equipmentId(3, 1, 3))!;
  const reply = await player.request('game.attrHandler.getAttr', { ids: [hero.idAlias, equip.idAlias] });
  const [ofHero, ofEquip] = reply.result!.attrList;
  expect(ofHero!.attr).toMatchObject({ hpMax: expect.any(Number), hitRate: 1 });
  expect(ofEquip!.attr).toEqual({ atk: itemEquip.find(({ id }) => id === equip.id)!.atk });
  expect((await player.request('game.attrHandler.getAttr', { ids: ['constructor'] })).code).toBe(Code.noSuchThing);
  // Turned away with a frame code, as a bad message, and not by a refusal of the handler.
  const tooMany = Array.from({ length: 1000 }, () => hero.idAlias);
  expect((await player.request('game.attrHandler.getAttr', { ids: tooMany })).code).toBe(FrameCode.badMessage);

  await player.request('game.attrHandler.updateUserCombat', { heroAliasArr: [], combat: 1e9 });
  const { combat } = player.user;
  expect(combat).toBeGreaterThan(0);
  expect(combat).toBeLessThan(1e9);
  // A weak unit more in the hangar makes nobody stronger.
  await player.request('game.testHandler.giveItems', { items: [{ id: 22201, num: 1 }] });
  await player.request('game.attrHandler.updateUserCombat', { heroAliasArr: [], combat: 0 });
  expect(player.user.combat).toBe(combat);
});

test('the commands of the developer panel are unknown to an ordinary server', async () => {
  // The shared server answers these commands, as the tests above use them, so this needs one
  // without.
  const ordinary = await startTestServer({ developer: false });
  const visitor = await TestPlayer.login(ordinary.port, 'visitor');
  const reply = await visitor.request('game.testHandler.giveItems', { items: [{ id: item.GOLD, num: 1 }] });
  expect(reply.code).toBe(FrameCode.unknownRoute);
  await ordinary.close();
});
