import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import * as item from '../content/itemIds';
import { itemEquip } from '../content/tables/equipment';
import { itemPiece } from '../content/tables/item';
import { mergeData } from '../src/data/mergeData';
import { FrameCode } from '../src/net/frames';
import { checkPush, type UserInfo } from '../src/net/protocol';
import { Random } from './battle/Random';
import { Code } from './codes';
import type { BagRecord } from './players/PlayerRecord';
import type { RunningServer } from './start';
import { startTestServer } from './startTestServer';
import { TestPlayer } from './TestPlayer';

const hour = 3_600_000;
const day = 24 * hour;

let server: RunningServer;
let player: TestPlayer;
let uid: string;
let accounts = 0;
let now = Date.parse('2025-03-12T10:00:00Z');

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, utcOffset: 0 });
});
afterAll(() => server.close());
beforeEach(async () => {
  uid = `player ${++accounts}`;
  player = await TestPlayer.login(server.port, uid);
});

afterEach(() => {
  const faults = player.frames.map((frame) => (frame.t === 'push' ? checkPush(frame.name, frame.msg) : undefined));
  expect(faults.filter(Boolean)).toEqual([]);
});

/** The player's state as a client holds it: the login data with every change merged in. */
function state({ frames }: TestPlayer): { user: UserInfo; bag: BagRecord } {
  const user = {} as UserInfo;
  const bag = {} as BagRecord;
  for (const frame of frames) {
    if (frame.t !== 'push') continue;
    const message = frame.msg as Record<string, object>;
    if (frame.name === 'on_login_data') mergeData(user, message.userData);
    if (frame.name === 'on_user_change') mergeData(user, message);
    if (frame.name === 'on_bag_change') mergeData(bag, message);
    if (frame.name === 'on_login_other_data') {
      const { propList, heroList, equipList, ...rest } = message.bagData as Record<
        string,
        { id: number; idAlias: string }[]
      >;
      const byAlias = (list: { idAlias: string }[]) => Object.fromEntries(list.map((one) => [one.idAlias, one]));
      Object.assign(bag, rest, {
        propMap: Object.fromEntries(propList.map((prop) => [prop.id, prop])),
        heroMap: byAlias(heroList),
        equipMap: byAlias(equipList),
      });
    }
  }
  return { user, bag };
}

const count = (who: TestPlayer, id: number) => state(who).bag.propMap[id]?.num ?? 0;
/** The diamonds for the levels that a new captain has risen. */
const levelGifts = (who: TestPlayer) => (state(who).user.level! - 1) * 10;
const use = (who: TestPlayer, id: number, num: number, choice?: number) =>
  who.request('game.bagHandler.use', { useList: [{ id, num, choice }] });

test('a box gives its contents once, and the bag has changed before the reply comes', async () => {
  const diamonds = count(player, item.DIAMOND);
  const reply = await use(player, item.STARTER_CRATE, 1);
  expect(reply.result?.rewards).toContainEqual({ id: item.DIAMOND, num: 500 });
  expect(player.frames.slice(-3, -1)).toContainEqual(expect.objectContaining({ t: 'push', name: 'on_bag_change' }));
  expect(count(player, item.DIAMOND)).toBe(diamonds + 500 + levelGifts(player));
  expect(count(player, item.STARTER_CRATE)).toBe(0);
  expect((await use(player, item.STARTER_CRATE, 1)).code).toBe(Code.notEnough);
});

test('a request repeated after a cut connection gives nothing twice', async () => {
  const before = count(player, item.DIAMOND);
  player.ask('game.bagHandler.use', { useList: [{ id: item.STARTER_CRATE, num: 1 }] });
  player.ask('game.payHandler.pay', { payId: 1101 });
  player.cut();
  const back = await TestPlayer.login(server.port, uid);
  await use(back, item.STARTER_CRATE, 1);
  await back.request('game.payHandler.pay', { payId: 1101 });
  const again = await TestPlayer.login(server.port, uid);
  expect(count(again, item.DIAMOND)).toBe(before + 500 + 20 + levelGifts(again));
});

test('fragments build a unit only in whole, and choosers give what was chosen', async () => {
  const fragments = item.fragmentOf(22401);
  expect((await use(player, fragments, 7)).code).toBe(Code.notUsable);
  const units = Object.keys(state(player).bag.heroMap).length;
  const { heroCostNum } = itemPiece.find(({ id }) => id === fragments)!;
  expect((await use(player, fragments, heroCostNum)).result?.rewards).toEqual([{ id: 22401, num: 1 }]);
  expect(Object.keys(state(player).bag.heroMap)).toHaveLength(units + 1);
  expect(state(player).bag.heroCountMap[22401]).toBe(1);

  expect((await use(player, item.MATERIAL_CHOOSER, 1, item.DIAMOND)).code).toBe(Code.noSuchThing);
  expect((await use(player, item.MATERIAL_CHOOSER, 2, item.OIL)).result?.rewards).toEqual([{ id: item.OIL, num: 80 }]);
});

test('things are sold at their price; one refused part refuses the whole sale', async () => {
  const gold = count(player, item.GOLD);
  const { bag } = state(player);
  const sell = (...ceilList: { id: number; num: number; idAlias?: string }[]) =>
    player.request('game.bagHandler.ceil', { ceilList });
  expect((await sell({ id: item.ALLOY, num: 10 }, { id: item.BUILD_TICKET, num: 1 })).code).toBe(Code.notSellable);
  expect((await sell({ id: item.ALLOY, num: 10 }, { id: item.ALLOY, num: 9999 })).code).toBe(Code.notEnough);
  expect((await sell({ id: item.ALLOY, num: 10, idAlias: '__proto__' })).result?.rewards).toEqual([
    { id: item.GOLD, num: 1000 },
  ]);
  expect(count(player, item.GOLD)).toBe(gold + 1000);

  const [equip] = Object.values(bag.equipMap);
  expect((await sell({ id: equip.id, num: 1, idAlias: '__proto__' })).code).toBe(Code.notEnough);
  expect((await sell({ id: equip.id, num: 1, idAlias: equip.idAlias })).code).toBe(200);
  expect(state(player).bag.equipMap[equip.idAlias]).toBeUndefined();
});

test('a chip that nobody can own is not taken off', async () => {
  const [heroId] = Object.keys(state(player).bag.heroMap);
  const message = { heroId, opType: 1 as const, chips: [{ chipId: '__proto__', pos: 0 }] };
  expect((await player.request('game.chipHandler.wear', message)).code).toBe(Code.notOwned);
  expect('isWear' in {}).toBe(false);
});

test('an order is paid at once: changes, reply, then the goods; its limit ends with its day', async () => {
  const buy = () => player.request('game.payHandler.pay', { payId: 1102 });
  const { result } = await buy();
  expect(result).toMatchObject({ payId: 1102, amount: 100, free: true });
  const notice = await player.push('on_recharge');
  expect(notice).toMatchObject({ payId: 1102, orderNum: result!.order });
  const kinds = player.frames.slice(-4).map((frame) => (frame.t === 'push' ? frame.name : frame.t));
  expect(kinds).toEqual(['on_user_change', 'on_bag_change', 'reply', 'on_recharge']);
  expect(state(player).user.payData?.['102-0']).toEqual({ time: now, exchangeArr: [1102] });

  expect((await buy()).code).toBe(Code.soldOut);
  now += day;
  expect((await buy()).code).toBe(200);
});

test('a monthly card pays out once a game day until it ends', async () => {
  const claim = () => player.request('game.currencyHandler.receiveCardReward', { cardId: 1 });
  expect((await claim()).code).toBe(Code.notActive);
  now = Date.parse('2025-04-01T04:00:00Z');
  await player.request('game.payHandler.pay', { payId: 2001 });
  expect((await claim()).result?.rewards).toContainEqual(expect.objectContaining({ id: item.DIAMOND }));
  expect((await claim()).code).toBe(Code.alreadyTaken);
  // the game day begins at five
  now += 2 * hour;
  expect((await claim()).code).toBe(200);
  expect(state(player).user.cardData?.[0]?.recode).toEqual([0, 1]);
  now += 30 * day;
  expect((await claim()).code).toBe(Code.notActive);
});

test('gift codes and VIP packs work once a player', async () => {
  const redeem = (code: string) => player.request('game.userHandler.useGiftCode', { code });
  expect((await redeem('hangar ')).result?.rewards).toContainEqual({ id: item.DIAMOND, num: 300 });
  expect((await redeem('HANGAR')).code).toBe(Code.alreadyTaken);
  expect((await redeem('please')).code).toBe(Code.giftCodeUnknown);

  const buyPack = (id: number) => player.request('game.userHandler.buyVipPack', { id });
  expect((await buyPack(101)).code).toBe(Code.vipTooLow);
  expect((await buyPack(100)).code).toBe(200);
  expect((await buyPack(100)).code).toBe(Code.alreadyTaken);
  expect(state(player).user.commonCountData?.vipReceiveList).toEqual([100]);
});

test('the first name creates the role, the next one costs', async () => {
  const rename = (nickname: string) => player.request('game.userHandler.modifyUserData', { nickname, gender: '2' });
  for (const name of ['two words', 'xGAMEmasterx', 'ｇａｍｅＭａｓｔｅｒ', '··']) {
    expect((await rename(name)).code, name).toBe(Code.nameNotAllowed);
  }
  expect((await rename('晨星·Falcon7')).code).toBe(200);
  expect(state(player).user).toMatchObject({ nickname: '晨星·Falcon7', gender: '2', bCreateRole: 1 });
  const dress = (look: { headFrame?: number; title?: number }) =>
    player.request('game.userHandler.modifyUserData', { nickname: 'Raven', ...look });
  expect([(await dress({ headFrame: 2 })).code, (await dress({ title: 1 })).code]).toEqual([
    Code.notOwned,
    Code.notOwned,
  ]);
  expect((await rename('Raven')).code).toBe(200);
  expect(count(player, item.RENAME_CARD)).toBe(0);
  expect((await rename('Magpie')).code).toBe(Code.notEnough);
});

test('a second login of the same player ends the first and finds the same state', async () => {
  await player.request('game.userHandler.setClientData', { data: { guide: { step: 3 } } });
  await use(player, item.DAILY_CRATE, 3);
  const elsewhere = await TestPlayer.login(server.port, uid);
  expect((await player.ended).reason).toBe('logged in elsewhere');
  expect(player.pushes('on_kick_user')).toHaveLength(1);
  expect(state(elsewhere).bag.propMap).toEqual(state(player).bag.propMap);
  const { result } = await elsewhere.request('game.userHandler.getClientData', { key: ['guide', 'constructor'] });
  expect(result?.data).toEqual({ guide: { step: 3 } });
});

test('attributes follow the rules of the client', async () => {
  const { heroMap, equipMap } = state(player).bag;
  const hero = Object.values(heroMap).find(({ id }) => id === 23401)!;
  const equip = Object.values(equipMap).find(({ id }) => id === item.equipmentId(3, 1, 3))!;
  const reply = await player.request('game.attrHandler.getAttr', { ids: [hero.idAlias, equip.idAlias] });
  const [ofHero, ofEquip] = reply.result!.attrList;
  expect(ofHero!.attr).toMatchObject({ hpMax: expect.any(Number), hitRate: 1 });
  expect(ofEquip!.attr).toEqual({ atk: itemEquip.find(({ id }) => id === equip.id)!.atk });
  expect((await player.request('game.attrHandler.getAttr', { ids: ['constructor'] })).code).toBe(Code.noSuchThing);
  const tooMany = Array.from({ length: 1000 }, () => hero.idAlias);
  expect((await player.request('game.attrHandler.getAttr', { ids: tooMany })).code).toBe(FrameCode.badMessage);

  await player.request('game.attrHandler.updateUserCombat', { heroAliasArr: [], combat: 1e9 });
  const { combat } = state(player).user;
  expect(combat).toBeGreaterThan(0);
  expect(combat).toBeLessThan(1e9);
  // A weak unit more in the hangar makes nobody stronger.
  await player.request('game.testHandler.giveItems', { items: [{ id: 22201, num: 1 }] });
  await player.request('game.attrHandler.updateUserCombat', { heroAliasArr: [], combat: 0 });
  expect(state(player).user.combat).toBe(combat);
});

test('everyone on the same server hears of a rare find, nobody elsewhere', async () => {
  const neighbour = await TestPlayer.login(server.port, 'neighbour');
  const stranger = await TestPlayer.login(server.port, 'stranger', 2);
  await player.request('game.userHandler.modifyUserData', { nickname: 'Raven' });
  const frame = item.sealedFrameOf(5);
  const { heroCostNum } = itemPiece.find(({ id }) => id === frame)!;
  await player.request('game.testHandler.giveItems', { items: [{ id: frame, num: heroCostNum }] });
  await use(player, frame, heroCostNum);
  const { list } = await neighbour.push('on_announcement');
  expect(list).toEqual([expect.objectContaining({ trigger: 2, nickname: 'Raven' })]);
  // Ten builds bring one for sure, and the news names the pool.
  await player.request('game.luckyDrawHandler.operation', { id: 1, num: 10 });
  await neighbour.request('game.currencyHandler.heartbeat', {});
  const [drawn] = neighbour.pushes('on_announcement').at(-1)!.list;
  expect([drawn.trigger, drawn.args.summonIndex]).toEqual([1, 'summon_1']);
  await stranger.request('game.currencyHandler.heartbeat', {});
  expect(stranger.pushes('on_announcement')).toEqual([]);
});

test('a seed fixes what is drawn', async () => {
  const finds = async (seed: number) => {
    const seeded = await startTestServer({ random: new Random(seed) });
    const lucky = await TestPlayer.login(seeded.port, 'lucky');
    const { result } = await use(lucky, item.DAILY_CRATE, 3);
    await seeded.close();
    return result!.rewards;
  };
  expect(await finds(7)).toEqual(await finds(7));
  expect(await finds(7)).not.toEqual(await finds(8));
});

test('the commands of the developer panel are unknown to an ordinary server', async () => {
  const ordinary = await startTestServer({ developer: false });
  const visitor = await TestPlayer.login(ordinary.port, 'visitor');
  const reply = await visitor.request('game.testHandler.giveItems', { items: [{ id: item.GOLD, num: 1 }] });
  expect(reply.code).toBe(FrameCode.unknownRoute);
  await ordinary.close();
});
