import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { COMBAT_DATA, GOLD } from '../../content/itemIds';
import { startTestClient } from '../app/startTestClient';
import { JumpManager } from '../data/jumps/JumpManager';
import { UNITS } from '../data/jumps/jumpIds';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { cardHelper } from './cardHelper';
import { torvikHeroDataPrefab } from './growth/torvikHeroDataPrefab';
import { torvikItem } from './roster/torvikItem';
import { pageViewType } from './unitPages';

let client: Awaited<ReturnType<typeof startTestClient>>;
let screen: Node;
let requests: ReturnType<typeof sent> | undefined;

beforeAll(async () => {
  client = await startTestClient();
  await client.give({ id: COMBAT_DATA, num: 20_000 }, { id: GOLD, num: 200_000 });
});
beforeEach(async () => {
  screen = await client.open('mainScene/prefabs/torvikPrefab/torvikPrefab');
  await client.pass(() => cards().length);
});
afterEach(() => {
  requests?.mockRestore();
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
});
afterAll(() => client.stop());

const cards = () => screen.getComponentsInChildren(torvikItem);
const chosen = () =>
  cards()
    .find(({ node }) => node.find('_img_select_bg')!.active)!
    .getData()!.idAlias;
const unit = (idAlias: string) => AppMain.Invoke.heroData.getMap(true)[idAlias];
const text = (name: string) => screen.find(name)!.$Label.string;
const sent = () => vi.spyOn(AppMain.Invoke.Net, 'request');
const levelUps = () =>
  requests!.mock.calls.filter(([route]) => route === 'game.heroHandler.heroUpLevel').map(([, message]) => message);

async function openFigures(): Promise<Node> {
  game.touch.tap(screen.find('_btn_develop')!);
  await client.pass(() => screen.getComponentsInChildren(torvikHeroDataPrefab).length);
  await client.pass(() => Number(text('_txt_level')) > 0);
  return screen.find('_btn_upgrade')!;
}

test('a tap buys one level; holding buys many with one request', async () => {
  const raise = await openFigures();
  const idAlias = chosen();
  const { level, combat = 0 } = unit(idAlias);
  requests = sent();
  game.touch.tap(raise);
  await client.pass(() => unit(idAlias).level === level + 1);
  expect(text('_txt_level')).toBe(String(level + 1));
  expect(unit(idAlias).combat).toBeGreaterThan(combat);

  const { x, y } = raise.toWorld({ x: 0, y: 0 });
  game.touch.begin(1, { x, y });
  game.run(0.55);
  for (let beat = 0; beat < 4; beat++) game.run(0.1);
  const shown = Number(text('_txt_level'));
  expect(shown).toBeGreaterThan(level + 2);
  expect(unit(idAlias).level).toBe(level + 1);
  game.touch.end(1, { x, y });
  await client.pass(() => unit(idAlias).level === shown);
  expect(levelUps()).toEqual([
    { heroId: idAlias, addLevel: 1 },
    { heroId: idAlias, addLevel: shown - level - 1 },
  ]);
});

test('after a refusal the page shows what the store has', async () => {
  const raise = await openFigures();
  const idAlias = chosen();
  const { level } = unit(idAlias);
  const { Net } = AppMain.Invoke;
  const request = Net.request.bind(Net);
  requests = sent().mockImplementation(((route: string, message: object, done: never) =>
    request(route as never, { ...message, addLevel: 999 } as never, done)) as never);
  const { x, y } = raise.toWorld({ x: 0, y: 0 });
  game.touch.begin(1, { x, y });
  game.run(0.55);
  for (let beat = 0; beat < 3; beat++) game.run(0.1);
  expect(Number(text('_txt_level'))).toBeGreaterThan(level);
  game.touch.end(1, { x, y });
  await client.pass(() => text('_txt_level') === String(level));
  expect(unit(idAlias).level).toBe(level);
});

test('a tap or a hold that nobody can pay for tells where more comes from', async () => {
  const raise = await openFigures();
  const owned = vi.spyOn(AppMain.Invoke.Bag, 'getPropertyCount').mockReturnValue(0);
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  const { x, y } = raise.toWorld({ x: 0, y: 0 });
  for (const seconds of [0.1, 0.8]) {
    game.touch.begin(1, { x, y });
    game.run(seconds);
    game.touch.end(1, { x, y });
  }
  expect(toast.mock.calls.map(([key]) => key)).toEqual(['ui_itemFrom', 'ui_itemFrom']);
  for (const spy of [owned, toast]) spy.mockRestore();
});

test('the lock shows at once and stays', async () => {
  const idAlias = chosen();
  game.touch.tap(screen.find('_btn_lock')!);
  expect(screen.find('_btn_lockCheck')!.active).toBe(true);
  await client.pass(() => unit(idAlias).lock === 1);
  game.touch.tap(screen.find('_btn_lockCheck')!);
  await client.pass(() => unit(idAlias).lock === 0);
});

test('a unit that has gone while its page was open gives way to another', async () => {
  await openFigures();
  const idAlias = chosen();
  AppMain.Invoke.heroData.delData(idAlias);
  Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', idAlias);
  await client.pass(() => chosen() !== idAlias);
  expect(Number(text('_txt_level'))).toBe(unit(chosen()).level);
});

test('a unit that arrives while the roster is open stands in it, and the chosen one stays chosen', async () => {
  game.touch.tap(cards()[1].node);
  const idAlias = chosen();
  const before = cards().length;
  await client.give({ id: 23401, num: 1 });
  await client.pass(() => cards().length === before + 1);
  expect(chosen()).toBe(idAlias);
});

test('the page that another screen names opens, though an older unit screen closes for it', async () => {
  const path = 'mainScene/prefabs/torvikPrefab/torvikPrefab';
  cardHelper.setTorvikJumpType(pageViewType.HeroHandBookCollect);
  JumpManager.jump(UNITS);
  const tab = () => AppMain.Invoke.Loader.findPrefabNode(path)?.find('_toggle4');
  await client.pass(() => tab()?.$Toggle.isChecked);
});

test('the reform page follows the arrows', async () => {
  await client.give({ id: 21501, num: 2 });
  const [raised] = AppMain.Invoke.heroData.getDatasById(21501);
  await new Promise<void>((done) => cardHelper.heroUpLevel(raised.idAlias, 1, done));
  Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateSelectHeroScollView', raised.idAlias);
  await openFigures();
  game.touch.tap(screen.find('_toggle3')!);
  const levelShown = () => screen.find('_waitingFor')?.$i18nLabel.params[0];
  await client.pass(() => levelShown() === 2);
  game.touch.tap(screen.find('_btn_next')!);
  await client.pass(() => levelShown() === 1);
});
