import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { ActivityHelper } from './ActivityHelper';
import { ActivityType } from './activities';
import type { ActivityHost } from './hosts/ActivityHost';

const folder = 'mainScene/prefabs/ActivityPrefab/';
const diamonds = '3';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await ask('game.testHandler.setPlayer', { level: 12 });
});
afterAll(() => client.stop());

const ask = (route: 'game.testHandler.setPlayer' | 'game.testHandler.passTime', message: object) =>
  new Promise((resolve) => AppMain.Invoke.Net.request(route, message as never, resolve));
const have = () => AppMain.Invoke.Bag.getPropertyCount(diamonds);
const claimedDays = () => {
  const event = ActivityHelper.getEnableActivityByType(ActivityType.sevenActivity)!;
  return ActivityHelper.getActivityData(event.type, event.activityId)?.exchangeArr ?? [];
};
const firstDoor = (screen: Node) => screen.find('_cabins')!.children[0];

test('a gift comes once: with two taps, and when its answer is lost', async () => {
  const host = await client.open(`${folder}limitTimeActivities/limitTimeActivities`);
  host.getComponent<ActivityHost>('ActivityHost')!.setData(ActivityType.sevenActivity);
  await client.pass(() => host.find('_cabins')?.children.length);
  await client.loseAnswer(() => {
    game.touch.tap(firstDoor(host));
    game.touch.tap(firstDoor(host));
  });
  expect(claimedDays()).toEqual([1]);
  const before = have();
  game.touch.tap(firstDoor(host));
  await client.pass(() => true);
  expect([claimedDays(), have()]).toEqual([[1], before]);
});

test('events that end while they are open say so and go', async () => {
  const said = vi.spyOn(TooltipText, 'i18nShow');
  const sevenDays = await client.open(`${folder}activity_seven/activity_seven`);
  await ask('game.testHandler.passTime', { hours: 24 * 11 });
  await client.pass(() => !sevenDays.isValid);
  expect(said).toHaveBeenCalledWith('7_activity57');
});
