import { promises as real } from 'node:fs';

/**
 * A disk for tests, in the place of `node:fs/promises`. It can be full, and it can stand still after any step, which is
 * what a killed process leaves behind.
 */
export const frailDisk = {
  isFull: false,
  /** The steps that it still takes. */
  stepsLeft: Number.POSITIVE_INFINITY,
  running: 0,

  reset(): void {
    Object.assign(frailDisk, { isFull: false, stepsLeft: Number.POSITIVE_INFINITY });
  },

  /** Ends when no step is under way and none follows. */
  async standsStill(): Promise<void> {
    for (let calm = 0; calm < 5; calm++) {
      await new Promise((resolve) => setImmediate(resolve));
      if (frailDisk.running) calm = 0;
    }
  },
};

const step =
  <Args extends unknown[], Result>(work: (...args: Args) => Promise<Result>) =>
  async (...args: Args): Promise<Result> => {
    if (frailDisk.stepsLeft <= 0) return new Promise(() => {});
    frailDisk.stepsLeft--;
    frailDisk.running++;
    return work(...args).finally(() => frailDisk.running--);
  };

export const mkdir = step(real.mkdir);
export const readdir = step(real.readdir);
export const rename = step(real.rename);
export const unlink = step(real.unlink);

export const open = step(async (path: string, flags: string) => {
  if (flags === 'w') await real.writeFile(path, '');
  return { writeFile: (text: string) => write(path, text), sync: async () => {}, close: async () => {} };
});

async function write(path: string, text: string): Promise<void> {
  await writeHalf(path, text);
  await writeWhole(path, text);
}
const writeHalf = step((path: string, text: string) => real.writeFile(path, text.slice(0, text.length / 2)));
const writeWhole = step(async (path: string, text: string) => {
  if (frailDisk.isFull) throw new Error('no space left on device');
  await real.writeFile(path, text);
});
