import { mkdir, readdir, readFile, rename, stat, unlink, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import { day } from '../../src/foundation/tools/Calendar';
import type { BattleInfo } from '../../src/net/protocol';

const keptDays = 30;

/** The records of all battles, each in a file that the client can fetch: named after the last fight, zipped. */
export class Replays {
  private constructor(private readonly folder: string) {}

  /** Old ones go when the server starts. */
  static async open(folder: string): Promise<Replays> {
    await mkdir(folder, { recursive: true });
    for (const name of await readdir(folder)) {
      const path = join(folder, name);
      if ((await stat(path)).mtimeMs < Date.now() - keptDays * day) await unlink(path);
    }
    return new Replays(folder);
  }

  /** A file takes its place whole. */
  async save(battle: BattleInfo): Promise<void> {
    const { uuid } = battle.result.at(-1)!;
    const path = this.pathOf(uuid);
    await writeFile(`${path}.tmp`, zipSync({ [`${uuid}.json`]: strToU8(JSON.stringify(battle)) }, { level: 3 }));
    await rename(`${path}.tmp`, path);
  }

  async read(uuid: string): Promise<BattleInfo | undefined> {
    const bytes = await readFile(this.pathOf(uuid)).catch(() => undefined);
    return bytes && JSON.parse(strFromU8(unzipSync(bytes)[`${uuid}.json`]));
  }

  private pathOf(uuid: string): string {
    return join(this.folder, `${uuid}.bin`);
  }
}
