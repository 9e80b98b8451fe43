/*
 * Plays the campaign shop through a test client: the reminder count, a row refused for lack of
 * renown, the gift that raises renown, and the purchase that follows. The tests share one client
 * and one open shop, so the second needs the first to have run. The last test stands apart and
 * checks the points of the gauge's trace.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { tracePoints } from '../gauge/trace';
import { mainLineHelper } from '../state/mainLineHelper';

let client: Awaited<ReturnType<typeof startTestClient>>;
let shop: Node;

const folder = 'mainScene/prefabs/principalLinePrefab/';
/**
 * Gives undefined while no such screen is open, so it serves as a check and as a condition to wait
 * for.
 */
const shown = (screen: string) => game.root.getComponentsInChildren(screen)[0]?.node;
const text = (node: Node, name: string) => node.find(name)!.$Label.string;
const camps = () => shop.getComponentsInChildren('principalLineShopRightItem').map(({ node }) => node);
/**
 * Looked up again at each call, as redrawing may replace nodes. The rows of the camps follow one
 * another in one flat list.
 */
const goods = () => camps().flatMap(rowsOf);
const rowsOf = (camp: Node) => camp.getComponentsInChildren('principalLineShopSmallRightItem').map(({ node }) => node);
/**
 * This count adds up the new shop, a possible calming of space-time and the tasks that wait.
 */
const dot = () => ReminderProxy.getReminderCount(ReminderProfessionType.MAINLINECHAPTEREVENTS);

beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', { threadId: 10_010, level: 10 });
  // Fills the campaign's stores first, since the reminder count reads the thread from them.
  await new Promise((resolve) => mainLineHelper.getList(resolve));
  await client.give({ id: 67, num: 100 }, { id: 13, num: 40 });
});
afterAll(() => client.stop());

test('the way to the campaign tells of the new shop, until the player has seen it', async () => {
  const before = dot();
  expect(before).toBeGreaterThan(0);
  shop = await client.open(`${folder}principalLineShopPrefab`, 'Canvas');
  // Zero rows count as not ready, so this goes on until the list has some.
  await client.pass(() => goods().length);
  expect(dot()).toBe(before - 1);
});

test('what a camp is brought raises its renown as the dialog said, and opens its goods', async () => {
  // No renown has been gained yet, so the tap must not bring up the purchase dialog. The same row
  // is tapped again once the first camp's renown has risen.
  game.touch.tap(goods()[1].find('_ground')!);
  expect(shown('buyPrefab')).toBeUndefined();
  game.touch.tap(camps()[0].find('_btnAdd')!);
  await client.pass(() => shown('principalLineCampBuyPrefab'));
  const dialog = shown('principalLineCampBuyPrefab');
  game.touch.tap(dialog.find('_btnMax')!);
  // Ten of item 13 make one gift worth 5 renown: a bag of 40 gives 4 gifts, a cost of 40, a gain
  // of +20 and then 20/150 on the panel.
  const most = Math.floor(AppMain.Invoke.Bag.getPropertyCount(13) / 10);
  expect([text(dialog, '_txt_cost'), text(dialog, '_txt_gain')]).toEqual([`${most * 10}`, `+${most * 5}`]);
  game.touch.tap(dialog.find('_buy')!);
  await client.pass(() => !dialog.isValid);
  expect(text(camps()[0], '_txt_value')).toBe(`${most * 5}/150`);

  game.touch.tap(goods()[1].find('_ground')!);
  await client.pass(() => shown('buyPrefab'));
  game.touch.tap(shown('buyPrefab').find('_buy')!);
  // Waits for the dialog to close and the reward screen to open, so the bag is read after the
  // purchase.
  await client.pass(() => !shown('buyPrefab') && shown('getItems'));
  expect(AppMain.Invoke.Bag.getPropertyCount(67)).toBe(70);
});

test('the needle stands at the height of the wave and never below the base line', () => {
  expect(tracePoints(40)).toContainEqual([50, 48]);
  expect(tracePoints(40).at(-1)).toEqual([605, 128]);
  // Looks at the heights alone; exactly 0 is asked for, so a trace that hovers above the base line
  // fails as well.
  expect(Math.min(...tracePoints(0).map(([, y]) => y))).toBe(0);
});
