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

const folder = 'mainScene/prefabs/ActivityPrefab/';
const diamonds = '3';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', { level: 12 });
});
afterAll(() => client.stop());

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
  host.destroy();
});

test('events that end while they are open say so and go', async () => {
  const said = vi.spyOn(TooltipText, 'i18nShow');
  const sevenDays = await client.open(`${folder}activity_seven/activity_seven`);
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
      for (const { type, i18nTab } of listed.filter((one) => !seen.has(one.type))) {
        seen.add(type);
        host.getComponent<ActivityHost>('ActivityHost')!.setData(type);
        const panel = () => host.find('_NodeA')!.children.find(({ active }) => active)?.children[0];
        await client.pass(() => panel()?.getComponent(Thor)?.started);
        const title = panel()!.find('_labEvent')?.getComponent(Label)?.string;
        if (title !== undefined) expect(title).toBe(i18nTab);
      }
      host.destroy();
    }
    await client.passTime(24 * 7);
  }
  const ours = [202, 203, 501, 503, 504, 506, 508, 509, 511, 50_799, 506_999];
  expect(ours.filter((type) => !seen.has(type))).toEqual([]);
});
