import { afterAll, beforeAll, expect, test } from 'vitest';
import { jump } from '../../content/tables/jumps';
import { JumpManager } from '../data/jumps/JumpManager';
import { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { layerOf } from '../foundation/loader/layers';
import { features } from '../net/features';
import { serverListHelper } from '../net/serverListHelper';
import { startTestClient } from './startTestClient';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  // Some places open with the age of the server.
  await new Promise<void>((resolve) => serverListHelper.requestServerList('tester', resolve));
  await client.request('game.testHandler.setPlayer', { level: 60, threadId: 10_030 });
  await client.request('game.guildHandler.quickJoin', {});
  await client.pass(() => AppMain.Invoke.guildData.getData());
});
afterAll(() => {
  serverListHelper.serverList = [];
  return client.stop();
});

test('a part of the player record that a red dot reads has it counted anew when it comes', () => {
  const { userData } = AppMain.Invoke;
  const record = userData.getUserInfo();
  const read = new Set<string | symbol>();
  const noted = new Proxy(record, { get: (_, part) => read.add(part) && Reflect.get(record, part) });
  Object.assign(userData, { getUserInfo: () => noted });
  for (const kind of Object.values(ReminderProfessionType)) ReminderProxy.getReminderCount(Number(kind));
  Reflect.deleteProperty(userData, 'getUserInfo');
  expect(read).toContain('tradeData');
  const silent = Object.entries(features.recordParts).flatMap(([part, heard]) => (heard ? [] : part));
  expect(
    silent.filter((part) => read.has(part)),
    'change the dots that read them in `recordParts` of src/app/sessionFeatures.ts',
  ).toEqual([]);
});

test('whoever is far enough gets to every place that items, tasks and notices lead to', async () => {
  const [toasts, ...screens] = (['_nodeToast', '_nodeTop', '_nodeModal'] as const).map((name) => layerOf(name)!);
  const isOpen = () => screens.some(({ children }) => children.length);
  const shut: string[] = [];
  for (const { id, prefabPath } of jump) {
    JumpManager.jump(id);
    await client.pass(() => isOpen() || client.toast());
    if (!isOpen()) shut.push(`${prefabPath}: ${client.toast()}`);
    for (const layer of [toasts, ...screens]) layer.destroyAllChildren();
  }
  expect(shut).toEqual([]);
}, 120_000);
