import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { day } from '../../src/foundation/tools/Calendar';
import { startServer } from '../start';
import { TestPlayer } from '../TestPlayer';

test('others see a title as long as it lasts, though its owner never comes back', async () => {
  const [champion, days] = [12, 7];
  let now = Date.parse('2025-03-12T10:00:00Z');
  const dataFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  const start = () => startServer({ dataFolder, pageFolder: join(dataFolder, 'page'), clock: () => now });
  const first = await start();
  const { userId } = (await TestPlayer.login(first.port, 'raven')).user;
  await first.close();
  const award = { userId, name: 'award', details: { title: champion } };
  await mkdir(join(dataFolder, 'deeds'), { recursive: true });
  await writeFile(join(dataFolder, 'deeds', '99.json'), JSON.stringify(award));

  const server = await start();
  const owner = await TestPlayer.login(server.port, 'raven');
  await owner.request('game.userHandler.modifyUserData', { nickname: 'Raven', title: champion });
  owner.cut();
  const other = await TestPlayer.login(server.port, 'magpie');
  const seen = async () => (await other.request('game.currencyHandler.getUserInfo', { userId: userId! })).result!.title;
  expect(await seen()).toBe(champion);
  now += days * day;
  await expect.poll(seen, { timeout: 5000 }).toBe(0);
  await server.close();
  await rm(dataFolder, { recursive: true });
});
