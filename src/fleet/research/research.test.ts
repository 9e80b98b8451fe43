/*
 * Follows the research lab from its opening to the third workstation, with a test server behind
 * the client. The tests share one player and lean on what the earlier ones left: two researches
 * started in the first are looked at in the second, one is finished in the third and the other in
 * the fourth. Reminder dots are checked along the way, since they follow the same state.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { DIAMOND, GOLD, RESEARCH_NOTE, UNIT_DATA } from '../../../content/itemIds';
import { testClock } from '../../../server/startTestServer';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { getItems } from '../../home/items/rewards/getItems';
import type { Message, RouteName } from '../../net/protocol';
import { reserchHelper } from './reserchHelper';

const folder = 'mainScene/prefabs/reserchPrefab/';
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => {
  // The reward popup is kept from opening, so that it can't lie over the lab.
  vi.spyOn(getItems, 'show')
    .mockClear()
    .mockImplementation(() => {});
});
afterAll(() => client.stop());

const owned = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
const ask = async <R extends RouteName>(route: R, message: Message<R>) => (await client.request(route, message)).code;
const shown = (screen: Node, name: string) => screen.find(name)!;
const dot = (kind: Kind) => ReminderProxy.getReminderCount(kind);
/** Lets the game's clock run; the server's stands still. */
const wait = (ms: number) => vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValue(testClock() + ms);

test('the lab opens with the captain’s level; notes set a workstation going, and nobody is served twice', async () => {
  await client.give({ id: RESEARCH_NOTE, num: 20 }, { id: GOLD, num: 900_000 }, { id: DIAMOND, num: 500 });
  // Below the needed level the server refuses with 612, and no dot lures the player to the lab.
  expect([await ask('game.researchHandler.start', { grade: 1 }), dot(Kind.ReserchCan)]).toEqual([612, 0]);
  await ask('game.testHandler.setPlayer', { level: 21 });
  expect(dot(Kind.ReserchCan)).toBe(1);

  const screen = await client.open(`${folder}reserchPrefab`);
  game.touch.tap(shown(screen, '_btnStart'));
  await client.pass(() => reserchHelper.getWorks()[0].grade);
  // One research of grade 1 costs 2 of the 20 notes, and the single start leaves the second
  // workstation idle.
  expect([owned(RESEARCH_NOTE), reserchHelper.getWorks()[1].grade]).toEqual([18, 0]);
  game.touch.tap(shown(screen, '_btnAll'));
  await client.pass(() => reserchHelper.getWorks()[1].grade);
  expect(owned(RESEARCH_NOTE)).toBe(16);
  // Both workstations are busy now, so a further start must fail without taking notes.
  expect(await ask('game.researchHandler.start', { grade: 1 })).not.toBe(200);
  expect(owned(RESEARCH_NOTE)).toBe(16);
  screen.destroy();
});

test('a research that ends while the player looks on costs nothing any more; too early the server says no', async () => {
  expect(await ask('game.researchHandler.receive', {})).not.toBe(200);
  const { rules } = reserchHelper;
  const [work] = reserchHelper.getWorks();
  // Started units of time count in full: 1 ms left rounds up to one unit, for 1 diamond, while at
  // the end itself nothing is left and the price is empty.
  expect(rules.finishPrice(work, work.endTime - 1)).toEqual([{ id: DIAMOND, num: 1 }]);
  expect(rules.finishPrice(work, work.endTime)).toEqual([]);
  expect(dot(Kind.ReserchComplete)).toBe(0);
  // Half an hour ahead is enough for the research to end on the client's clock; the clock is put
  // back so the next test still finds time to pay for.
  const clock = wait(1_800_000);
  expect(dot(Kind.ReserchComplete)).toBe(1);
  clock.mockRestore();
});

test('finishing at once pays for the time that is left, and gives what was promised', async () => {
  const [blue, diamonds] = [owned(UNIT_DATA[0]), owned(DIAMOND)];
  const [work] = reserchHelper.getWorks();
  // The price is worked out first, because finishing resets the workstation and its end time.
  const [price] = reserchHelper.rules.finishPrice(work, AppMain.Invoke.userData.getServerTime());
  // Workstations are numbered from 1 here, so this one is `getWorks()[0]`.
  const rewards = await new Promise((done) => reserchHelper.finishNow(1, done));
  expect(rewards).toEqual([{ id: UNIT_DATA[0], num: 2 }]);
  expect([owned(UNIT_DATA[0]) - blue, diamonds - owned(DIAMOND)]).toEqual([2, price.num]);
  expect(reserchHelper.getWorks()[0]).toEqual({ grade: 0, endTime: 0 });
});

test('experiments follow the lab; claimed ones open the next workstation', async () => {
  const [first] = reserchHelper.getExperiments();
  await client.pass(() => AppMain.Invoke.taskData.isEnableReceiveByTaskId(first));
  expect([dot(Kind.ReserchTask), dot(Kind.ReserchLock)]).toEqual([1, 0]);
  expect(await ask('game.researchHandler.openSlot', {})).not.toBe(200);

  await client.give({ id: RESEARCH_NOTE, num: 50 }, { id: DIAMOND, num: 500 });
  // A workstation can ask for a level as well as for claimed experiments, so both are provided.
  await ask('game.testHandler.setPlayer', { level: 22 });
  for (let count = 0; count < 4; count++) {
    if (count) await ask('game.researchHandler.start', { grade: 1 });
    // The first round finishes the research still running in workstation 2; the other three start
    // one in workstation 1 and finish it. With the one from the test before, that makes five.
    await ask('game.researchHandler.finishNow', { slot: count ? 1 : 2 });
  }
  const { taskData } = AppMain.Invoke;
  const reached = () => reserchHelper.getExperiments().filter((id) => taskData.isEnableReceiveByTaskId(id));
  await client.pass(() => reached().length === 2);
  // Reaching an experiment is not enough: only claimed ones count towards the next workstation.
  await ask('game.taskHandler.receive', { taskIds: reached() });
  await client.pass(() => dot(Kind.ReserchLock));
  expect(await ask('game.researchHandler.openSlot', {})).toBe(200);
  expect(reserchHelper.getWorks()).toHaveLength(3);
});
