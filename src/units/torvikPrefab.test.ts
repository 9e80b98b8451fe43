/*
 * Plays the unit screen in a running test client: touches go in through the engine, requests out
 * through the net layer, and the tests compare what the page shows with what the store holds. One
 * client serves them all, so levels, items and units that one test adds are still there for the
 * next, while the screen itself is opened anew before each. Answers come later than touches, so a
 * test waits with client.pass until a condition holds. What is expected right after a touch,
 * without such a wait, is what the page has to show by itself.
 */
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
import { connectorHelper } from '../net/connection/connectorHelper';
import { cardHelper } from './cardHelper';
import { torvikHeroDataPrefab } from './growth/torvikHeroDataPrefab';
import { torvikReformSkillItem } from './reform/torvikReformSkillItem';
import { torvikReformSkillPrefab } from './reform/torvikReformSkillPrefab';
import { torvikItem } from './roster/torvikItem';
import { pageViewType } from './unitPages';

let client: Awaited<ReturnType<typeof startTestClient>>;
let screen: Node;
/**
 * Set by the tests that watch or change requests; levelUps relies on it.
 */
let requests: ReturnType<typeof sent> | undefined;

beforeAll(async () => {
  client = await startTestClient({
    past: {
      tester({ user }) {
        user.reformData = { 201: { groupId: 201, level: 7 } };
      },
    },
  });
  // The level tests pay from these two.
  await client.give({ id: COMBAT_DATA, num: 20_000 }, { id: GOLD, num: 200_000 });
});
beforeEach(async () => {
  screen = await client.open('mainScene/prefabs/torvikPrefab/torvikPrefab');
  // The cards come some time after the screen. Without one of them chosen() would throw.
  await client.pass(() => cards().length);
});
afterEach(() => {
  // The spy sits on the Net that all tests share. Left in place, the altered request of the
  // refusal test would go on asking for 999 levels.
  requests?.mockRestore();
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
});
afterAll(() => client.stop());

const cards = () => screen.getComponentsInChildren(torvikItem);
/**
 * Reads the choice off the cards themselves, not out of the screen's fields. It throws when no
 * card at hand is marked.
 */
const chosen = () =>
  cards()
    .find(({ node }) => node.find('_img_select_bg')!.active)!
    .getData()!.idAlias;
const unit = (idAlias: string) => AppMain.Invoke.heroData.getMap(true)[idAlias];
/**
 * NaN while the label or its number is missing. NaN > 0 is false, so openFigures keeps waiting
 * until a real level stands there.
 */
const levelShown = () => Number(screen.find('_txt_level')?.$i18nLabel.params[0]);
const sent = () => vi.spyOn(AppMain.Invoke.Net, 'request');
const levelUps = () =>
  requests!.mock.calls.filter(([route]) => route === 'game.heroHandler.heroUpLevel').map(([, message]) => message);

/**
 * Goes to the growth page and waits twice, for the panel and then for its figures, before it hands
 * back the button that raises the level.
 */
async function openFigures(): Promise<Node> {
  game.touch.tap(screen.find('_btn_develop')!);
  await client.pass(() => screen.getComponentsInChildren(torvikHeroDataPrefab).length);
  await client.pass(() => levelShown() > 0);
  return screen.find('_btn_upgrade')!;
}

test('each tap buys one level, however quick; holding buys many with one request', async () => {
  const raise = await openFigures();
  const { x, y } = raise.toWorld({ x: 0, y: 0 });
  const idAlias = chosen();
  const { level, combat = 0 } = unit(idAlias);
  requests = sent();
  // Nothing is awaited between the two taps, so the second comes before the first answer has been
  // dealt with. Both must still count, as two requests of one level.
  for (let taps = 0; taps < 2; taps++) {
    game.touch.begin(1, { x, y });
    game.touch.end(1, { x, y });
  }
  await client.pass(() => unit(idAlias).level === level + 2);
  expect(levelShown()).toBe(level + 2);
  expect(unit(idAlias).combat).toBeGreaterThan(combat);

  // The finger stays down for 0.55 + 4 × 0.1 = 0.95 seconds. The page counts up meanwhile, and the
  // store still stands at level + 2.
  game.touch.begin(1, { x, y });
  game.run(0.55);
  for (let beat = 0; beat < 4; beat++) game.run(0.1);
  const shown = levelShown();
  expect(shown).toBeGreaterThan(level + 3);
  expect(unit(idAlias).level).toBe(level + 2);
  game.touch.end(1, { x, y });
  // Lifting the finger sends the whole run at once. From level 1 the taps lead to 3; if the hold
  // then shows 7, the last request carries 7 - 1 - 2 = 4.
  await client.pass(() => unit(idAlias).level === shown);
  expect(levelUps()).toEqual([
    { heroId: idAlias, addLevel: 1 },
    { heroId: idAlias, addLevel: 1 },
    { heroId: idAlias, addLevel: shown - level - 2 },
  ]);
});

test('who taps the arrow before the new level has come stays with the next unit', async () => {
  const raise = await openFigures();
  const idAlias = chosen();
  const { level } = unit(idAlias);
  game.touch.tap(raise);
  // Follows the tap on the button with no wait between, so the answer for the first unit finds the
  // second one chosen.
  game.touch.tap(screen.find('_btn_next')!);
  const next = chosen();
  expect(next).not.toBe(idAlias);
  // The empty lock matters as much as the level: while a request is still open, its answer could
  // yet pull the choice back.
  await client.pass(() => unit(idAlias).level === level + 1 && !connectorHelper.requestLock.size);
  expect([chosen(), levelShown()]).toEqual([next, unit(next).level]);
});

test('after a refusal the page shows what the store has', async () => {
  const raise = await openFigures();
  const idAlias = chosen();
  const { level } = unit(idAlias);
  const { Net } = AppMain.Invoke;
  // Taken before the spy replaces it; otherwise the altered request would call itself without end.
  const request = Net.request.bind(Net);
  requests = sent().mockImplementation(((route: string, message: object, done: never) =>
    request(route as never, { ...message, addLevel: 999 } as never, done)) as never);
  const { x, y } = raise.toWorld({ x: 0, y: 0 });
  game.touch.begin(1, { x, y });
  game.run(0.55);
  for (let beat = 0; beat < 3; beat++) game.run(0.1);
  // The number must have run ahead first, or its return to the old level below would prove
  // nothing.
  expect(levelShown()).toBeGreaterThan(level);
  game.touch.end(1, { x, y });
  await client.pass(() => levelShown() === level);
  expect(unit(idAlias).level).toBe(level);
});

test('a tap that nobody can pay for tells where more comes from; a hold says nothing', async () => {
  const raise = await openFigures();
  // Every item now counts as none, whatever the store holds.
  const owned = vi.spyOn(AppMain.Invoke.Bag, 'getPropertyCount').mockReturnValue(0);
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  const { x, y } = raise.toWorld({ x: 0, y: 0 });
  // 0.1 seconds make a tap and 0.8 a hold. One message for the two touches means that the hold
  // kept silent.
  for (const seconds of [0.1, 0.8]) {
    game.touch.begin(1, { x, y });
    game.run(seconds);
    game.touch.end(1, { x, y });
  }
  expect(toast.mock.calls.map(([key]) => key)).toEqual(['ui_itemFrom']);
  for (const spy of [owned, toast]) spy.mockRestore();
});

test('each tap on the lock turns it over at once, and so it stays', async () => {
  const idAlias = chosen();
  // Locks, unlocks and locks again with no answer in between, so the page has to follow the taps
  // and not the store.
  for (const name of ['_btn_lock', '_btn_lockCheck', '_btn_lock']) game.touch.tap(screen.find(name)!);
  expect(screen.find('_btn_lockCheck')!.active).toBe(true);
  await client.pass(() => !connectorHelper.requestLock.size);
  // Once all answers are in, neither of the earlier ones may have turned the lock back.
  expect([unit(idAlias).lock, screen.find('_btn_lockCheck')!.active]).toEqual([1, true]);
  // Leaves the unit unlocked for the tests that follow.
  game.touch.tap(screen.find('_btn_lockCheck')!);
  await client.pass(() => unit(idAlias).lock === 0);
});

test('a unit that has gone while its page was open gives way to another', async () => {
  await openFigures();
  const idAlias = chosen();
  // The store drops the unit without the page hearing of it; the event after it tells the roster.
  AppMain.Invoke.heroData.delData(idAlias);
  Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', idAlias);
  await client.pass(() => chosen() !== idAlias);
  expect(levelShown()).toBe(unit(chosen()).level);
});

test('a unit that arrives while the roster is open stands in it, and the chosen one stays chosen', async () => {
  // With the second card chosen, a kept choice can be told from a fall back to the first.
  game.touch.tap(cards()[1].node);
  const idAlias = chosen();
  const before = cards().length;
  await client.give({ id: 23401, num: 1 });
  await client.pass(() => cards().length === before + 1);
  expect(chosen()).toBe(idAlias);
});

test('when the last unit behind a filter has gone, the others come into sight', async () => {
  await client.give({ id: 26501, num: 1 });
  // Race and job together leave one card, so chosen() below names the unit just given.
  Event.emit(EventKeyEnum.TORVIKUPDATELISTSEL, 'setSelectRace', 6);
  Event.emit(EventKeyEnum.TORVIKUPDATELISTSEL, 'setSelectJob', AppMain.Invoke.Card.GetJobById(26501));
  await client.pass(() => cards().length === 1);
  await client.request('game.assemblyCenterHandler.resolveHero', { heroIds: [chosen()] });
  await client.pass(() => cards().length > 1);
  expect(unit(chosen())).toBeDefined();
});

test('training opens for whoever asks for it, though an older unit screen closes for it', async () => {
  const path = 'mainScene/prefabs/torvikPrefab/torvikPrefab';
  // Has to come before the jump, since the screen reads it once as it starts and then sets it
  // back.
  cardHelper.setTorvikJumpType(pageViewType.HeroHandBookInfo);
  JumpManager.jump(UNITS);
  const page = () => AppMain.Invoke.Loader.findPrefabNode(path)?.find('handbookCollectPrefab');
  await client.pass(page);

  // Ten of them help a type of unit. The others are offered only when those are used up.
  await client.give({ id: 1094, num: 12 });
  const amount = () => page()!.find('_editAmount')!.$EditBox.string;
  const chooseAll = () => game.touch.tap(page()!.find('_btnMax')!);
  game.touch.tap(page()!.find('_item3')!);
  chooseAll();
  // Something else comes meanwhile.
  await client.give({ id: 2, num: 1 });
  expect(amount()).toBe('10');
  game.touch.tap(page()!.find('_btn_use')!);
  // 12 given less 10 used leaves 2, and these are what the next choice of all must offer.
  await client.pass(() => AppMain.Invoke.Bag.getPropertyCount(1094) === 2);
  chooseAll();
  expect(amount()).toBe('2');
  const question = client.popup('handbookTipsPrefab');
  game.touch.tap(page()!.find('_btn_use')!);
  await question;
});

test('the reform page follows the arrows', async () => {
  // Two of the same unit, of which one is raised to level 2. The arrow leads from it to one of
  // level 1, and the page must tell the difference.
  await client.give({ id: 21501, num: 2 });
  const [raised] = AppMain.Invoke.heroData.getDatasById(21501);
  await new Promise<void>((done) => cardHelper.heroUpLevel(raised.idAlias, 1, done));
  Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateSelectHeroScollView', raised.idAlias);
  await openFigures();
  game.touch.tap(screen.find('_toggle3')!);
  const levelReached = () => screen.find('_waitingFor')?.$i18nLabel.params[0];
  await client.pass(() => levelReached() === 2);
  game.touch.tap(screen.find('_btn_next')!);
  await client.pass(() => levelReached() === 1);
});

test('whichever tier of a reform is tapped, it tells what the unit would get', async () => {
  const popup = await client.open('mainScene/prefabs/torvikPrefab/torvikReformSkillPrefab', 'Canvas');
  // Opened by itself, the popup has nobody to fill it, so the test hands it the unit.
  popup.getComponent(torvikReformSkillPrefab)!.setData({ type: 2, idAlias: chosen() });
  await client.pass(() => popup.getComponentsInChildren(torvikReformSkillItem).length);
  const tiers = popup.getComponentsInChildren(torvikReformSkillItem).slice(0, 2);
  const told = tiers.map(({ node }) => {
    game.touch.tap(node);
    return popup.find('_detail')!.find('_desc')!.$Label.string;
  });
  expect(told).toEqual(['trait_20107_text', 'trait_20107_text']);
});

test('whoever has grown deep in the roster is in sight on the way back', async () => {
  await client.give({ id: 21201, num: 40 });
  const owned = Object.keys(AppMain.Invoke.heroData.getMap(true)).length;
  // One past the last index, which scrolls to the very end.
  screen.find('_roster')!.find('_list')!.$ScrollViewE.scrollToIndex(owned);
  const last = cards().at(-1)!;
  game.touch.tap(last.node.find('_card')!);
  const { idAlias } = last.getData()!;
  game.touch.tap(await openFigures());
  await client.pass(() => unit(idAlias).level === 2);
  // chosen() finds marked cards only, so this also fails if the roster has come back without the
  // card of this unit.
  expect(chosen()).toBe(idAlias);
});
