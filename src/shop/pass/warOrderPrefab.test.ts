/*
 * Plays through the pass screen in a test client, by taps on its nodes. The one test is a chain:
 * buying a level, unlocking the lower belt and claiming a reward each build on the state left by
 * the step before, so the steps can't be reordered. After a tap it waits with client.pass for the
 * screen or the bag to show the result.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.stop());

/**
 * Searches the whole tree from the root, so popups outside the screen are found too.
 */
const open = (component: string) => game.root.getComponentsInChildren(component);
const label = (node: Node, name: string) => node.find(name)!.$Label.string;

test('levels are bought, the switch starts the lower belt, and a tap in haste takes a reward once', async () => {
  await client.give({ id: 3, num: 1000 });
  const screen = await client.open('mainScene/prefabs/warOrderPrefab/warOrderPrefab');
  // The tabs have to be there before the second one can be tapped.
  await client.pass(() => open('warOrderTagItemPrefab').length === 2);
  game.touch.tap(open('warOrderTagItemPrefab')[1].node.find('_ground')!);
  game.touch.tap(screen.find('_buyLevel')!);
  await client.pass(() => open('warOrderBuyPrefab').length);
  game.touch.tap(open('warOrderBuyPrefab')[0].node.find('_buy')!);
  // Waits for both the new level and the closed popup, as the next tap is meant for the screen
  // behind it.
  await client.pass(() => label(screen, '_labNext') === '2' && !open('warOrderBuyPrefab').length);

  game.touch.tap(screen.find('_unLock2')!);
  await client.pass(() => open('warOrderUnLockPrefab').length);
  game.touch.tap(open('warOrderUnLockPrefab')[0].node.find('_buy')!);
  // The unlock itself lifts the label from 2 to 12.
  await client.pass(() => label(screen, '_labNext') === '12' && !open('warOrderUnLockPrefab').length);
  expect(screen.find('_unLock2')!.active).toBe(false);
  // It brings no items, but VIP levels.
  await client.pass(() => open('vipUpgradePrefab').length);
  open('vipUpgradePrefab')[0].node.destroy();

  const tickets = () => AppMain.Invoke.Bag.getPropertyCount(1011);
  const before = tickets();
  const [first] = open('warOrderItemPrefab');
  // No await stands between the two taps, so the second follows before the test has waited for any
  // result of the first.
  game.touch.tap(first.node.find('_free')!);
  game.touch.tap(first.node.find('_free')!);
  await client.pass(() => tickets() > before);
  // The wait above ends at any gain; this pins it to a single ticket, so a reward counted twice by
  // then fails.
  expect(tickets() - before).toBe(1);
});
