import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { torvikUpStarPrefab } from './torvikUpStarPrefab';

const FALCON = 23401;
const COOK = 23502;
let client: Awaited<ReturnType<typeof startTestClient>>;
let page: Node;

beforeAll(async () => {
  client = await startTestClient();
  await client.give({ id: FALCON, num: 6 }, { id: COOK, num: 1 });
  page = await client.open('mainScene/prefabs/torvikPrefab/torvikUpStarPrefab', 'Canvas');
});
afterAll(() => client.stop());

const falcons = () => AppMain.Invoke.heroData.getDatasById(FALCON);
const show = (id: number) =>
  page.getComponent(torvikUpStarPrefab)!.setData(AppMain.Invoke.heroData.getDatasById(id)[0].idAlias);
const text = (within: string, name: string) => page.find(within)!.find(name)!.$Label.string;
/** As a finger does it, wherever the button stands by then. */
const touch = (name: string) => {
  const at = page.find(name)!.toWorld();
  game.touch.begin(1, at);
  game.touch.end(1, at);
};

test('two taps in haste on "Quick add" use nothing up; the star comes when it is asked for', async () => {
  show(FALCON);
  game.run(0.5);
  const before = falcons().length;
  for (let taps = 0; taps < 2; taps++) {
    touch('_btn_oneAdd');
    game.run(0.15);
  }
  expect([text('_cost1', '_count'), text('_cost2', '_count')]).toEqual(['2/2', '3/3']);
  game.run(0.5);
  expect(falcons()).toHaveLength(before);
  touch('_btn_oneAdd');
  await client.pass(() => falcons().length < before);
  expect(falcons().map(({ star }) => star)).toContain(5);
});

test('the page shows what a unit needs though it isn’t there, until the player turns to another camp', () => {
  show(COOK);
  game.run(0.5);
  expect([text('_cost1', '_count'), page.find('_img_upStar')!.active]).toEqual(['0/1', true]);
  game.touch.tap(page.find('_node_race1')!);
  expect([page.find('_img_upStar')!.active, page.find('_img_bigGuide')!.active]).toEqual([false, true]);
});
