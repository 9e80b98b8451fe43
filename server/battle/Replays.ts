import { mkdir, readdir, readFile, rename, stat, unlink, utimes } from 'node:fs/promises';
import { join } from 'node:path';
import { sortBy, sumBy } from 'es-toolkit';
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import { day } from '../../src/foundation/tools/Calendar';
import type { BattleInfo } from '../../src/net/protocol';
import { syncFolder, writeSafely } from '../store/disk';

const ending = '.bin';
const keptDays = 30;
/** In bytes, beside those that stay. */
const most = 4 * 1024 ** 3;
const century = 100 * 365 * day;

interface Passing {
  size: number;
  /** When the battle began. */
  at: number;
}

/** The records of all battles, each in a file that the client can fetch: named after the last fight, zipped. */
export class Replays {
  /** Those that go some day, by their names. */
  private readonly passing = new Map<string, Passing>();

  private constructor(
    private readonly folder: string,
    private readonly most: number,
  ) {}

  /** What it was writing when it was killed goes. */
  static async open(folder: string, mostBytes = most): Promise<Replays> {
    await mkdir(folder, { recursive: true });
    const replays = new Replays(folder, mostBytes);
    for (const name of await readdir(folder)) {
      const path = join(folder, name);
      const file = await stat(path);
      if (!file.isFile()) continue;
      if (name.endsWith('.tmp')) await unlink(path);
      else if (name.endsWith(ending) && file.mtimeMs < Date.now() + century / 2)
        replays.passing.set(name.slice(0, -ending.length), { size: file.size, at: file.mtimeMs });
    }
    return replays;
  }

  /** A file takes its place whole, or leaves nothing behind. */
  async save(battle: BattleInfo): Promise<void> {
    const { uuid } = battle.result.at(-1)!;
    const path = this.pathOf(uuid);
    const draft = `${path}.tmp`;
    const content = zipSync({ [`${uuid}.json`]: strToU8(JSON.stringify(battle)) }, { level: 3 });
    const at = battle.beginTimestamp;
    try {
      await writeSafely(draft, content);
      // The server's clock may be ahead of the disk's.
      await utimes(draft, new Date(at), new Date(at));
      await rename(draft, path);
    } catch (error) {
      await unlink(draft).catch(() => {});
      throw error;
    }
    this.passing.set(uuid, { size: content.length, at });
    await syncFolder(this.folder);
  }

  /** One that others will want to see for as long as the game runs. */
  async keep(uuid: string): Promise<void> {
    const never = new Date(Date.now() + century);
    // Its file may have been deleted: the victory counts all the same.
    await utimes(this.pathOf(uuid), never, never).catch(ignoreMissing);
    this.passing.delete(uuid);
  }

  /** One that nobody will ask for, unless it is kept. */
  async forget(uuid: string): Promise<void> {
    if (!this.passing.delete(uuid)) return;
    await unlink(this.pathOf(uuid)).catch(ignoreMissing);
  }

  /** Old ones go, and the oldest of the others while all together are too large; never one that is `needed`. */
  async tidy(now: number, needed: ReadonlySet<string>): Promise<void> {
    let size = sumBy([...this.passing.values()], (file) => file.size);
    for (const [uuid, file] of sortBy([...this.passing], [([, { at }]) => at])) {
      const isOld = file.at < now - keptDays * day;
      if (needed.has(uuid) || (!isOld && size <= this.most)) continue;
      await this.forget(uuid);
      size -= file.size;
    }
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
    return join(this.folder, uuid + ending);
  }
}

function ignoreMissing(error: NodeJS.ErrnoException): void {
  if (error.code !== 'ENOENT') throw error;
}
