/*
 * Plays through the recharge screen with a test client: tests open a panel, tap its nodes, wait
 * with `client.pass` until the screen has followed, and then compare diamonds, limits and open
 * popups. One client serves the whole file, so purchases outlast the test that made them and the
 * order of tests matters: the free pack 1101 taken in the first test is expected to be used up in
 * a later one.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { Wait } from '../foundation/dialogs/Wait';
import type { Thor } from '../foundation/ui/Thor';
import { rechargePath, rechargePrefab } from './openShop';
import type { Pack } from './packs/Pack';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
// Removes what a test left open, but not what its player bought.
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const open = (component: string) => game.root.getComponentsInChildren(component);
const text = (name: string, within: Node) => within.find(name)!.$Label.string;
type Card = Thor & { data: Pack | null };
/**
 * Hidden nodes are left out, so a card counts when it and its parents are active.
 */
const cards = () =>
  ['rechargeGiftItem', 'rechargeShopItem']
    .flatMap((name) => game.root.getComponentsInChildren<Card>(name))
    .filter(({ node }) => node.activeInHierarchy);
const card = (id: number) => cards().find(({ data }) => data?.id === id)!;
const cardOf = (id: number) => card(id).node;
const left = (id: number) => card(id).data!.left;
const diamonds = () => AppMain.Invoke.Bag.getPropertyCount(3);

/**
 * Waits for at least one card, since the panel is loaded after the screen itself.
 */
async function openPacks(): Promise<Node> {
  const screen = await client.open(rechargePath);
  await client.pass(() => cards().length);
  return screen;
}

/**
 * Serves as the wait for a purchase too: the popup with the rewards comes first, then 0.4 s run
 * before its mask is tapped.
 */
async function closeRewards(): Promise<void> {
  await client.pass(() => open('getItems').length);
  game.run(0.4);
  game.touch.tap(open('getItems')[0].node.find('_mask')!);
}

test('a free pack is taken at once, a paid one after a question, each as often as its limit allows', async () => {
  const dot = () => ReminderProxy.getReminderCount(ReminderProfessionType.rechargeDaily);
  await openPacks();
  const [free, paid] = [cardOf(1101), cardOf(1102)];
  expect(dot()).toBe(1);
  game.touch.tap(free);
  await closeRewards();
  expect([dot(), left(1101), text('_labPrice', free)]).toEqual([0, 0, '3_rechargeGift5']);
  // Set after the free pack was taken, so it sees just the second tap, which must ask the server
  // for nothing.
  const request = vi.spyOn(AppMain.Invoke.Net, 'request');
  game.touch.tap(free);
  expect(request).not.toHaveBeenCalled();

  const before = diamonds();
  game.touch.tap(paid);
  await client.pass(() => open('rechargeGiftBuy').length);
  const question = open('rechargeGiftBuy')[0].node;
  expect(['_labLeft', '_labVipExp', '_labPrice'].map((name) => text(name, question))).toEqual([
    '1',
    '+10',
    '3_commonMoney',
  ]);
  expect(diamonds()).toBe(before);
  game.touch.tap(question.find('_btnBuy')!);
  await closeRewards();
  expect([diamonds() - before, question.isValid, left(1102)]).toEqual([60, false, 0]);
});

test('a deal is bought by its button, at once; its things tell about themselves', async () => {
  rechargePrefab.show(6);
  await client.pass(() => cards().length === 3);
  const [, deal] = cards();
  const before = diamonds();
  game.touch.tap(deal.node);
  // Neither the card nor a thing in it buys: the later gain of 300 comes from one tap on `_price`.
  game.touch.tap(deal.node.find('_contents')!.children[1]);
  await client.pass(() => client.toast()?.includes('ui_item'));
  game.touch.tap(deal.node.find('_price')!);
  await closeRewards();
  expect([diamonds() - before, deal.data!.left, open('rechargeGiftBuy')]).toEqual([300, 0, []]);
});

test('the first diamonds of a size count twice; the VIP level follows what was paid, and the hangar that', async () => {
  const hangar = await client.open('mainScene/prefabs/torvikPrefab/torvikPrefab');
  await client.pass(() => hangar.find('_txt_bagNum'));
  // Takes the number after the slash, so `3/50` would give 50.
  const room = () => Number(text('_txt_bagNum', hangar).split('/')[1]);
  const roomBefore = room();
  const screen = await openPacks();
  game.touch.tap(screen.find('_toggle3')!);
  await client.pass(() => true);
  const isDoubled = () => text('_labFirst', cardOf(1002)) === 'recharge_firstDouble';
  // The gains fit 300 diamonds and an extra of 30: 2 × 300 + 30 = 630 at first, then 300 + 30 =
  // 330, so the extra isn't doubled.
  for (const [doubled, gain] of [
    [true, 630],
    [false, 330],
  ] as const) {
    const before = diamonds();
    expect(isDoubled()).toBe(doubled);
    game.touch.tap(cardOf(1002));
    await closeRewards();
    expect(diamonds() - before).toBe(gain);
  }
  expect(AppMain.Invoke.userData.getVip().vip).toBe(2);
  screen.destroy();
  // The hangar was opened before the purchases and must follow the new level without being opened
  // anew.
  await client.pass(() => room() === roomBefore + 10);
});

test('packs are on sale again as soon as their period is over', async () => {
  await openPacks();
  expect(left(1101)).toBe(0);
  await client.passTime(24);
  game.run(1);
  // `left` reads the data on the card, so the open card must have got the new count, not just the
  // player's data.
  expect(left(1101)).toBe(1);
});

test('one panel remains however often tabs are asked for, and doors lead to the others', async () => {
  const screen = await openPacks();
  // No wait between the calls: if the first panel comes late, its turn is over and it is
  // destroyed, so one child remains.
  rechargePrefab.show(1, 2);
  rechargePrefab.show(1, 3);
  await client.pass(() => cards().length);
  const content = screen.find('_NodeA')!;
  expect([open('rechargePrefab').length, content.children.length]).toEqual([1, 1]);
  expect(text('_labTitle', content)).toBe('recharge_monthly');

  rechargePrefab.show(2);
  await client.pass(() => open('monthlyCard').length);
  expect([open('rechargePrefab').length, content.children.length]).toEqual([1, 1]);
});

test('a crate keeps its things apart while another tab shows, and its list fits whatever the window becomes', async () => {
  const screen = await openPacks();
  const things = () =>
    cardOf(1102)
      .walk()
      .filter(({ name }) => name.startsWith('_thing'));
  // The places are taken before the panel is hidden; afterwards three different ones must be found
  // again, not things heaped on one spot.
  const places = things().map(({ x }) => x);
  const panel = screen.find('_NodeA')!.children[0];
  panel.active = false;
  panel.active = true;
  expect([new Set(places).size, things().map(({ x }) => x)]).toEqual([3, places]);
  game.screen.setWindow(1600, 720);
  const [{ width }] = cardOf(1102).find('_contents')!.children;
  expect(width).toBe(cardOf(1102).width);
  // The window outlasts the test, so the following ones get 1280 by 720.
  game.screen.setWindow(1280, 720);
});

test('two fingers on one thing buy it once', async () => {
  const screen = await openPacks();
  game.touch.tap(screen.find('_toggle3')!);
  await client.pass(() => !Wait.isShown);
  // The cards have come in.
  game.run(1);
  // The method may still carry the spy of an earlier test, with its calls; they are cleared so
  // that the count starts at zero.
  const request = vi.spyOn(AppMain.Invoke.Net, 'request').mockClear();
  const point = cardOf(1002).toWorld();
  // Both fingers are down before either is lifted, so the second touch ends on a thing whose
  // purchase is already under way.
  for (const finger of [1, 2]) game.touch.begin(finger, point);
  for (const finger of [1, 2]) game.touch.end(finger, point);
  expect(request).toHaveBeenCalledOnce();
  await closeRewards();
});

test('the question whether to buy goes with its shop', async () => {
  const screen = await openPacks();
  game.touch.tap(cardOf(1103));
  await client.pass(() => open('rechargeGiftBuy').length);
  screen.destroy();
  expect(open('rechargeGiftBuy')).toEqual([]);
});

test('a card is punched once a day, and grows with the VIP level that it brings', async () => {
  rechargePrefab.show(2);
  await client.pass(() => open('monthlyCard').length === 2);
  const [patrol] = open('monthlyCard').map(({ node }) => node);
  const claim = patrol.find('_btnClaim')!;
  expect([claim.active, patrol.find('_btnBuy')!.active]).toEqual([false, true]);
  game.touch.tap(patrol.find('_btnBuy')!);
  await closeRewards();
  await client.pass(() => claim.active);
  const before = diamonds();
  game.touch.tap(claim);
  // The second tap must add nothing: the gain stays 100 + 5 for each VIP level, so 110 at level 2.
  game.touch.tap(claim);
  await closeRewards();
  const { vip } = AppMain.Invoke.userData.getVip();
  expect([diamonds() - before, claim.active]).toEqual([100 + vip * 5, false]);
  expect(AppMain.Invoke.userData.getCardDataInfo(1)?.recode).toEqual([0]);
});

test('a VIP pack is sold once, to whoever has the level and the diamonds', async () => {
  await client.give({ id: 3, num: 1000 });
  rechargePrefab.show(3);
  await client.pass(() => open('vip_item').length);
  const packs = () => AppMain.Invoke.userData.getUserInfo().commonCountData?.vipReceiveList ?? [];
  game.touch.tap(open('vip_item')[1].node.find('_btnBuy')!);
  await closeRewards();
  expect(packs()).toEqual([101]);
});

test('diamonds whose answer got lost have come once, and are shown as soon as the line is back', async () => {
  const screen = await openPacks();
  game.touch.tap(screen.find('_toggle3')!);
  await client.pass(() => cards().length === 6);
  const before = diamonds();
  // The tap is made while the answer gets lost; 120 diamonds in the end show that the purchase
  // counted once.
  await client.loseAnswer(() => game.touch.tap(cardOf(1001)));
  await closeRewards();
  expect(diamonds() - before).toBe(120);
});

test('an offer that ends on show gives way to the next, and the last one goes; nobody pays for one that doesn’t show', async () => {
  const now = AppMain.Invoke.userData.getServerTime();
  const offer = (time: number) => ({ time, buyCount: 0 });
  // Offer 3 ends after 60 s, offer 4 after an hour, so one can run out while the other still
  // stands.
  AppMain.Invoke.userData.setUserInfo({ giftMap: { 3: offer(now + 60_000), 4: offer(now + 3_600_000) } });
  const popup = await client.open('mainScene/prefabs/ActivityPrefab/specialGift/specialGift');
  expect(text('_labText', popup)).toBe('gift_after_battle');
  const request = vi.spyOn(AppMain.Invoke.Net, 'request').mockClear();
  // 10 s past the end of offer 3, but no frame has run yet, so the tap meets the popup before it
  // has changed.
  AppMain.Invoke.userData.setServerTime(now + 70_000);
  game.touch.tap(popup.find('_btnBuy')!);
  expect(request.mock.calls[0][1]).toMatchObject({ payId: 2071 });
  game.run(1);
  expect(text('_labText', popup)).toBe('gift_welcome');
  // Exactly the end of offer 4: with none left the popup must go.
  AppMain.Invoke.userData.setServerTime(now + 3_600_000);
  await client.pass(() => !popup.isValid);
});
