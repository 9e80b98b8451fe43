import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { ReminderProfessionType } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';
import { game } from '../engine/Game';
import type { BoundNode, Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { rechargePath, rechargePrefab } from './openShop';
import { OfferItem } from './rechargeGift/OfferItem';
import { rechargeGiftItem } from './rechargeGift/rechargeGiftItem';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const open = (component: string) => game.root.getComponentsInChildren(component);
const text = (name: string, within: Node) => (within.find(name) as BoundNode).$Label.string;
const cards = () => game.root.getComponentsInChildren(OfferItem).filter(({ node }) => node.activeInHierarchy);
const cardOf = (id: number) => cards().find(({ data }) => data?.id === id)!.node;
const left = (id: number) => cardOf(id).getComponent(rechargeGiftItem)!.levelBuy;
const diamonds = () => AppMain.Invoke.Bag.getPropertyCount(3);

async function openPacks(): Promise<Node> {
  const screen = await client.open(rechargePath);
  await client.pass(() => cards().length);
  return screen;
}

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
  expect([dot(), left(1101), free.find('_imgNullBg')!.active]).toEqual([0, 0, true]);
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

test('the first diamonds of a size count twice, and the VIP level follows what was paid', async () => {
  const screen = await openPacks();
  game.touch.tap(screen.find('_toggle3')!);
  await client.pass(() => true);
  const card = cardOf(1002);
  const isDoubled = () => card.find('_imgFirst')!.active;
  for (const [doubled, gain] of [
    [true, 600],
    [false, 330],
  ] as const) {
    const before = diamonds();
    expect(isDoubled()).toBe(doubled);
    game.touch.tap(card);
    await closeRewards();
    expect(diamonds() - before).toBe(gain);
  }
  expect(AppMain.Invoke.userData.getVip().vip).toBe(2);
});

test('packs are on sale again as soon as their period is over', async () => {
  await openPacks();
  expect(left(1101)).toBe(0);
  await client.passTime(24);
  game.run(1);
  expect(left(1101)).toBe(1);
});

test('one panel remains however often tabs are asked for, and a tab without a panel says so', async () => {
  const screen = await openPacks();
  rechargePrefab.show(1, 2);
  rechargePrefab.show(1, 3);
  await client.pass(() => cards().length);
  const content = screen.find('_NodeA')!;
  expect([open('rechargePrefab').length, content.children.length]).toEqual([1, 1]);
  expect(text('_labTitle', content)).toBe('recharge_monthly');

  const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  rechargePrefab.show(2);
  expect([toast.mock.lastCall, text('_labTitle', content)]).toEqual([['ui_notOpen'], 'recharge_monthly']);
});

test('two fingers on one thing buy it once', async () => {
  const screen = await openPacks();
  game.touch.tap(screen.find('_toggle3')!);
  await client.pass(() => true);
  // The cards have come in.
  game.run(1);
  const request = vi.spyOn(AppMain.Invoke.Net, 'request').mockClear();
  const point = cardOf(1002).toWorld();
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
