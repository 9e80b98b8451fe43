/*
 * Plays the star-up page by touch against a test client. The tests share one client and one open
 * page, and the given units, the open tab and the main unit carry over from one test to the next,
 * so their order matters.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { torvikUpStarItem } from './torvikUpStarItem';
import { torvikUpStarPrefab } from './torvikUpStarPrefab';

const FALCON = 23401;
const COOK = 23502;
const FLUTE = 24401;
const HERMIT = 21401;
let client: Awaited<ReturnType<typeof startTestClient>>;
let page: Node;

beforeAll(async () => {
  client = await startTestClient();
  await client.give({ id: FALCON, num: 6 }, { id: COOK, num: 1 });
  page = await client.open('mainScene/prefabs/torvikPrefab/torvikUpStarPrefab', 'Canvas');
});
afterAll(() => client.stop());

const falcons = () => AppMain.Invoke.heroData.getDatasById(FALCON);
/**
 * Reads the first unit of this type without a check, so the unit has to be given before it is
 * shown.
 */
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
  // The first tap fills both costs and changes the word on the button. The second comes 0.15
  // later, while the button still rests, and must not ask for the star.
  for (let taps = 0; taps < 2; taps++) {
    touch('_btn_oneAdd');
    game.run(0.15);
  }
  expect([text('_cost1', '_count'), text('_cost2', '_count')]).toEqual(['2/2', '3/3']);
  game.run(0.5);
  // Both counts are full, yet no unit is gone: choosing uses nothing up until the star is asked
  // for.
  expect(falcons()).toHaveLength(before);
  touch('_btn_oneAdd');
  await client.pass(() => falcons().length < before);
  expect(falcons().map(({ star }) => star)).toContain(5);
});

/** Also below the result of the last star. */
const tap = (name: string) => game.touch.tap(page.find(name)!);

test('a unit that can’t rise now gives way to the list; a chosen one stays while the player looks at other camps', async () => {
  const isChosen = () => [page.find('_img_upStar')!.active, page.find('_img_bigGuide')!.active];
  show(COOK);
  // setData() leaves the page without a main unit when the given one can't rise, so the guide
  // stands where the foot would be.
  expect(isChosen()).toEqual([false, true]);
  await client.give({ id: FLUTE, num: 6 });
  show(FLUTE);
  game.run(0.5);
  tap('_btn_oneAdd');
  tap('_node_race1');
  expect([...isChosen(), text('_cost1', '_count')]).toEqual([true, false, '2/2']);
});

test('what quick add has left open is chosen by hand: its button comes back with the next change', async () => {
  await client.give({ id: HERMIT, num: 2 });
  tap('_node_race0');
  // Lets go of the main unit left by the test before. Otherwise the tap on the row below would
  // offer that unit as material instead of making it the main unit.
  tap('_node_model');
  const row = () =>
    page.getComponentsInChildren(torvikUpStarItem).find(({ $ui }) => $ui._icon.$itemIconPrefab.getData().id === HERMIT);
  await client.pass(row);
  game.touch.tap(row()!.node);
  // The wait begins before the tap that opens the dialog. The dialog comes because one of the two
  // units is the main one, which leaves a single copy where two are needed.
  const offer = client.popup('Confirm');
  tap('_btn_oneAdd');
  (await offer).destroy();
  const isThere = () => [page.find('_btn_oneAdd')!.active, page.find('_btn_oneUnAdd')!.active];
  // At 1/2 the choice is neither empty nor complete, so fill() hides quick add and leaves the
  // button that lets all go. Using that one runs showCosts() again, which brings quick add back.
  expect([text('_cost1', '_count'), ...isThere()]).toEqual(['1/2', false, true]);
  tap('_btn_oneUnAdd');
  expect(isThere()).toEqual([true, false]);
});
