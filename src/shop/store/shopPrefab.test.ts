/*
 * Buys in the item shops through their screens, with hasty taps, lost answers and a refresh that
 * turns from free to paid. The tests share one client and leave the shop open: the second one taps
 * goods in the shop that the first has opened, and the last destroys the screens before it starts.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { shopPrefab } from '../openShop';
import { shop_item } from './shop_item';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.stop());

const open = (component: string) => game.root.getComponentsInChildren(component);
/**
 * Finds a cell by the goods it shows, not by its position; it throws if none shows them.
 */
const cell = (goodsId: number) => {
  const cells = game.root.getComponentsInChildren(shop_item);
  return cells.find((one) => (one as unknown as { data: { goodsId: number } }).data?.goodsId === goodsId)!.node;
};

test('what is free wears a dot until it is taken, and each purchase asks how many', async () => {
  const dot = () => ReminderProxy.getReminderCount(ReminderProfessionType.ShopExistFree);
  shopPrefab.show(1);
  // The dot needs the shop's list as well: until that has come `hasFreeGoods` says no.
  await client.pass(() => open('shop_item').length && dot());
  const diamonds = () => AppMain.Invoke.Bag.getPropertyCount(3);
  const before = diamonds();
  for (const [goodsId, price] of [
    [1, 0],
    [3, 60],
  ]) {
    game.touch.tap(cell(goodsId).find('_goods')!);
    await client.pass(() => open('buyPrefab').length);
    const buy = open('buyPrefab')[0].node.find('_buy')!;
    // In haste.
    game.touch.tap(buy);
    // The second tap must not buy again: the price is counted once.
    game.touch.tap(buy);
    await client.pass(() => open('getItems').length && !open('buyPrefab').length);
    expect(before - diamonds()).toBe(price);
    game.run(1);
    game.touch.tap(open('getItems')[0].node.find('_mask')!);
    await client.pass(() => !open('getItems').length);
  }
  // Goods 1 were free and are taken, so nothing free is left in the shop.
  expect(dot()).toBeFalsy();
  expect(cell(1).find('_gone')!.active).toBe(true);
});

test('a purchase whose answer is lost is told when the line is back, and its question goes', async () => {
  const before = AppMain.Invoke.Bag.getPropertyCount(3);
  game.touch.tap(cell(3).find('_goods')!);
  await client.pass(() => open('buyPrefab').length);
  await client.loseAnswer(() => game.touch.tap(open('buyPrefab')[0].node.find('_buy')!));
  await client.pass(() => open('getItems').length && !open('buyPrefab').length);
  // 60, not 120: the purchase counted once although its answer was lost.
  expect(before - AppMain.Invoke.Bag.getPropertyCount(3)).toBe(60);
});

test('new goods whose answer is lost lie on the shelf when the line is back', async () => {
  await client.request('game.testHandler.setPlayer', { level: 80, threadId: 10030 });
  shopPrefab.show(4);
  const button = () => open('shopPrefab')[0].node.find('_btnRefresh')!;
  await client.pass(() => button().active);
  await client.loseAnswer(() => game.touch.tap(button()));
  // The free refresh is used up, so its button goes even though the answer to the tap was lost.
  await client.pass(() => !button().active);
});

test('whoever goes on tapping where the free refresh was pays for none', async () => {
  for (const { node } of open('shopPrefab')) node.destroy();
  // A new day, so that the free refresh used up by the test before is due again.
  await client.passTime(24);
  shopPrefab.show(4);
  const shop = () => open('shopPrefab')[0]?.node;
  const isShown = (name: string) => shop()?.find(name)?.activeInHierarchy && !Wait.isShown;
  await client.pass(() => isShown('_btnRefresh'));
  const before = AppMain.Invoke.Bag.getPropertyCount(3);
  // The point is kept rather than the button, so later taps land there whatever button has taken
  // the place.
  const place = shop().find('_btnRefresh')!.toWorld();
  const tap = () => {
    // A sooner one would count as hasty.
    game.run(1);
    game.touch.begin(1, place);
    game.touch.end(1, place);
  };
  tap();
  await client.pass(() => isShown('_btnPaidRefresh'));
  tap();
  tap();
  // A request of its own gives a wrongly paid refresh time to be answered before the diamonds are
  // counted.
  await client.request('game.userHandler.getClientData', { key: [] });
  expect(before - AppMain.Invoke.Bag.getPropertyCount(3)).toBe(0);
});
