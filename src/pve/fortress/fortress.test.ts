/*
 * Checks against a running test client that a change of corridor reaches the open fortress screen
 * and the hub under it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import type { Node } from '../../engine/node/Node';
import { ENUM_PVE_TYPE } from '../pveHelper';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  // Set before any test, so that the player is far enough along for these screens.
  const far = { level: 60, threadId: 10_030 };
  await client.request('game.testHandler.setPlayer', far);
});
afterAll(() => client.stop());

const textOf = (screen: Node, name: string) => screen.find(name)!.$Label.string;

test('after the refresh hour the open screen and the hub below it show the next corridor', async () => {
  const hub = await client.open('mainScene/prefabs/pvePrefab/pvePrefab');
  const screen = await client.open('mainScene/prefabs/pveFortressAssault/pveFortressAssaultPrefab');
  const shown = () => [textOf(screen, '_labName'), textOf(hub.find(`_pveItem${ENUM_PVE_TYPE.FORT}`)!, '_labState1')];
  // Both labels fill in later, so the test waits until neither is empty.
  await client.pass(() => shown().every(Boolean));
  const [before] = shown();
  expect(shown()).toEqual([before, before]);
  await client.passTime(48);
  // An empty name would also differ from the old one, so both are required.
  await client.pass(() => shown().every((name) => name && name !== before));
  // One entry in the set means that both screens name the same corridor.
  expect(new Set(shown()).size).toBe(1);
});
