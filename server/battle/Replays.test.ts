import { mkdtemp, readdir, rm, truncate } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { frailDisk } from '../store/frailDisk';
import { Replays } from './Replays';
import { sampleBattle } from './sampleBattle';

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
  for (const size of [1000, 0]) {
    await truncate(join(folder, `${uuid}.bin`), size);
    expect(await replays.read(uuid)).toBeUndefined();
  }
  expect(report).toHaveBeenCalledTimes(2);
});

test('a full disk keeps no half of a record', async () => {
  frailDisk.isFull = true;
  await expect(replays.save(battle)).rejects.toThrow('no space');
  expect(await readdir(folder)).toEqual([]);
});
