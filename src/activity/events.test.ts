/*
 * Plays the activity screens against a test client: it opens a screen, taps nodes by name and then
 * checks data, popups or nodes. One client serves the whole run, so the tests depend on each
 * other's state and on their order. The level goes from 12 to 30, earlier claims stay, and the
 * last two tests push the clock on by 11 days and by four weeks, out of the week in which the
 * others find their events.
 */
import { maxBy } from 'es-toolkit';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { Label } from '../engine/text/Label';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { Thor } from '../foundation/ui/Thor';
import type { ActivityInfo } from '../net/protocol';
import { ActivityHelper } from './ActivityHelper';
import { ActivityType } from './activities';
import type { ActivityHost } from './hosts/ActivityHost';
import { activityPoster } from './hosts/activityPoster';
import { pilotgiftHelper } from './levelFund/pilotgiftHelper';
import { openServerLvUpHelper } from './levelRace/openServerLvUpHelper';
import { monthSignHelper } from './signIn/monthSignHelper';
import { allAchievements, taskGoal } from './tasks/taskLists';
import type { taskPrefab } from './tasks/taskPrefab';

const folder = 'mainScene/prefabs/ActivityPrefab/';
const diamonds = '3';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  // All events that are opened here run in this week.
  client = await startTestClient({ clock: () => Date.parse('2025-03-26T10:00:00Z') });
  await client.request('game.testHandler.setPlayer', { level: 12 });
});
afterAll(() => client.stop());

const have = () => AppMain.Invoke.Bag.getPropertyCount(diamonds);
/**
 * Reads anew at each call. An activity without data counts as nothing claimed, but the event
 * itself must be running.
 */
const claimedDays = () => {
  const event = ActivityHelper.getEnableActivityByType(ActivityType.sevenActivity)!;
  return ActivityHelper.getActivityData(event.type, event.activityId)?.exchangeArr ?? [];
};
const firstDoor = (screen: Node) => screen.find('_cabins')!.children[0];

test('a gift comes once: with two taps, and when its answer is lost', async () => {
  const host = await client.open(`${folder}limitTimeActivities/limitTimeActivities`);
  host.getComponent<ActivityHost>('ActivityHost')!.setData(ActivityType.sevenActivity);
  await client.pass(() => host.find('_cabins')?.children.length);
  // The popup is awaited from before the taps, so that it can't appear unnoticed.
  const gift = client.popup('getItems');
  // Both taps fall before an answer, and that answer is lost; the gift must still be shown and be
  // booked once.
  await client.loseAnswer(() => {
    game.touch.tap(firstDoor(host));
    game.touch.tap(firstDoor(host));
  });
  (await gift).destroy();
  expect(claimedDays()).toEqual([1]);
  const before = have();
  game.touch.tap(firstDoor(host));
  // The third tap should change nothing, so there is no condition to wait for.
  await client.pass(() => true);
  expect([claimedDays(), have()]).toEqual([[1], before]);
  host.destroy();
});

/**
 * Opens a host such as `wonderfulActivities/wonderfulActivities` and sets it to one type. The
 * panel inside may come later, so callers wait for a node of it before they tap.
 */
const openHost = async (screen: string, type: number) => {
  const host = await client.open(`${folder}${screen}/${screen}`);
  host.getComponent<ActivityHost>('ActivityHost')!.setData(type);
  return host;
};

test('a reward shows though its screen has closed meanwhile', async () => {
  const host = await openHost('wonderfulActivities', ActivityType.monthSign);
  await client.pass(() => host.find('_btnSign') && monthSignHelper.getActivityData());
  const rewards = client.popup('getItems');
  game.touch.tap(host.find('_btnSign')!);
  // The claim has to be in the data before the screen closes; the popup is taken only afterwards.
  await client.pass(() => monthSignHelper.getActivityData()?.status);
  host.destroy();
  (await rewards).destroy();
});

test('one tap claims one reward, also where others wait', async () => {
  await client.request('game.testHandler.setPlayer', { level: 30 });
  const host = await openHost('wonderfulActivities', ActivityType.pilotgift);
  await client.pass(() => host.find('_rows')?.children.length);
  const pouches = client.popup('getItems');
  game.touch.tap(host.find('_rows')!.children[1].find('_pouchFree')!);
  (await pouches).destroy();
  // `toMatchObject` compares arrays in full, so a further id beside 12 would fail.
  expect(pilotgiftHelper.getData()).toMatchObject({ exchangeArr: [12], exchangeArr2: [] });
  host.destroy();

  const { taskData } = AppMain.Invoke;
  const waiting = () => allAchievements().filter((id) => taskData.isEnableReceiveByTaskId(id)).length;
  const before = waiting();
  // With one achievement waiting, a single claim would prove nothing.
  expect(before).toBeGreaterThan(1);
  const tasks = await client.open('mainScene/prefabs/taskPrefab/taskPrefab');
  tasks.getComponent<taskPrefab>('taskPrefab')!.setInitOpenTask('achievement');
  await client.pass(() => tasks.find('_nodeTask')!.find('_btnClaim')?.activeInHierarchy);
  const achieved = client.popup('getItems');
  game.touch.tap(tasks.find('_nodeTask')!.find('_btnClaim')!);
  (await achieved).destroy();
  // With it the next step of its group may be there.
  expect(allAchievements().filter((id) => taskData.isReceiveByTaskId(id))).toHaveLength(1);
  tasks.destroy();
});

test('whoever comes too late for a copy reads how many are left', async () => {
  const host = await openHost('limitTimeOpenServerActivities', ActivityType.openServerLvUp);
  await client.pass(() => host.find('_floors')?.children.length);
  const [{ dataList }] = ActivityHelper.getActivitysInfoByType(ActivityType.openServerLvUp);
  const last = dataList.goals!.at(-1)!;
  // A made-up count for the last goal, which belongs to the first child of `_floors`. The final
  // wait relies on a renewed count being lower.
  openServerLvUpHelper.setItemBuyData({ [last.id]: 7777 });
  // Raises the level in the client's own data, not through `setPlayer`, to make the claim button
  // active.
  AppMain.Invoke.userData.setUserInfo({ level: last.value });
  await client.pass(() => host.find('_floors')!.children[0].find('_btnClaim')!.active);
  game.touch.tap(host.find('_floors')!.children[0].find('_btnClaim')!);
  // This wait is the check itself: it ends when the made-up count has been replaced.
  await client.pass(() => openServerLvUpHelper.copiesLeft(last) < 7777);
  // Back to the 30 that an earlier test set, since later ones share this user data.
  AppMain.Invoke.userData.setUserInfo({ level: 30 });
  host.destroy();
});

test('a task that can be claimed several times counts anew after each claim, and is full after the last', () => {
  const { taskData } = AppMain.Invoke;
  // `counted` runs on over the claims, at 10 each. 25 with 2 claimed leaves 5, 200 with 19 leaves
  // 10, and 200 with all 20 would leave 0 but is shown as full.
  const progress = (counted: number, receiveCount: number) => {
    taskData.mergeTaskList([
      { id: 720_001, type: 1004, progress: counted, totalProgress: 10, isReceive: receiveCount === 20, receiveCount },
    ]);
    return taskGoal(720_001, () => {}).progress;
  };
  expect([progress(25, 2), progress(200, 19), progress(200, 20)]).toEqual([
    [5, 10],
    [10, 10],
    [10, 10],
  ]);
});

test('the rules of an event can be read once its poster was tapped', async () => {
  const host = await openHost('limitTimeActivities', ActivityType.turnCardActivity);
  const help = () => host.find('_btnHelp')!.active;
  const posters = () => host.find('_scrollview')!.getComponentsInChildren(activityPoster);
  await client.pass(() => posters().length);
  // Without this check a help button that is there from the start would pass as well.
  expect(help()).toBe(false);
  const widest = maxBy(posters(), ({ $ui }) => $ui._poster.width)!;
  game.touch.tap(widest.$ui._poster);
  expect(help()).toBe(true);
  host.destroy();
});

test('the red dots of all that runs for everybody are in sight', async () => {
  await client.request('game.testHandler.setPlayer', { level: 30, threadId: 10_030 });
  const host = await client.open(`${folder}wonderfulActivities/wonderfulActivities`);
  const rail = host.find('_scrollview')!;
  // Waits for exactly eight posters, so that the height is measured with the rail complete.
  await client.pass(() => host.getComponentsInChildren(activityPoster).length === 8);
  // Content no taller than the rail needs no scrolling, so no poster lies out of view.
  expect(rail.getChildByName('content')!.height).toBeLessThanOrEqual(rail.height);
  host.destroy();
});

test('events that end while they are open say so and go', async () => {
  const said = vi.spyOn(TooltipText, 'i18nShow');
  const sevenDays = await client.open(`${folder}activity_seven/activity_seven`);
  // Sent while the screen is open, as its closing is what is tested. The clock stays 11 days ahead
  // for the test that follows.
  await client.request('game.testHandler.passTime', { hours: 24 * 11 });
  await client.pass(() => !sevenDays.isValid);
  expect(said).toHaveBeenCalledWith('7_activity57');
});

test('every event of the wheel has a panel that stands and draws itself', async () => {
  await client.request('game.testHandler.setPlayer', { level: 30 });
  const seen = new Set<number>();
  for (let week = 0; week < 4; week++) {
    await ActivityHelper.requestAllActivity();
    for (const screen of ['limitTimeActivities', 'limitTimeOpenServerActivities']) {
      const host = await client.open(`${folder}${screen}/${screen}`);
      const { listed } = host.getComponent<ActivityHost>('ActivityHost') as unknown as { listed: ActivityInfo[] };
      // A type met in an earlier week or on the other screen is not opened again.
      for (const { type, i18nTab } of listed.filter((one) => !seen.has(one.type))) {
        seen.add(type);
        host.getComponent<ActivityHost>('ActivityHost')!.setData(type);
        const panel = () => host.find('_NodeA')!.children.find(({ active }) => active)?.children[0];
        await client.pass(() => panel()?.getComponent(Thor)?.started);
        const title = panel()!.find('_labEvent')?.getComponent(Label)?.string;
        // A panel without `_labEvent` has no title to compare and passes.
        if (title !== undefined) expect(title).toBe(i18nTab);
      }
      host.destroy();
    }
    await client.passTime(24 * 7);
  }
  // Types that must have turned up within the four weeks; comparing the absent ones with an empty
  // list names them on failure.
  const ours = [202, 203, 501, 503, 504, 506, 508, 509, 511, 50_799, 506_999];
  expect(ours.filter((type) => !seen.has(type))).toEqual([]);
});
