/*
 * Runs the player store against real files in a temporary folder that each test gets anew. Records
 * go to disk through `change` and `vault.save`; then the folder is opened again with a new vault
 * and store, which know only what the files tell, as after a restart. In between, some tests spoil
 * or add files by hand. The last one starts a whole server on the folder instead.
 */
import { mkdir, mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { emptyBag } from '../../src/data/bag/emptyBag';
import { startServer } from '../start';
import { Vault } from '../store/Vault';
import { TestPlayer } from '../TestPlayer';
import { completeRecord } from './completeRecord';
import { PlayerFiles } from './PlayerFiles';
import type { PlayerRecord } from './PlayerRecord';

let folder: string;

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'players-'));
});
afterEach(() => rm(folder, { recursive: true }));

/**
 * The id must come from `userIdOf` of the store that saves: `change` builds the file name from the
 * digest kept under that id.
 */
const record = (userId: number, uid: string, notes = {}) =>
  completeRecord({ user: { userId, uid, gameId: 1 }, bag: emptyBag(100), notes, own: {} });

async function open(): Promise<{ vault: Vault; files: PlayerFiles }> {
  const vault = await Vault.open(folder);
  return { vault, files: await PlayerFiles.open(vault) };
}

test('no account name reaches another path or another player', async () => {
  const { vault, files } = await open();
  // `A` and `a` differ in id and digest, so they stay apart even where file names ignore case. On
  // server 1, `1:1` is hashed as `1:1:1`: the server is a number, so the first colon ends it.
  const accounts = [
    '../../escaped',
    '/etc/passwd',
    'a\0b',
    'con',
    '..',
    '__proto__',
    'ä',
    'A',
    'a',
    '1:1',
    'x'.repeat(64),
  ];
  for (const uid of accounts) await vault.save([files.change(record(files.userIdOf(uid, 1), uid))]);

  const names = await readdir(join(folder, 'players'));
  expect(names).toHaveLength(accounts.length);
  expect(names.every((name) => /^\d+-[0-9a-f]+\.json$/.test(name))).toBe(true);
  const { files: reopened } = await open();
  for (const uid of accounts) expect(reopened.records.get(reopened.userIdOf(uid, 1))?.user.uid).toBe(uid);
  // The server is part of the digest: `2:a` is unknown, and the lookup falls back to id 0, which
  // nobody has.
  expect(reopened.find('a', 2)).toBeUndefined();
});

test('what somebody left in the folders neither stops the server nor takes the place of a player', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { vault, files } = await open();
  for (const uid of ['me', 'lost']) await vault.save([files.change(record(files.userIdOf(uid, 1), uid))]);
  const players = join(folder, 'players');
  const [mine, lost] = (await readdir(players)).sort();
  // This name doesn't begin with digits, so the store doesn't read it; `old: true` would show up
  // below if the copy had replaced the player.
  await writeFile(join(players, `old-${mine}`), JSON.stringify(record(100_001, 'me', { old: true })));
  await writeFile(
    join(players, lost),
    JSON.stringify({ ...record(100_002, 'lost'), user: { userId: 100_002, uid: 'lost', gameId: 9 } }),
  );
  // A folder whose name fits the pattern of a player's file: its id counts as taken, yet no record
  // can come of it.
  await mkdir(join(players, `100009-${'0'.repeat(32)}.json`));
  await mkdir(join(folder, 'unfinished', '7.json'));
  await mkdir(join(folder, 'unfinished', 'a.tmp'));
  await writeFile(join(folder, 'unfinished', '8.json'), '[1]');

  const { records } = (await open()).files;
  expect([...records.values()].map(({ notes }) => notes)).toEqual([{}]);
  expect(report).toHaveBeenCalledTimes(4);
  // What was reported once must not come up again at the next start.
  report.mockClear();
  expect((await open()).files.records.size).toBe(1);
  expect(report).not.toHaveBeenCalled();
});

test('a damaged file is set aside and reported, and its user id stays taken', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { vault, files } = await open();
  const userId = files.userIdOf('me', 1);
  await vault.save([files.change(record(userId, 'me'))]);
  const [name] = await readdir(join(folder, 'players'));
  const half = (await readFile(join(folder, 'players', name), 'utf8')).slice(0, 50);
  await writeFile(join(folder, 'players', name), half);

  expect((await open()).files.records.get(userId)).toBeUndefined();
  expect(report).toHaveBeenCalledOnce();
  const [aside] = await readdir(join(folder, 'players'));
  expect(await readFile(join(folder, 'players', aside), 'utf8')).toBe(half);
  // Only the file set aside still tells of the id. The name pattern has no end anchor, so 100001
  // is read from it and the next account gets 100002.
  expect((await open()).files.userIdOf('somebody else', 1)).toBeGreaterThan(userId);
});

test('a player whose file is older than most of the game plays on', async () => {
  const { vault, files } = await open();
  const campaign = { recodeMap: {}, campMap: { 1: 30 }, waveValue: 5 };
  const own = { lastDay: 0, lastLogin: Date.now(), giftCodes: [], orders: 0, things: 0, campaign };
  const older = { ...record(files.userIdOf('veteran', 1), 'veteran'), own } as unknown as PlayerRecord;
  // `saved` is left out: it would make a brief of this record, and `briefOf` needs `own.battles`,
  // which is missing here.
  const { file, content } = files.change(older);
  await vault.save([{ file, content }]);

  const server = await startServer({ dataFolder: folder, pageFolder: join(folder, 'page') });
  const player = await TestPlayer.login(server.port, 'veteran');
  const { result } = await player.request('game.threadHandler.getList', {});
  expect(result).toMatchObject({ model: { ...campaign, backCount: 0 } });
  for (const route of [
    'game.userHandler.sign',
    'game.friendHandler.getList',
    'game.reinforceHandler.getList',
  ] as const) {
    expect((await player.request(route, {})).code, route).toBe(200);
  }
  player.cut();
  await server.close();
});
