/*
 * Runs a server on a folder of its own, closes it, spoils the files of three of four players and
 * starts a second server on the same folder. The first half builds ties that stand in several
 * files: ladder, guild, friends. The second half checks that those who remain can play on and that
 * one-sided ties are mended. The clock is a variable that the test moves by hand.
 */
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { DIAMOND, GOLD } from '../content/itemIds';
import { guildLevel } from '../content/tables/guild';
import { day, minute } from '../src/foundation/tools/Calendar';
import { startServer } from './start';
import { TestPlayer } from './TestPlayer';

test('files of players may go, be damaged, or come out of a backup: ladder, guild and friends go on', async () => {
  const dataFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  let now = Date.parse('2026-03-05T09:00:00Z');
  const start = () => startServer({ dataFolder, pageFolder: join(dataFolder, 'page'), clock: () => now, utcOffset: 0 });
  let server = await start();
  const login = (uid: string) => TestPlayer.login(server.port, uid, 101);
  // Ann comes last, so hers is the newest id, and no file that remains after the loss has one as
  // high: the check with eve needs this.
  let [ben, cat, dan, ann] = [await login('ben'), await login('cat'), await login('dan'), await login('ann')];
  for (const player of [ann, ben, cat, dan]) {
    await player.request('game.testHandler.setPlayer', { level: 30, threadId: 10_020 });
    expect((await player.request('game.pvpQualifyingHandler.enterGroup', { group: 1 })).code).toBe(200);
  }
  await ann.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 500 }] });
  // Nobody answers the applications below, so automaticJoin has to let them in.
  const founding = { name: 'TeaBreak', flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 } as const;
  await ann.request('game.guildHandler.create', founding);
  const { guildId } = ann.user;
  const players = join(dataFolder, 'players');
  // The hyphen ends the id: without it, 12 would also match the file of 123.
  const fileOf = async ({ user }: TestPlayer) =>
    join(players, (await readdir(players)).find((file) => file.startsWith(`${user.userId}-`))!);
  // From before ben joins the guild and finds a friend: put back later, it knows of neither.
  const backup = await readFile(await fileOf(ben));
  for (const player of [ben, cat, dan]) await player.request('game.guildHandler.apply', { guildId: guildId! });
  await cat.request('game.testHandler.giveItems', { items: [{ id: GOLD, num: 100_000 }] });
  await cat.request('game.guildBuildHandler.donate', {});
  const [annId, danId] = [ann, dan].map(({ user }) => user.userId!);
  const befriend = (one: TestPlayer, other: TestPlayer) =>
    one.request('game.friendHandler.add', { userIds: [other.user.userId!] });
  await befriend(ann, cat);
  await cat.request('game.userHandler.modifyUserData', { nickname: 'Cat' });
  await befriend(cat, ben);
  await ben.request('game.friendHandler.getRequests', {});
  await befriend(ben, cat);
  // Closed first, so that the server can't write what it has in memory over the spoiled files.
  await server.close();

  await rm(await fileOf(ann));
  await writeFile(await fileOf(ben), backup);
  await writeFile(await fileOf(dan), '{');
  const guildFile = join(dataFolder, 'shared', `guild.${guildId}.json`);
  const guild = JSON.parse(await readFile(guildFile, 'utf8'));
  // One point short of the first level's exp, so that cat's next donation lifts the guild while
  // dan's file is unreadable.
  await writeFile(guildFile, JSON.stringify({ ...guild, exp: guildLevel[0].exp - 1 }));
  now += 2 * day;
  server = await start();
  now += minute;
  [ben, cat] = [await login('ben'), await login('cat')];
  expect((await cat.request('game.pvpQualifyingHandler.getList', { bRefresh: true })).result?.rank).toBe(152);
  // The members come as a push and not in the answer; the newest push counts.
  const members = async () => {
    await cat.request('game.guildHandler.getMyGuild', {});
    return (cat.pushes('on_guild_data').at(-1) as { userMap: Record<string, { position: number }> }).userMap;
  };
  await expect.poll(async () => (await members())[annId]).toBeUndefined();
  expect((await members())[cat.user.userId!].position).toBe(1);
  // Nobody waits any more for an answer that can't be given.
  const friendsOfCat = () => cat.request('game.friendHandler.getList', {});
  // Captains ask from then on.
  await friendsOfCat();
  const { list } = (await cat.request('game.friendHandler.getRequests', {})).result!;
  // Requests from captains may have come in by now, so the count is held against the list and not
  // against 0.
  expect((await friendsOfCat()).result!.requestNum).toBe(list.length);
  // His file knows nothing of his friend, who knows him.
  const friendsOfBen = async () => (await ben.request('game.friendHandler.getList', {})).result!.friendList;
  expect(await friendsOfBen()).toEqual([]);
  await befriend(ben, cat);
  await expect.poll(friendsOfBen).toHaveLength(1);
  // Nor of the guild, which knows him, too.
  expect(ben.user.guildId).toBe(0);
  await ben.request('game.guildHandler.getMyGuild', {});
  // The array fills from the left: guildId is read before ben leaves.
  expect([ben.user.guildId, (await ben.request('game.guildHandler.leave', {})).code]).toEqual([guildId, 200]);
  // Who may be mended keeps the seat, and the guild rises meanwhile.
  expect((await cat.request('game.guildBuildHandler.donate', {})).code).toBe(200);
  expect(await members()).toHaveProperty(String(danId));
  // Nobody inherits friends and talks.
  expect((await login('eve')).user.userId).toBeGreaterThan(annId);
  expect((await cat.request('game.guildHandler.dissolve', {})).code).toBe(200);
  await server.close();
  await rm(dataFolder, { recursive: true });
});
