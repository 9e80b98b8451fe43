/*
 * Plays the bag, chips and gift codes through a running server, checking replies, pushes and the
 * bag that the test client holds. One server serves nearly all the tests, and each test logs in
 * with a new account, so they don't share belongings. The test of seeds starts servers of its own,
 * because it needs control over the random numbers.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import * as item from '../../content/itemIds';
import { itemPiece } from '../../content/tables/item';
import { Random } from '../battle/Random';
import { Code } from '../codes';
import { isUnit } from '../rules/inventory';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

let server: RunningServer;
let player: TestPlayer;
let uid: string;
let accounts = 0;

beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  // Kept outside the login because the test of a cut connection comes back to the same account.
  uid = `player ${++accounts}`;
  player = await TestPlayer.login(server.port, uid);
});

/** The diamonds for the levels that a new captain has risen. */
const levelGifts = (who: TestPlayer) => (who.user.level! - 1) * 10;
const use = (who: TestPlayer, id: number, num: number, choice?: number) =>
  who.request('game.bagHandler.use', { useList: [{ id, num, choice }] });

test('a box gives its contents once, and the bag has changed before the reply comes', async () => {
  const diamonds = player.countOf(item.DIAMOND);
  const reply = await use(player, item.STARTER_CRATE, 1);
  expect(reply.result?.rewards).toContainEqual({ id: item.DIAMOND, num: 500 });
  expect(reply.result?.levelUpRewards).toContainEqual({ id: item.DIAMOND, num: levelGifts(player) });
  // The last frame is the reply, so this looks at the two before it. A bag push that came after
  // the reply would fail here.
  expect(player.frames.slice(-3, -1)).toContainEqual(expect.objectContaining({ t: 'push', name: 'on_bag_change' }));
  // The level is read after the crate has been used, so the levels it brought count: a captain now
  // at level 3 has had 20 diamonds for them.
  expect(player.countOf(item.DIAMOND)).toBe(diamonds + 500 + levelGifts(player));
  expect(player.countOf(item.STARTER_CRATE)).toBe(0);
  expect((await use(player, item.STARTER_CRATE, 1)).code).toBe(Code.notEnough);
});

test('a request repeated after a cut connection gives nothing twice', async () => {
  const before = player.countOf(item.DIAMOND);
  // Neither request is awaited before the cut, so this client doesn't wait to learn what became of
  // them. The next login sends both again in the same order.
  player.ask('game.bagHandler.use', { useList: [{ id: item.STARTER_CRATE, num: 1 }] });
  player.ask('game.payHandler.pay', { payId: 1101 });
  player.cut();
  const back = await TestPlayer.login(server.port, uid);
  await use(back, item.STARTER_CRATE, 1);
  await back.request('game.payHandler.pay', { payId: 1101 });
  // Another login takes the count from what the server hands out afresh. The crate's 500 and the
  // payment's 20 may each be in it once, whichever attempt did the work.
  const again = await TestPlayer.login(server.port, uid);
  expect(again.countOf(item.DIAMOND)).toBe(before + 500 + 20 + levelGifts(again));
});

test('fragments build a unit only in whole, and choosers give what was chosen', async () => {
  const fragments = item.fragmentOf(22401);
  // Seven isn't a whole multiple of what a unit costs, so the division in `contentsOf` leaves a
  // fraction and the use is refused.
  expect((await use(player, fragments, 7)).code).toBe(Code.notUsable);
  const units = Object.keys(player.bag.heroMap).length;
  const { heroCostNum } = itemPiece.find(({ id }) => id === fragments)!;
  expect((await use(player, fragments, heroCostNum)).result?.rewards).toEqual([{ id: 22401, num: 1 }]);
  expect(Object.keys(player.bag.heroMap)).toHaveLength(units + 1);
  expect(player.bag.heroCountMap[22401]).toBe(1);

  // Diamonds aren't among this chooser's offers. Oil is, at 40 a use, so two uses give 80.
  expect((await use(player, item.MATERIAL_CHOOSER, 1, item.DIAMOND)).code).toBe(Code.noSuchThing);
  expect((await use(player, item.MATERIAL_CHOOSER, 2, item.OIL)).result?.rewards).toEqual([{ id: item.OIL, num: 80 }]);
});

test('a full hangar closes no box: units that find no room come by mail, unless it was sure that they would come', async () => {
  const give = (id: number, num: number) => player.request('game.testHandler.giveItems', { items: [{ id, num }] });
  // Fills the hangar to its last place: its size less the units already there.
  await give(21201, player.bag.heroBagNum - Object.keys(player.bag.heroMap).length);
  const frames = item.sealedFrameOf(5);
  const { heroCostNum } = itemPiece.find(({ id }) => id === frames)!;
  await give(frames, heroCostNum);
  // A sealed frame is sure to bring a unit, so it is refused outright instead of sending the unit
  // by mail.
  expect((await use(player, frames, heroCostNum)).code).toBe(Code.unitBagFull);

  // Among so many there is a unit.
  await give(item.MYSTERY_CRATE, 1000);
  const { result } = await use(player, item.MYSTERY_CRATE, 1000);
  const units = result!.rewards.filter(isUnit);
  expect(units).toHaveLength(1);
  // The unit is named in the reply and also lies in the mail, as the reply lists what was found,
  // not where it went.
  expect((await player.push('on_mail')).list).toEqual([expect.objectContaining({ reward: units })]);
});

test('things are sold at their price; one refused part refuses the whole sale', async () => {
  const gold = player.countOf(item.GOLD);
  const { bag } = player;
  const sell = (...ceilList: { id: number; num: number; idAlias?: string }[]) =>
    player.request('game.bagHandler.ceil', { ceilList });
  // The alloy alone could be sold; the ticket after it has no price and refuses both.
  expect((await sell({ id: item.ALLOY, num: 10 }, { id: item.BUILD_TICKET, num: 1 })).code).toBe(Code.notSellable);
  expect((await sell({ id: item.ALLOY, num: 10 }, { id: item.ALLOY, num: 9999 })).code).toBe(Code.notEnough);
  // Alloy is counted, not kept piece by piece, so the alias plays no part. Ten bring 1000 gold,
  // 100 each.
  expect((await sell({ id: item.ALLOY, num: 10, idAlias: '__proto__' })).result?.rewards).toEqual([
    { id: item.GOLD, num: 1000 },
  ]);
  // Exactly one sale's gold: the two refused ones before it paid nothing.
  expect(player.countOf(item.GOLD)).toBe(gold + 1000);

  const [equip] = Object.values(bag.equipMap);
  // Equipment is looked up by alias, and `__proto__` must not pass for a piece: with no candidate
  // found, the answer is that there aren't enough.
  expect((await sell({ id: equip.id, num: 1, idAlias: '__proto__' })).code).toBe(Code.notEnough);
  expect((await sell({ id: equip.id, num: 1, idAlias: equip.idAlias })).code).toBe(200);
  expect(player.bag.equipMap[equip.idAlias]).toBeUndefined();
});

test('everyone on the same server hears of a rare find, nobody elsewhere', async () => {
  const neighbour = await TestPlayer.login(server.port, 'neighbour');
  // The third argument puts this player on another server than the other two.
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
  // A full round trip, so that the news has had time to arrive before the pushes are searched.
  await neighbour.request('game.currencyHandler.heartbeat', {});
  // The news of the frame came earlier, so the latest push is the one about the draw.
  const [drawn] = neighbour.pushes('on_announcement').at(-1)!.list;
  expect([drawn.trigger, drawn.args.summonIndex]).toEqual([1, 'summon_1']);
  // An empty list proves something only once the server has answered this player after the news
  // went out.
  await stranger.request('game.currencyHandler.heartbeat', {});
  expect(stranger.pushes('on_announcement')).toEqual([]);
});

test('a seed fixes what is drawn', async () => {
  const finds = async (seed: number) => {
    // A server for each run: the generator begins at its seed, and no earlier test has drawn from
    // it.
    const seeded = await startTestServer({ random: new Random(seed) });
    const lucky = await TestPlayer.login(seeded.port, 'lucky');
    const { result } = await use(lucky, item.DAILY_CRATE, 3);
    await seeded.close();
    return result!.rewards;
  };
  expect(await finds(7)).toEqual(await finds(7));
  // Fixed seeds make this repeatable. Should changed drop tables let these two agree by chance,
  // another pair will do.
  expect(await finds(7)).not.toEqual(await finds(8));
});

test('a chip that nobody can own is not taken off', async () => {
  const [heroId] = Object.keys(player.bag.heroMap);
  const message = { heroId, opType: 1 as const, chips: [{ chipId: '__proto__', pos: 0 }] };
  // A plain lookup of `__proto__` would find the prototype that objects share and take it for a
  // chip.
  expect((await player.request('game.chipHandler.wear', message)).code).toBe(Code.notOwned);
  // Had the chip been taken off, `isWear` could have been written to that prototype and would then
  // show up in every plain object.
  expect('isWear' in {}).toBe(false);
});

test('a gift code works once a player', async () => {
  const redeem = (code: string) => player.request('game.userHandler.useGiftCode', { code });
  expect((await redeem('hangar ')).result?.rewards).toContainEqual({ id: item.DIAMOND, num: 300 });
  // The first try was in small letters with a space behind it. Both spellings come to the same
  // code, so the second finds it taken.
  expect((await redeem('HANGAR')).code).toBe(Code.alreadyTaken);
  expect((await redeem('please')).code).toBe(Code.giftCodeUnknown);
});
