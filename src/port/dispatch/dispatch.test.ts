/*
 * Checks the order of the mission rows, the arithmetic of energy and the choice of a crew on fixed
 * input, then plays dispatch through the real screens of a test client. All tests share that
 * client and its player, so their order matters: the last one claims the two missions that the one
 * before it has started. Taps are followed by a wait for the state they should lead to, because
 * the screens and the player record change only later.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { tables } from '../../../content/index';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { ConfigTable } from '../../foundation/config/ConfigTable';
import { type CrewUnit, pickCrew } from './crew';
import { DispatchRules } from './DispatchRules';
import { dispatchHelper } from './dispatchHelper';
import { type DispatchRow, missionRows, OFFERED } from './missionRows';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', { level: 20 });
});
afterAll(() => client.stop());

/**
 * The assertion hides a null: a name that isn't found fails only where the node is used.
 */
const shown = (screen: Node, name: string) => screen.find(name)!;

test('finished missions come first, then offers, then who is out; the rarest first, then by number', () => {
  const now = AppMain.Invoke.userData.getServerTime();
  const rows = missionRows({
    eventList: [2, 14, 1, 13],
    processingList: [
      { eventId: 20, endTime: now + 60_000 },
      { eventId: 3, endTime: now },
      { eventId: 17, endTime: now - 5 },
    ],
  });
  // Mission 3 ends exactly now and already counts as finished.
  expect(rows.map(({ eventID }) => eventID)).toEqual([17, 3, 13, 14, 1, 2, 20]);
  // The index is the place in processingList, not in the sorted rows: 17 was started third and so
  // has 2. Offers have none.
  expect(rows.map(({ index }) => index)).toEqual([2, 1, undefined, undefined, undefined, undefined, 0]);
});

test('energy recovers up to the cap, at the pace that the server counts by', () => {
  // Built straight on the content tables, so the numbers below change with the rows of
  // dispatch_lev.
  const rules = new DispatchRules({ get: (name) => ConfigTable.of(tables[name] as never[]) as never });
  const from = { level: 1, point: 100, recoverTime: 0 };
  const minute = 60_000;
  expect(rules.at(from, 8 * minute).point).toBe(100);
  const later = rules.at(from, 24 * minute);
  // A point takes ten minutes here. After 24 minutes two have recovered, and recoverTime moves to
  // 20, not 24, so that the four minutes left over aren't lost.
  expect(later).toMatchObject({ point: 102, recoverTime: 20 * minute });
  expect(rules.at(later, 30 * minute).point, 'the minutes between count').toBe(103);
  // From 102 points at minute 20, one more step of ten minutes gives 30.
  expect(rules.timeOf(103, later)).toBe(30 * minute);
  // Time enough for far more than 20 points, but the cap of 120 ends it.
  expect(rules.at(from, 1e9).point).toBe(120);
});

test('a quick pick leaves the better units at home, and finds nobody where nobody fits', () => {
  const mission = dispatchHelper.rules.mission(9)!; // two units, four stars, camps 2 and 5
  const unit = (idAlias: string, race: number, star: number): CrewUnit => ({ idAlias, race, star });
  const all = [unit('a', 2, 6), unit('b', 5, 2), unit('c', 5, 4), unit('d', 2, 2), unit('e', 1, 5)];
  const picked = (...chosen: CrewUnit[]) => pickCrew(mission, all, chosen).map(({ idAlias }) => idAlias);
  // With nobody chosen, c is the lowest with four stars and also of camp 5, so d fills camp 2.
  // With a chosen the stars are met, and b, the lowest of camp 5, will do. With e chosen both
  // camps are still wanted, which makes three units for two places, so nothing is returned.
  expect([picked(), picked(all[0]), picked(all[3]), picked(all[4])]).toEqual([['c', 'd'], ['a', 'b'], ['d', 'c'], []]);
  // Only e has the stars, and it belongs to neither camp, so again three would be needed.
  expect(pickCrew(mission, [unit('b', 5, 2), unit('d', 2, 2), unit('e', 1, 5)])).toEqual([]);
});

test('from the list to the crew and out: the row counts down, the energy is spent, and the dot knows', async () => {
  const screen = await client.open('mainScene/prefabs/dispatchPrefab/dispatchPrefab');
  const before = dispatchHelper.getDispatchData();
  const rows = missionRows(before);
  // The first row that the units at home can fill; a crew of length 0 means that nobody fits.
  const index = rows.findIndex(
    ({ eventID }) => pickCrew(dispatchHelper.rules.mission(eventID)!, dispatchHelper.freeUnits()).length,
  );
  expect(ReminderProxy.getReminderCount(Kind.DispatchIsCanRed)).toBe(1);
  const list = shown(screen, '_scrollview');
  list.$ScrollViewE.scrollToIndex(index);
  await client.pass(() => true);
  game.touch.tap(shown(shown(list, String(index)), '_row'));
  const popup = () => game.root.find('dispatchDetailsPrefab');
  await client.pass(popup);
  await client.pass(() => true);
  // A free place calls a crew, as the button for that does.
  game.touch.tap(shown(shown(popup()!, '_place0'), '_slot'));
  game.touch.tap(shown(popup()!, '_btnStart'));
  await client.pass(() => !popup());
  const after = dispatchHelper.getDispatchData();
  // The array must match in length too, so exactly one mission is under way.
  expect(after.processingList).toMatchObject([{ eventId: rows[index].eventID }]);
  expect(after.point).toBe(before.point! - dispatchHelper.rules.mission(rows[index].eventID)!.cost);
  // Looked up under its old index: the row is expected to stay in its place while the list is
  // open, although missionRows puts those who are out last.
  const row = shown(list, String(index));
  expect([shown(row, '_running').active, shown(row, '_offered').active]).toEqual([true, false]);

  // The next crew leaves, but the answer is lost.
  await client.give({ id: dispatchHelper.energyItem, num: 100 });
  // Searched in the list's own data, since its order may differ from a fresh missionRows and the
  // index must name the row on screen.
  const open = (list.$ScrollViewE.getScrollviewDatas() as DispatchRow[]).findIndex(
    ({ type, eventID }) =>
      type === OFFERED && pickCrew(dispatchHelper.rules.mission(eventID)!, dispatchHelper.freeUnits()).length,
  );
  list.$ScrollViewE.scrollToIndex(open);
  await client.pass(() => true);
  game.touch.tap(shown(shown(list, String(open)), '_row'));
  await client.pass(popup);
  await client.pass(() => true);
  game.touch.tap(shown(popup()!, '_btnQuick'));
  await client.loseAnswer(() => game.touch.tap(shown(popup()!, '_btnStart')));
  // Two, not one or three: the server carried out the start whose answer was lost, and did so
  // once.
  expect(dispatchHelper.getDispatchData().processingList).toHaveLength(2);
  expect(popup()).toBeNull();
  // Here the list must equal freshly built rows, order included.
  expect(list.$ScrollViewE.getScrollviewDatas()).toEqual(missionRows(dispatchHelper.getDispatchData()));
});

test('one tap brings home what all crews have found, and sends nobody out', async () => {
  await client.passTime(24);
  const screen = await client.open('mainScene/prefabs/dispatchPrefab/dispatchPrefab');
  const button = shown(screen, '_btnAll');
  game.touch.tap(button);
  // A claimed mission leaves processingList, so the wait ends when no finished one is left in it.
  await client.pass(() => !dispatchHelper.getDispatchData().processingList?.some(dispatchHelper.isFinished));
  const popup = () => game.root.find('getItems');
  await client.pass(popup);
  popup()!.destroy();
  game.touch.tap(button);
  // With nothing left to claim, the same button brings only this message.
  await client.pass(() => client.toast() === 'port_noneDone');
  expect(dispatchHelper.getDispatchData().processingList).toEqual([]);
});
