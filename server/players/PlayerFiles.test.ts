import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { emptyBag } from '../../src/data/emptyBag';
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

test('no account name reaches another path or another player', async () => {
  const files = await PlayerFiles.open(folder);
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
  for (const uid of accounts) await files.write(record(files.userIdOf(uid, 1), uid));

  const names = await readdir(folder);
  expect(names).toHaveLength(accounts.length);
  expect(names.every((name) => /^\d+-[0-9a-f]+\.json$/.test(name))).toBe(true);
  const reopened = await PlayerFiles.open(folder);
  for (const uid of accounts) expect((await reopened.find(uid, 1))?.user.uid).toBe(uid);
  expect(await reopened.find('a', 2)).toBeUndefined();
});

test('a process that is killed while it writes leaves the last saved record or a newer one, whole', async () => {
  const script = `
    import { PlayerFiles } from ${JSON.stringify(fileURLToPath(new URL('./PlayerFiles.ts', import.meta.url)))};
    const files = await PlayerFiles.open(${JSON.stringify(folder)});
    files.userIdOf('me', 1);
    const record = ${JSON.stringify(record(100_001, 'me'))};
    for (let round = 1; ; round++) {
      await files.write({ ...record, notes: { round, filling: String(round).repeat(200_000) } });
      process.stdout.write(round + '\\n');
    }`;
  const child = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', script], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  let saved = 0;
  child.stdout.on('data', (lines: Buffer) => {
    saved = Number(lines.toString().trim().split('\n').at(-1));
    if (saved >= 5) setTimeout(() => child.kill('SIGKILL'), 1);
  });
  await once(child, 'close');

  const files = await PlayerFiles.open(folder);
  const { round, filling } = (await files.find('me', 1))!.notes as { round: number; filling: string };
  expect(round).toBeGreaterThanOrEqual(saved);
  expect(filling).toBe(String(round).repeat(200_000));
  expect((await readdir(folder)).filter((name) => name.endsWith('.tmp'))).toEqual([]);
});

test('a damaged file is set aside and reported, and its user id stays taken', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const files = await PlayerFiles.open(folder);
  const userId = files.userIdOf('me', 1);
  await files.write(record(userId, 'me'));
  const [name] = await readdir(folder);
  const half = (await readFile(join(folder, name), 'utf8')).slice(0, 50);
  await writeFile(join(folder, name), half);

  expect(await files.read(userId)).toBeUndefined();
  expect(report).toHaveBeenCalledOnce();
  const [aside] = await readdir(folder);
  expect(await readFile(join(folder, aside), 'utf8')).toBe(half);
  expect((await PlayerFiles.open(folder)).userIdOf('somebody else', 1)).toBeGreaterThan(userId);
});
