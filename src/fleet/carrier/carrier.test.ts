/*
 * Plays the carrier's features through a test client: promotion, training, ships and their skills,
 * tactics, knowledge and command, and the reminders that lead there. Most steps send a request and
 * then compare what the client's own data says with the goods spent. All tests share one client
 * and its player, so what one test gives, spends or raises is still there for the next, and their
 * order matters.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { COMMAND_MANUAL, DIAMOND, GOLD, HULL_PLATE, STAR_CHART, TACTICS_MANUAL } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import type { Message, RouteName } from '../../net/protocol';
import { carrierHelper } from './carrierHelper';
import { commanderHelper } from './study/commanderHelper';

const folder = 'mainScene/prefabs/carrierPrefab/';
let client: Awaited<ReturnType<typeof startTestClient>>;

// The player is lifted to level 40 before the tests, so that the level is no obstacle to them.
beforeAll(async () => {
  client = await startTestClient();
  await ask('game.testHandler.setPlayer', { level: 40 });
});
afterAll(() => client.stop());

const owned = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
const carrier = () => AppMain.Invoke.carrierData;
/**
 * Gives back only the answer's code; 200 is success, and refusals are tested by their being
 * something else.
 */
const ask = async <R extends RouteName>(route: R, message: Message<R>) => (await client.request(route, message)).code;
const shown = (screen: Node, name: string) => screen.find(name)!;

test('who lacks the charts is told where they are; with them the captain rises, is paid once, and the fleet is stronger', async () => {
  const popup = await client.open(`${folder}carrierCaptain/carrierTeamCaptainStepPrefab`, 'Canvas');
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  // A newcomer has what the first rank costs.
  expect(await ask('game.shipHandler.upStep', {})).toBe(200);
  // The first promotion has used up the charts, so this tap ends at the price check, and the hint
  // about where to find the item takes the place of a request.
  game.touch.tap(shown(popup, '_btnStep'));
  expect(toast.mock.lastCall?.[0]).toBe('ui_itemFrom');
  await client.give({ id: STAR_CHART, num: 8 });
  // Measured after the gift and before the tap, so that the differences below belong to this one
  // promotion.
  const [power, diamonds, step] = [carrierHelper.combat, owned(DIAMOND), carrier().getStep()];
  game.touch.tap(shown(popup, '_btnStep'));
  // The tap only starts the request; the test has to wait until the new rank has arrived.
  await client.pass(() => carrier().getStep() === step + 1);
  // The 8 charts are gone and 150 diamonds have come in, once and not twice.
  expect([owned(STAR_CHART), owned(DIAMOND) - diamonds]).toEqual([0, 150]);
  expect(carrierHelper.combat).toBeGreaterThan(power);
  popup.destroy();
});

test('training takes the plates that the lessons up to the next level cost, and no more', async () => {
  await client.give({ id: HULL_PLATE, num: 100 });
  const plates = owned(HULL_PLATE);
  await ask('game.shipHandler.train', { toNextLevel: false });
  // The lesson taken singly counts towards the level: this request pays only for the rest, and
  // both together cost 5 plates.
  await ask('game.shipHandler.train', { toNextLevel: true });
  expect(carrier().getCarrierInfo()).toMatchObject({ level: 2, lessons: 0 });
  expect(plates - owned(HULL_PLATE)).toBe(5);
});

test('a ship is activated, then its skill, then that is taken into battle; the rank opens the second one', async () => {
  await client.give({ id: HULL_PLATE, num: 500 });
  // The skill is refused as long as its ship hasn't been activated, although there are plates
  // enough.
  expect(await ask('game.shipHandler.openSkill', { techId: 3, skillId: 31 })).not.toBe(200);
  await ask('game.shipHandler.openTech', { techId: 3 });
  await ask('game.shipHandler.openSkill', { techId: 3, skillId: 31 });
  // Opening a skill doesn't put it to use: it only raises the reminder below, until useSkill gives
  // it a place.
  expect(carrierHelper.skillsOf(3)).toEqual([]);
  expect(ReminderProxy.getReminderCount(Kind.CarrierUseSingleSkill, 31)).toBe(1);
  await ask('game.shipHandler.useSkill', { techId: 3, skillId: 31 });
  expect(carrierHelper.skillsOf(3)).toEqual([{ id: 31, pos: 1 }]);
  const plates = owned(HULL_PLATE);
  expect(await ask('game.shipHandler.openSkill', { techId: 3, skillId: 32 })).not.toBe(200);
  // A refusal must not cost anything.
  expect(owned(HULL_PLATE)).toBe(plates);
});

test('a reset tactic gives back every manual of its levels, and stays activated', async () => {
  await client.give({ id: TACTICS_MANUAL, num: 200 });
  await ask('game.shipHandler.openTactics', { id: 2 });
  // Counted after the activation, whose price the reset doesn't return.
  const manuals = owned(TACTICS_MANUAL);
  const power = carrierHelper.combat;
  // Four upgrades lead from level 1 to 5 and take 30 manuals; the reset has to bring back exactly
  // these.
  for (let level = 1; level < 5; level++) await ask('game.shipHandler.upTactics', { id: 2 });
  expect([carrier().getTacticsLevel(2), manuals - owned(TACTICS_MANUAL)]).toEqual([5, 30]);
  expect(carrierHelper.combat).toBeGreaterThan(power);
  await ask('game.shipHandler.resetTactics', { id: 2 });
  expect([carrier().getTacticsLevel(2), owned(TACTICS_MANUAL)]).toEqual([1, manuals]);
});

test('knowledge strengthens all units at once; command opens behind its top, and a reset gives all back', async () => {
  await client.give({ id: COMMAND_MANUAL, num: 50_000 }, { id: GOLD, num: 90_000_000 });
  const power = AppMain.Invoke.userData.getPlayerTotalCombat();
  await new Promise<void>((resolve) => {
    commanderHelper.upgradeKnowledge({ type: 2 }, () => resolve());
  });
  expect(AppMain.Invoke.userData.getPlayerTotalCombat()).toBeGreaterThan(power);
  // Refused while the knowledge isn't at its top yet, even with plenty of manuals and gold.
  expect(await ask('game.commandKnowledgeHandler.upgradeCommand', { type: 1 })).not.toBe(200);
  for (const type of [1, 2, 3]) {
    // The request itself is the loop's condition: it goes on raising this type until the first
    // refusal, so the body can stay empty.
    while ((await ask('game.commandKnowledgeHandler.upgradeKnowledge', { type })) === 200);
  }
  // Taken once the knowledge is complete, since the reset of the command returns only what the
  // command has cost.
  const before = [owned(COMMAND_MANUAL), owned(GOLD)];
  for (let level = 0; level < 3; level++) await ask('game.commandKnowledgeHandler.upgradeCommand', { type: 1 });
  commanderHelper.buildLists();
  expect(commanderHelper.getCommanderListData()[0]).toMatchObject({ lev: 3, select: true });
  expect(await ask('game.commandKnowledgeHandler.resetCommand', { type: 1 })).toBe(200);
  expect([owned(COMMAND_MANUAL), owned(GOLD)]).toEqual(before);
  // After the reset there is nothing left to give back, and a second one is refused with its own
  // code.
  expect(await ask('game.commandKnowledgeHandler.resetCommand', { type: 1 })).toBe(2208);
});

test('the tabs of the studies lead to their pages', async () => {
  const screen = await client.open(`${folder}commander/knowledgePrefab`);
  for (const [tab, page] of [
    ['_tab1', '_knowledge'],
    ['_tab2', '_commands'],
  ]) {
    game.touch.tap(shown(screen, tab));
    // Compares the whole list of visible pages, so a page left open behind the other would fail as
    // well.
    expect(['_knowledge', '_commands'].filter((name) => shown(screen, name).active)).toEqual([page]);
  }
});

test('what the carrier leads to asks for nobody before it opens', async () => {
  const dots = () =>
    [Kind.CarrierReinforce, Kind.CarrierTacticsPage].map((kind) => ReminderProxy.getReminderCount(kind));
  // Lowers the level that the earlier tests relied on. At 12 both reminders are silent, at 16 each
  // of them counts one.
  await ask('game.testHandler.setPlayer', { level: 12 });
  expect(dots()).toEqual([0, 0]);
  await ask('game.testHandler.setPlayer', { level: 16 });
  expect(dots()).toEqual([1, 1]);
});
