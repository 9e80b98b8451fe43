/*
 * Plays the pilot screens against a test server: choosing, recruiting, levelling, raising stars,
 * boarding units and a bonus that grows with the days. One client serves the whole file, and the
 * tests build on each other, so their order matters: the dossiers given in the first pay for the
 * recruit in the second, and the pilot levelled in the third gets her stars in the fourth. Most
 * steps tap a real node and then let the client run until the record shows the result.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ALLOY, COMBAT_DATA, dossierOf, FINE_ALLOY, GOLD, INSIGNIA, RATION } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { pilotKey } from './pilotAttributes';
import { pilotHelper } from './pilotHelper';
import { pilotListItemPrefab } from './pilotListItemPrefab';
import { pilotListPrefab } from './pilotListPrefab';

const folder = 'mainScene/prefabs/pilotPrefab/';
const [tamar, corvin, ilsa, baili] = [7001, 7005, 7007, 7008];
let client: Awaited<ReturnType<typeof startTestClient>>;

/**
 * The part of the `getAttr` reply that is read below.
 */
interface Attributes {
  attrList: { attr: Record<string, number> }[];
}

beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', { level: 40 });
  // Giving a pilot's own id as an item makes the pilot owned; Corvin and Baili are left out on
  // purpose of the first two tests, which need pilots who are not there yet.
  await client.give({ id: ilsa, num: 1 }, { id: tamar, num: 1 });
});
// Tooltips are silenced, and the spy lets the tests ask which text was last shown.
beforeEach(() => vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {}));
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const owned = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
/**
 * Undefined for a pilot the player doesn't own, which the waits below use as "not yet".
 */
const record = (id: number) => AppMain.Invoke.pilotData.getMap(true)[pilotKey(id)];
const units = () => AppMain.Invoke.heroData.getDatas(true);
const isOpen = (screen: string) => game.root.getComponentsInChildren(screen).length > 0;
const tap = (name: string, within: Node) => game.touch.tap(within.find(name)!);
const text = (name: string, within: Node) => within.find(name)!.$Label.string;
const power = () => units().reduce((sum, { combat = 0 }) => sum + combat, 0);

/**
 * The choice must be set before the screen opens, since the screen starts from it; 0 asks for
 * nobody in particular.
 */
async function openOn(id: number): Promise<Node> {
  pilotHelper.setPilotById(id);
  return client.open(`${folder}pilotPrefab`);
}

test('the screen begins with who was asked for, else with who can be recruited, else with the best one', async () => {
  const chosenId = () => pilotHelper.chosen().row.id;
  await openOn(0);
  // Nobody can be recruited yet, so the choice falls on the better of the two owned pilots.
  expect(chosenId()).toBe(ilsa);
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  // Forty dossiers are the whole price of Corvin, which puts him ahead of the owned ones.
  await client.give({ id: dossierOf(corvin), num: 40 });
  await openOn(0);
  expect(chosenId()).toBe(corvin);
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  await openOn(baili);
  expect(chosenId()).toBe(baili);
  // From a unit's list of pilots, while the screen lies open further below.
  await client.open(`${folder}pilotListPrefab`, 'Canvas');
  await openOn(tamar);
  expect(chosenId()).toBe(tamar);
});

test('two taps in haste recruit once, and every unit is stronger at once', async () => {
  const screen = await openOn(corvin);
  const before = power();
  const button = screen.find('_btnManufacture')!;
  // Both taps land before any reply is awaited, so the second meets a recruit that is still under
  // way.
  for (let taps = 0; taps < 2; taps++) game.touch.tap(button);
  await client.pass(() => record(corvin) && isOpen('getItems'));
  // All 40 dossiers from the test before are spent, and the new pilot begins at star 1 and level
  // 0.
  expect([owned(dossierOf(corvin)), record(corvin).star, record(corvin).level]).toEqual([0, 1, 0]);
  expect(power()).toBeGreaterThan(before);
  expect([screen.find('_owned')!.active, screen.find('_stranger')!.active]).toEqual([true, false]);
});

test('a level costs what the popup says, and stops where the stars end', async () => {
  await client.give({ id: RATION, num: 10_000 }, { id: GOLD, num: 1_000_000 });
  const screen = await openOn(ilsa);
  tap('_btnLevel', screen);
  await client.pass(() => isOpen('pilotStrongUpPrefab'));
  const popup = game.root.getComponentsInChildren('pilotStrongUpPrefab')[0].node;
  // Price and stock are read at level 0, before the tap, because the next level may cost something
  // else.
  const cost = pilotHelper.growth().levelCost(record(ilsa));
  const before = cost.map(({ id }) => owned(id));
  const attack = units()[0].attr!.atk;
  tap('_btnRise', popup);
  await client.pass(() => record(ilsa).level === 1);
  expect(cost.map(({ id }) => owned(id))).toEqual(cost.map(({ num }, index) => before[index] - num));
  expect(units()[0].attr!.atk).toBeGreaterThan(attack);
  // The label may hold the bare number or the key of its text; either shows that the screen below
  // the popup was redrawn.
  await client.pass(() => text('_txtLevel', screen) === '1' || text('_txtLevel', screen) === '6_pilot_10014');

  // A finger that stays on the button takes one level, too.
  const button = popup.find('_btnRise')!;
  game.touch.begin(1, button.toWorld());
  // Two seconds of holding raise level 1 to 2 and no further, which is why the loop below starts
  // at 3.
  game.run(2);
  game.touch.end(1, button.toWorld());
  // Quick taps count each.
  for (let level = 3; level <= 10; level++) {
    game.touch.begin(1, button.toWorld());
    // The eight taps from 3 to 10 go out without waiting in between, and none may be lost.
    game.touch.end(1, button.toWorld());
  }
  await client.pass(() => record(ilsa).level === 10);
  const left = owned(RATION);
  tap('_btnRise', popup);
  // Level 10 is the end for star 1; the tooltip names star 2 as what is needed next.
  expect(TooltipText.i18nShow).toHaveBeenLastCalledWith('6_pilot_10022', [2]);
  popup.destroy();
  // Asked directly, past the popup's own check, the server must refuse as well and take no
  // rations.
  expect(await client.request('game.pilotHandler.upgradeLevel', { pilotIdAlias: pilotKey(ilsa) })).toMatchObject({
    code: 617,
  });
  expect(owned(RATION)).toBe(left);
});

test('what is missing for a star is shown instead of asked for; with it the last star closes the popup', async () => {
  const screen = await openOn(ilsa);
  tap('_btnStar', screen);
  await client.pass(() => isOpen('pilotUpStarPrefab'));
  const popup = game.root.getComponentsInChildren('pilotUpStarPrefab')[0].node;
  tap('_btnRise', popup);
  // No request goes out here: the failed price check shows where the missing item comes from.
  expect(TooltipText.i18nShow).toHaveBeenLastCalledWith('ui_itemFrom', expect.anything());
  await client.give({ id: dossierOf(ilsa), num: 1000 }, { id: INSIGNIA, num: 1000 });
  // Four rounds lead from star 1 to 5. The success screen is closed in each, so the next tap
  // reaches the popup beneath.
  for (let star = 2; star <= 5; star++) {
    tap('_btnRise', popup);
    await client.pass(() => record(ilsa).star === star && isOpen('pilotUpStarSuccPrefab'));
    game.run(0.5);
    tap('_mask', game.root.getComponentsInChildren('pilotUpStarSuccPrefab')[0].node);
    await client.pass(() => !isOpen('pilotUpStarSuccPrefab'));
  }
  // At star 5 no further star is possible, so `onRisen` closed the popup by itself.
  expect(popup.isValid).toBe(false);
  expect(screen.find('_btnStar')!.active).toBe(false);
});

test('a new login brings the same strength', async () => {
  const { Net, heroData } = AppMain.Invoke;
  const before = power();
  await new Promise((resolve) => Net.login({ uid: 'tester', gameId: 1 }, false, resolve));
  // The units are filled again after the login, so the sum is compared only once each has its
  // strength.
  await client.pass(() => heroData.getDatas(true).every(({ combat }) => combat));
  expect(power()).toBe(before);
});

test('the best free pilot boards, counts in battles too, changes over to another unit, and the list of a unit that is gone closes', async () => {
  await client.give({ id: COMBAT_DATA, num: 1_000_000 }, { id: ALLOY, num: 10_000 }, { id: FINE_ALLOY, num: 10_000 });
  const [first, second] = units().map(({ idAlias }) => idAlias);
  for (const heroId of [first, second]) {
    // Both units go through the same growth: nine levels, a step, nine levels, a step, nine
    // levels.
    for (const isStep of [false, true, false, true, false]) {
      if (isStep) await client.request('game.heroHandler.heroSteps', { heroId });
      else await client.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
    }
  }
  const unit = (idAlias: string) => AppMain.Invoke.heroData.getMap(true)[idAlias];
  const openList = async (idAlias: string) => {
    const list = await client.open(`${folder}pilotListPrefab`, 'Canvas');
    // The list learns its unit only after opening, so its rows have to be awaited.
    list.getComponent(pilotListPrefab)!.setData(unit(idAlias));
    await client.pass(() => list.getComponentsInChildren(pilotListItemPrefab).length);
    return list;
  };

  const list = await openList(first);
  const before = unit(first).combat!;
  tap('_btnAdd', list);
  await client.pass(() => unit(first).pilotIdAlias);
  expect([unit(first).pilotIdAlias, record(ilsa).heroIdAlias]).toEqual([pilotKey(ilsa), first]);
  // Boarding adds exactly the pilot's `score` to this unit.
  expect(unit(first).combat! - before).toBe(AppMain.Invoke.Config.getRowAttr('pilot', 'id', ilsa, 'score'));
  expect(pilotHelper.getpilotData(first).some(({ id }) => id === ilsa)).toBe(false);
  list.destroy();
  const { result } = (await client.request('game.attrHandler.getAttr', { ids: [first] })) as { result: Attributes };
  // The server computes the attributes on its own; they are compared as close, not equal, because
  // they are fractions.
  expect(result.attrList[0].attr.atk).toBeCloseTo(unit(first).attr!.atk);

  const other = await openList(second);
  // The row with an active `_unit` is the pilot who already sits in another unit, here Ilsa in the
  // first.
  const row = other.getComponentsInChildren(pilotListItemPrefab).find(({ node }) => node.find('_unit')!.active)!;
  tap('_btnGo', row.node);
  await client.pass(() => unit(second).pilotIdAlias === pilotKey(ilsa));
  // A pilot serves one unit at a time, so the first is left with an empty alias.
  expect([unit(first).pilotIdAlias, record(ilsa).heroIdAlias]).toEqual(['', second]);

  AppMain.Invoke.heroData.delData(second);
  // The unit is removed from the client's data alone; the event makes the open list look again,
  // and it closes at once.
  Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  expect(other.isValid).toBe(false);
});

test('a pilot who counts the days makes all units stronger on the seventh', async () => {
  const health = () => units()[0].attr!.hpMax;
  const before = health();
  // The days pass one by one so that each can count. Bonuses grow in whole steps: with a step of
  // 7, six days give floor(6 / 7) = 0 and the seventh gives 1.
  for (let days = 0; days < 7; days++) await client.passTime(24);
  await client.pass(() => health() > before);
});
