import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { emptyBag } from '../../src/data/bag/emptyBag';
import { Vault } from '../store/Vault';
import { PlayerFiles } from './PlayerFiles';
import type { PlayerRecord } from './PlayerRecord';

let folder: string;

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'players-'));
});
afterEach(() => rm(folder, { recursive: true }));

const record = (userId: number, uid: string, notes = {}): PlayerRecord => ({
  user: { userId, uid, gameId: 1 },
  bag: emptyBag(100),
  notes,
  own: { lastDay: 0, lastLogin: 0, giftCodes: [], orders: 0, things: 0 },
});

async function open(): Promise<{ vault: Vault; files: PlayerFiles }> {
  const vault = await Vault.open(folder);
  return { vault, files: await PlayerFiles.open(vault) };
}

test('no account name reaches another path or another player', async () => {
  const { vault, files } = await open();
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
  expect(reopened.find('a', 2)).toBeUndefined();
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
  expect((await open()).files.userIdOf('somebody else', 1)).toBeGreaterThan(userId);
});
