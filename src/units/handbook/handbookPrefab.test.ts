/*
 * Runs the handbook against a test client: paging through units, claiming a reward, and opening
 * the book where a reward waits. The tests share one client and one open book and depend on their
 * order. The second works on the page that the first left open, and the third replaces the book
 * with a new one.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { assets } from '../../engine/assets/assets';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { getItems } from '../../home/items/rewards/getItems';
import { HandBookState } from './handbookData';
import { handbookHelper } from './handbookHelper';
import { handbookInfoPrefab } from './handbookInfoPrefab';
import { handbookItem } from './handbookItem';

let client: Awaited<ReturnType<typeof startTestClient>>;
let book: Node;

beforeAll(async () => {
  client = await startTestClient();
  await assets.loadBundle('bundleHero3d');
  book = await client.open('mainScene/prefabs/handbookPrefab/handbookPrefab');
  // Cards appear some time after the prefab is open, so the tests start only once there is at
  // least one.
  await client.pass(() => cards().length);
});
afterAll(() => client.stop());

/**
 * Looked up anew at each call, because the last test puts another node into `book`.
 */
const cards = () => book.getComponentsInChildren(handbookItem);
const pages = () => game.root.getComponentsInChildren(handbookInfoPrefab);
const stateOf = (id: number) => AppMain.Invoke.handbookData.getHandBookState(id);
/**
 * The cast reaches the card's data, which its type doesn't let a test read.
 */
const idOf = (card: handbookItem) => (card as never as { data: { config: never } }).data.config;

test('a card leads to its page; the arrows go round the list, one step at a time', async () => {
  game.touch.tap(cards()[0].node.find('_card')!);
  await client.pass(() => pages().length && pages()[0].node.find('_tabInfo'));
  const page = pages()[0].node;
  const name = () => page.find('_labName')!.$Label.string;
  const first = name();
  // Two taps in quick succession must count as one step. From the first card that step leads round
  // to the last one.
  game.touch.tap(page.find('_btn_front')!);
  game.touch.tap(page.find('_btn_front')!);
  await client.pass(() => name() !== first);
  const last = name();
  // The page takes the next step only after a pause. A single step forward then has to bring back
  // the first name, which it couldn't if both earlier taps had counted.
  await new Promise((resolve) => setTimeout(resolve, 510));
  game.touch.tap(page.find('_btn_next')!);
  await client.pass(() => name() === first);
  expect(last).not.toBe(first);
});

test('a reward is claimed on the page, and the card knows it afterwards', async () => {
  const page = pages()[0].node;
  const { id } = idOf(cards()[0]) as { id: number };
  expect(stateOf(id)).toBe(HandBookState.rewardWaits);
  game.touch.tap(page.find('_btn_claim')!);
  await client.pass(() => stateOf(id) === HandBookState.claimed);
  expect(page.find('_btn_claim')!.active).toBe(false);
  await client.pass(() => game.root.getComponentsInChildren(getItems).length);
  pages()[0].close();
  // The card behind the page drops its mark without the book being opened again.
  await client.pass(() => !cards()[0].node.find('_img_heroNew')!.active);
});

test('where a reward waits the book opens', async () => {
  const { Config, handbookData } = AppMain.Invoke;
  const last = rowsOf(Config, 'heroIndex').at(-1)!.id;
  await client.give({ id: last, num: 1 });
  for (const id of Object.keys(handbookData.getHandBookInfo().heroCountMap ?? {}).map(Number)) {
    // Claims the reward of each other owned type, so that only the last row of the table still has
    // one waiting.
    if (id !== last) await client.request('game.atlasHandler.receive', { heroId: id });
  }
  // Scrolling to a reward happens when a book starts, so the old one goes and a new one is opened.
  book.destroy();
  await new Promise<void>((resolve) => handbookHelper.load(resolve));
  book = await client.open('mainScene/prefabs/handbookPrefab/handbookPrefab');
  const marked = () => cards().filter(({ node }) => node.find('_img_heroNew')!.activeInHierarchy);
  await client.pass(() => marked().length);
  expect(marked().map((card) => (idOf(card) as { id: number }).id)).toEqual([last]);
});
