/*
 * Checks that a save of `Vault` is there whole or not at all, whatever interrupts it. The tests in
 * this process run on `frailDisk`, which can stop after a given number of steps or be full, while
 * the one with a killed child process uses the real disk. After an interruption `purses` opens a
 * new vault on the same folder, since it is `Vault.open` that finishes a plan or clears the drafts
 * away.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, writeFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { frailDisk } from './frailDisk';
import { Vault } from './Vault';

// The exports of `frailDisk` come last and so replace the real functions of the same name, also
// for `Vault` and `disk`. `mkdtemp` and `rm` stay real, and so does all that comes from `node:fs`.
vi.mock('node:fs/promises', async () => ({
  ...(await vi.importActual('node:fs/promises')),
  ...(await import('./frailDisk')),
}));

let folder: string;

beforeEach(async () => {
  frailDisk.reset();
  folder = await mkdtemp(join(tmpdir(), 'vault-'));
});
afterEach(() => rm(folder, { recursive: true }));

/**
 * Looks into all folders, so a plan or draft left behind would raise the count.
 */
const files = () => readdirSync(folder, { recursive: true, withFileTypes: true }).filter((one) => one.isFile());
const give = (from: number, to: number) => [
  { file: 'purse/a.json', content: { coins: from } },
  { file: 'purse/b.json', content: { coins: to } },
];

/**
 * `list` makes the folder, which a save does not do by itself.
 */
async function openPurses(): Promise<Vault> {
  const vault = await Vault.open(folder);
  await vault.list('purse');
  return vault;
}

async function purses(): Promise<unknown[]> {
  const vault = await openPurses();
  return [vault.read('purse/a.json'), vault.read('purse/b.json'), vault.read('purse/old.json')];
}

test('a crash at any step leaves all of a save or nothing of it', async () => {
  const before = [{ coins: 10 }, { coins: 0 }, { coins: 1 }];
  const after = [{ coins: 0 }, { coins: 10 }, undefined];
  const outcomes = new Set<string>();
  // Each round restores the old state, then allows one step more. Writing a file takes three
  // steps, so the two drafts and the plan's draft take nine, and the tenth puts the plan in its
  // place. With 0 to 9 steps the old state is found, from 10 on the new one, and with 17 the save
  // ends by itself.
  for (let steps = 0; ; steps++) {
    const vault = await openPurses();
    await vault.save([...give(10, 0), { file: 'purse/old.json', content: { coins: 1 } }]);
    frailDisk.stepsLeft = steps;
    let isSaved = false;
    // Not awaited: once the steps are used up, this promise never settles.
    void vault.save([...give(0, 10), { file: 'purse/old.json' }]).then(() => {
      isSaved = true;
    });
    await frailDisk.standsStill();
    frailDisk.reset();
    const found = await purses();
    outcomes.add(JSON.stringify(found));
    if (isSaved) {
      expect(found).toEqual(after);
      break;
    }
  }
  expect(outcomes).toEqual(new Set([JSON.stringify(before), JSON.stringify(after)]));
  expect(files()).toHaveLength(2);
});

test('a process that is killed leaves the last save or a newer one, whole', async () => {
  const script = `
    import { Vault } from ${JSON.stringify(fileURLToPath(new URL('./Vault.ts', import.meta.url)))};
    const vault = await Vault.open(${JSON.stringify(folder)});
    await vault.list('purse');
    for (let round = 1; ; round++) {
      const content = { round, filling: String(round).repeat(200_000) };
      await vault.save([{ file: 'purse/a.json', content }, { file: 'purse/b.json', content }]);
      process.stdout.write(round + '\\n');
    }`;
  const child = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', script], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  let saved = 0;
  child.stdout.on('data', (lines: Buffer) => {
    saved = Number(lines.toString().trim().split('\n').at(-1));
    // The kill comes shortly after a finished round, when the next save may be under way. The long
    // `filling` would show a file that was cut off.
    if (saved >= 5) setTimeout(() => child.kill('SIGKILL'), 1);
  });
  await once(child, 'close');

  const [a, b] = (await purses()) as { round: number; filling: string }[];
  // The plan of a later round may have been in place before its number was printed, so a newer
  // round is right too.
  expect(a.round).toBeGreaterThanOrEqual(saved);
  expect(a.filling).toBe(String(a.round).repeat(200_000));
  expect(b).toEqual(a);
});

test('a full disk refuses a save whole, and takes the next one when it has room', async () => {
  const vault = await openPurses();
  await vault.save(give(10, 0));
  frailDisk.isFull = true;
  // The disk fails after half a file is written. No plan is in place yet, so the save only removes
  // its drafts, and the vault goes on taking saves.
  await expect(vault.save(give(0, 10))).rejects.toThrow('no space');
  frailDisk.isFull = false;
  expect(files()).toHaveLength(2);
  expect(vault.read('purse/a.json')).toEqual({ coins: 10 });
  await vault.save(give(5, 5));
  expect((await purses())[1]).toEqual({ coins: 5 });
});

test('a damaged file is set aside and reported', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const vault = await openPurses();
  writeFileSync(join(folder, 'purse/a.json'), '{"coins":');
  expect(vault.read('purse/a.json')).toBeUndefined();
  expect(report).toHaveBeenCalledOnce();
  expect(files()[0].name).toMatch(/^a\.json\.damaged-/);
});
