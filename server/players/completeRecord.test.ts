/*
 * Has a server write a player's file, strips its `own` by hand to a few fields, and plays on with
 * a second server on the same folder. The first one is closed before the edit, since player files
 * are read at the start.
 */
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { Message, RouteName } from '../../src/net/protocol';
import { startServer } from '../start';
import { TestPlayer } from '../TestPlayer';

test('a player whose file is older than most of the game plays on', async () => {
  const dataFolder = await mkdtemp(join(tmpdir(), 'older-'));
  const start = () => startServer({ dataFolder, pageFolder: join(dataFolder, 'page') });
  let server = await start();
  (await TestPlayer.login(server.port, 'veteran')).cut();
  await server.close();

  const file = join(dataFolder, 'players', (await readdir(join(dataFolder, 'players')))[0]);
  const record = JSON.parse(await readFile(file, 'utf8'));
  // Whatever else belongs in `own` has to come from `completeRecord`; `user`, `bag` and `notes`
  // stay as the server wrote them.
  const { lastDay, lastLogin, giftCodes, orders, things } = record.own;
  const campaign = { recodeMap: {}, campMap: { 1: 30 }, waveValue: 5 };
  await writeFile(
    file,
    JSON.stringify({ ...record, own: { lastDay, lastLogin, giftCodes, orders, things, campaign } }),
  );

  server = await start();
  const player = await TestPlayer.login(server.port, 'veteran');
  const ask = async <R extends RouteName>(route: R, message: Message<R>) => {
    const { code, result } = await player.request(route, message);
    expect(code, route).toBe(200);
    return result!;
  };
  // `backCount` isn't in the file. The defaults are filled in inside `campaign` too, so it becomes
  // 0 while `campMap` keeps its 30; a plain spread of `own` would leave it out.
  expect(await ask('game.threadHandler.getList', {})).toMatchObject({ model: { ...campaign, backCount: 0 } });
  expect(await ask('game.userHandler.sign', {})).toMatchObject({ signCount: 1 });
  await ask('game.friendHandler.getRequests', {});
  await ask('game.mailHandler.getMail', { type: 0 });
  player.cut();
  await server.close();
  await rm(dataFolder, { recursive: true });
});
