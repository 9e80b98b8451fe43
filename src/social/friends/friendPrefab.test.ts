import { afterAll, beforeAll, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import { friendItem } from './friendItem';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', { level: 12 });
});
afterAll(() => client.stop());

test('with the last request answered, their dot goes', async () => {
  const dot = () => ReminderProxy.getReminderCount(Kind.FriendReq);
  // One of the server's captains asks on the first days.
  for (let days = 0; days < 9 && !dot(); days++) await client.passTime(24);
  await client.pass(dot);
  const screen = await client.open('mainScene/prefabs/friendPrefab/friendPrefab');
  game.touch.tap(screen.find('_tabRequests')!);
  await client.pass(() => screen.getComponentsInChildren(friendItem).some(({ hasContent }) => hasContent));
  game.touch.tap(screen.find('_btnRefuseAll')!);
  await client.pass(() => !dot() && !screen.find('_tabRequests')!.find('ReminderBadge')!.active);
});
