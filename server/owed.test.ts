import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { DIAMOND, LIMITED_TICKET, STAR_CORE } from '../content/itemIds';
import { letterOf } from '../content/letters';
import { items } from '../content/rows';
import { ActivityType } from '../src/activity/activities';
import { day } from '../src/foundation/tools/Calendar';
import { startServer } from './start';
import { TestPlayer } from './TestPlayer';

test('whoever comes from an older server gets what they had earned there, once', async () => {
  const monday = Date.parse('2025-02-24T06:00:00Z');
  let now = monday;
  const dataFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  const start = () => startServer({ dataFolder, pageFolder: join(dataFolder, 'page'), clock: () => now, utcOffset: 0 });
  let server = await start();
  const before = await TestPlayer.login(server.port, 'old hand');
  await before.request('game.userHandler.modifyUserData', { nickname: 'OldHand' });
  await before.request('game.testHandler.setPlayer', { level: 20, threadId: 10_030 });
  await before.request('game.testHandler.giveItems', { items: items([LIMITED_TICKET, 30]) });
  const build = (args: Record<string, unknown>) =>
    before.request('game.activityHandler.activitySendMsg', { type: ActivityType.limitBuild, args });
  for (const args of [{ num: 10 }, { num: 10 }, { num: 10 }, { reward: 10 }]) await build(args);
  await before.request('game.payHandler.pay', { payId: 1002 });
  await server.close();

  // The day after the event: nobody has sent what it still owed, and the best of it wore no frame.
  now = monday + 14 * day;
  const file = join(
    dataFolder,
    'players',
    (await readdir(join(dataFolder, 'players'))).find((name) => /json$/.test(name))!,
  );
  const record = JSON.parse(await readFile(file, 'utf8'));
  const { user, own } = record;
  delete own.hasOwed;
  own.lastDay = now - day / 24;
  own.scores = { [ActivityType.boosChallenge]: { [monday - day / 24]: { integral: 1e9, at: monday + 8 * day } } };
  own.mails.push({
    _id: '99',
    format: letterOf('guild_war'),
    params: [1],
    createTime: now,
    reward: [],
    receive: true,
    read: true,
  });
  user.heroStarMap = { ...user.heroStarMap, 25401: 10, 26401: 10 };
  user.heroFettersData = { starActiveCountMap: { 7: 4 } };
  await writeFile(file, JSON.stringify(record));

  const owing = [letterOf('compensation'), letterOf('left_behind')];
  server = await start();
  for (const _ of ['first', 'second']) {
    const player = await TestPlayer.login(server.port, 'old hand');
    expect(player.user.headframeMap).toEqual({ 3: 0, 4: 0 });
    expect(player.user['heroFettersData']).toMatchObject({ starActiveCountMap: { 7: 5 } });
    const { result } = await player.request('game.mailHandler.getMail', { type: 1 });
    const letters = result!.list.filter(({ format = 0 }) => owing.includes(format));
    expect(letters.map(({ reward }) => reward)).toEqual([
      items([DIAMOND, 30]),
      items([LIMITED_TICKET, 3], [STAR_CORE, 6]),
    ]);
  }
  await server.close();
  await rm(dataFolder, { recursive: true });
});
