/*
 * Runs Replays against a real temporary folder, with the file functions overlaid by those of
 * frailDisk so that a test can make the disk fail. Each test gets a fresh folder and a store
 * opened on it, and the folder is deleted afterwards. What counts is what remains on disk, and
 * what can be read back.
 */
import { mkdtemp, readdir, rm, stat, truncate } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { sumBy } from 'es-toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { range } from '../../content/rows';
import { day } from '../../src/foundation/tools/Calendar';
import { frailDisk } from '../store/frailDisk';
import { Replays } from './Replays';
import { sampleBattle } from './sampleBattle';

// The later spread wins: whatever frailDisk exports replaces the real function of that name, in
// Replays too.
vi.mock('node:fs/promises', async () => ({
  ...(await vi.importActual('node:fs/promises')),
  ...(await import('../store/frailDisk')),
}));

const battle = { ...sampleBattle(1), beginTimestamp: 0 };
const { uuid } = battle.result.at(-1)!;
let folder: string;
let replays: Replays;

beforeEach(async () => {
  frailDisk.reset();
  folder = await mkdtemp(join(tmpdir(), 'replays-'));
  replays = await Replays.open(folder);
});
afterEach(() => rm(folder, { recursive: true }));

test('a damaged record is as good as none: its battle is fought anew', async () => {
  await replays.save(battle);
  expect(await replays.read(uuid)).toEqual(battle);
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  // A zip has its directory at the end, so the cut loses it. An empty file still yields a buffer,
  // which is truthy, so it too ends in the catch and is reported: two reports in all.
  for (const size of [1000, 0]) {
    await truncate(join(folder, `${uuid}.bin`), size);
    expect(await replays.read(uuid)).toBeUndefined();
  }
  expect(report).toHaveBeenCalledTimes(2);
});

test('a full disk keeps no half of a record', async () => {
  frailDisk.isFull = true;
  await expect(replays.save(battle)).rejects.toThrow('no space');
  // Empty means that the draft is gone too, not just the final file.
  expect(await readdir(folder)).toEqual([]);
});

test('the oldest records go once all are too large, and what is old; one that runs or ranks stays', async () => {
  const begin = Date.parse('2027-01-01');
  const battles = range(1, 6).map((seed) => ({ ...sampleBattle(seed), beginTimestamp: begin + seed * day }));
  const names = battles.map(({ result }) => result.at(-1)!.uuid);
  for (const one of battles) await replays.save(one);
  const left = async () =>
    (await readdir(folder)).map((file) => names.indexOf(file.slice(0, -'.bin'.length)) + 1).sort();
  await replays.keep(names[0]);
  // Battles 2 and 6 together are exactly the limit below.
  const sizes = await Promise.all([names[1], names[5]].map((name) => stat(join(folder, `${name}.bin`))));

  // As after a restart.
  const small = await Replays.open(
    folder,
    sumBy(sizes, ({ size }) => size),
  );
  // Battle 2 is oldest but needed, so 3, 4 and 5 go; then the size equals the limit and 6 stays.
  // Battle 1 isn't counted, as its file time lies a century ahead.
  await small.tidy(begin + 7 * day, new Set([names[1]]));
  expect(await left()).toEqual([1, 2, 6]);
  // Battle 6 began on day 6, before 37 - 30 = 7, so age removes it though the size fits.
  await small.tidy(begin + 37 * day, new Set([names[1]]));
  expect(await left()).toEqual([1, 2]);
});
