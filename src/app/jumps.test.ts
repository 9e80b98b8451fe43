/*
 * Sends a test client through every row of the jump table and collects the places that fail to
 * open a screen, each with the toast shown instead. The client is first made a player of level 60
 * in a guild, so that such conditions don't shut a place. Failures gather in one list, so a single
 * run names them all.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { jump } from '../../content/tables/jumps';
import { JumpManager } from '../data/jumps/JumpManager';
import { AppMain } from '../foundation/AppMain';
import type { ScreenNode } from '../foundation/loader/LoaderManager';
import { layerOf } from '../foundation/loader/layers';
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

test('whoever is far enough gets to every place that items, tasks and notices lead to, and popups hide nothing', async () => {
  const [toasts, ...screens] = (['_nodeToast', '_nodeTop', '_nodeModal'] as const).map((name) => layerOf(name)!);
  const isOpen = () => screens.some(({ children }) => children.length);
  const shut: string[] = [];
  const isBlackAround = (node: ScreenNode) => node.TopFullScreen && node.getChildByName('popup');
  for (const { id, prefabPath } of jump) {
    JumpManager.jump(id);
    // Either a screen opens or a toast tells why not. Toasts have a layer of their own, which
    // `isOpen` leaves out.
    await client.pass(() => isOpen() || client.toast());
    if (!isOpen()) shut.push(`${prefabPath}: ${client.toast()}`);
    if (screens.some(({ children }) => children.some(isBlackAround))) shut.push(`${prefabPath}: a popup, not a screen`);
    // What stayed open would count as the screen of the next jump.
    for (const layer of [toasts, ...screens]) layer.destroyAllChildren();
  }
  expect(shut).toEqual([]);
}, 120_000);
