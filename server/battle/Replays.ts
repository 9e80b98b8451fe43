import { mkdir, readdir, readFile, rename, stat, unlink, utimes } from 'node:fs/promises';
import { join } from 'node:path';
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import { day } from '../../src/foundation/tools/Calendar';
import type { BattleInfo } from '../../src/net/protocol';
import { syncFolder, writeSafely } from '../store/disk';

const keptDays = 30;

/** The records of all battles, each in a file that the client can fetch: named after the last fight, zipped. */
export class Replays {
  private constructor(private readonly folder: string) {}

  /** Old ones go when the server starts, and what it was writing when it was killed. */
  static async open(folder: string): Promise<Replays> {
    await mkdir(folder, { recursive: true });
    for (const name of await readdir(folder)) {
      const path = join(folder, name);
      const file = await stat(path);
      const isOld = name.endsWith('.tmp') || file.mtimeMs < Date.now() - keptDays * day;
      if (file.isFile() && isOld) await unlink(path);
    }
    return new Replays(folder);
  }

  /** A file takes its place whole, or leaves nothing behind. */
  async save(battle: BattleInfo): Promise<void> {
    const { uuid } = battle.result.at(-1)!;
    const path = this.pathOf(uuid);
    const draft = `${path}.tmp`;
    try {
      await writeSafely(draft, zipSync({ [`${uuid}.json`]: strToU8(JSON.stringify(battle)) }, { level: 3 }));
      await rename(draft, path);
    } catch (error) {
      await unlink(draft).catch(() => {});
      throw error;
    }
    await syncFolder(this.folder);
  }

  /** One that others will want to see for as long as the game runs. */
  async keep(uuid: string): Promise<void> {
    const never = new Date(Date.now() + 100 * 365 * day);
    await utimes(this.pathOf(uuid), never, never);
  }

  /** Nothing when the file is gone or damaged. */
  async read(uuid: string): Promise<BattleInfo | undefined> {
    const bytes = await readFile(this.pathOf(uuid)).catch(() => undefined);
    if (!bytes) return undefined;
    try {
      return JSON.parse(strFromU8(unzipSync(bytes)[`${uuid}.json`]));
    } catch {
      console.error(`The record of the battle ${uuid} is damaged. The game goes on without it.`);
      return undefined;
    }
  }

  private pathOf(uuid: string): string {
    return join(this.folder, `${uuid}.bin`);
  }
}
