/*
 * Plays through a restart after which the file of one player is gone and that of another is older
 * than the guild that lists its owner. Three players enter the ladder and join a guild, the server
 * closes, the files are changed, and a new server starts on the same folder with a later clock.
 * The remaining two log in again and see what ladder, guild and friends have made of it.
 */
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { DIAMOND } from '../content/itemIds';
import { day, minute } from '../src/foundation/tools/Calendar';
import { startServer } from './start';
import { TestPlayer } from './TestPlayer';

test('files of players may go, or come out of a backup: ladder, guild and friends go on, and who has risen without a name stays', async () => {
  const dataFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  // The server reads its time from here, so the test moves days ahead without waiting.
  let now = Date.parse('2026-03-05T09:00:00Z');
  const start = () => startServer({ dataFolder, pageFolder: dataFolder, clock: () => now, utcOffset: 0 });
  let server = await start();
  const login = (uid: string) => TestPlayer.login(server.port, uid, 101);
  let [ann, ben, cat] = [await login('ann'), await login('ben'), await login('cat')];
  for (const player of [ann, ben, cat]) {
    await player.request('game.testHandler.setPlayer', { level: 30, threadId: 10_020 });
    expect((await player.request('game.pvpQualifyingHandler.enterGroup', { group: 1 })).code).toBe(200);
  }
  await ann.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 500 }] });
  const founding = { name: 'TeaBreak', flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 } as const;
  await ann.request('game.guildHandler.create', founding);
  const { guildId } = ann.user;
  const players = join(dataFolder, 'players');
  // The dash belongs to the search: without it, id 12 would also find the file of 123.
  const fileOf = async ({ user }: TestPlayer) =>
    join(players, (await readdir(players)).find((file) => file.startsWith(`${user.userId}-`))!);
  // Taken before ben applies to the guild, so that the file put back later has no guild in it.
  const backup = await readFile(await fileOf(ben));
  for (const player of [ben, cat]) await player.request('game.guildHandler.apply', { guildId: guildId! });
  await cat.request('game.guildBuildHandler.donate', {});
  const annId = ann.user.userId!;
  await ann.request('game.friendHandler.add', { userIds: [cat.user.userId!] });
  // The files are exchanged only while no server runs that could write them again.
  await server.close();

  await rm(await fileOf(ann));
  await writeFile(await fileOf(ben), backup);
  now += 2 * day;
  server = await start();
  // The clock stood at 09:00:00 when the server started, and the next full minute after that is
  // 09:01:00, when the gone are looked for.
  now += minute;
  [ben, cat] = [await login('ben'), await login('cat')];
  // That work runs beside the requests, so the list is asked for until it has been done.
  await expect
    .poll(async () => (await cat.request('game.pvpQualifyingHandler.getList', { bRefresh: true })).result?.rank)
    .toBe(152);
  await cat.request('game.guildHandler.getMyGuild', {});
  const { userMap } = cat.pushes('on_guild_data').at(-1) as { userMap: Record<string, { position: number }> };
  expect(userMap[annId]).toBeUndefined();
  expect(userMap[cat.user.userId!].position).toBe(1);
  // Nobody waits any more for an answer that can't be given.
  const friendsOfCat = () => cat.request('game.friendHandler.getList', {});
  // Captains ask from then on.
  await friendsOfCat();
  const { list } = (await cat.request('game.friendHandler.getRequests', {})).result!;
  // Compared with the list and not with a fixed number, as it doesn't matter here how many
  // captains ask. A request counted but not listed would show.
  expect((await friendsOfCat()).result!.requestNum).toBe(list.length);
  // His file knows nothing of the guild, which knows him.
  expect(ben.user.guildId).toBe(0);
  await ben.request('game.guildHandler.getMyGuild', {});
  // The elements are evaluated in order, so `guildId` is read before ben leaves.
  expect([ben.user.guildId, (await ben.request('game.guildHandler.leave', {})).code]).toEqual([guildId, 200]);
  expect((await cat.request('game.guildHandler.dissolve', {})).code).toBe(200);
  await server.close();
  await rm(dataFolder, { recursive: true });
});
