import { existsSync, readFileSync, renameSync } from 'node:fs';
import { mkdir, readdir, rename, unlink } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import * as v from 'valibot';
import { syncFolder, writeSafely } from './disk';

/** One file that a save changes. */
export interface Change {
  /** Its place in the vault: "players/100001.json". */
  file: string;
  /** Data, or JSON that is written already. Nothing: the file goes. */
  content?: object | Uint8Array;
  /** Runs once the whole save is safe on the disk. */
  saved?(): void;
}

/** What is left to do of a save: a finished file takes its place, or the old one goes. */
interface Step {
  file: string;
  from?: string;
}

const plans = 'unfinished';
const planName = /\/\d+\.json$/;
const planShape = v.array(v.object({ file: v.string(), from: v.optional(v.string()) }));

/**
 * JSON files that change together. All of a save's changes are there after a crash, or none: the new files are written
 * beside the old ones, then a plan of what replaces what, and only then do they take their places. What a plan still
 * holds when the server starts is finished first.
 */
export class Vault {
  private saves = 0;
  private fault: unknown;

  private constructor(private readonly folder: string) {}

  static async open(folder: string): Promise<Vault> {
    const vault = new Vault(folder);
    await mkdir(join(folder, plans), { recursive: true });
    for (const plan of (await vault.list(plans)).filter((name) => planName.test(name))) {
      const steps = vault.read<Step[]>(plan, (content) => v.is(planShape, content));
      const left = steps?.filter(({ from }) => !from || existsSync(join(folder, from)));
      if (left) await vault.finish(left, plan);
    }
    for (const entry of await readdir(folder, { recursive: true, withFileTypes: true })) {
      if (entry.isFile() && entry.name.endsWith('.tmp')) await unlink(join(entry.parentPath, entry.name));
    }
    return vault;
  }

  /** The files of a folder, which is made when there is none. */
  async list(name: string): Promise<string[]> {
    await mkdir(join(this.folder, name), { recursive: true });
    return (await readdir(join(this.folder, name))).map((file) => `${name}/${file}`);
  }

  /**
   * Nothing when there is no such file. A damaged one is kept for whoever can mend it, out of the game's way. Only for the
   * start, when nobody waits: so thousands of files are read ten times as fast.
   */
  read<T extends object>(file: string, isSound = (_content: unknown) => true): T | undefined {
    const path = join(this.folder, file);
    if (!existsSync(path)) return undefined;
    const content = parse(path);
    if (content && isSound(content)) return content as T;
    const aside = `${path}.damaged-${Date.now()}`;
    renameSync(path, aside);
    console.error(`The file ${file} is damaged. It was set aside as ${aside}, and the game goes on without it.`);
    return undefined;
  }

  /** Returns when everything is safe on the disk; when it throws, nothing has changed. A file is saved by one at a time. */
  async save(changes: Change[]): Promise<void> {
    if (this.fault) throw this.fault;
    if (!changes.length) return;
    const id = ++this.saves;
    const steps = changes.map(({ file, content }): Step => ({ file, from: content && `${file}.${id}.tmp` }));
    const plan = steps.length > 1 ? `${plans}/${id}.json` : undefined;
    const drafts = steps.flatMap(({ from }) => from ?? []);
    try {
      await all(changes.map(({ content }, index) => content && this.write(steps[index].from!, content)));
      if (plan) {
        drafts.push(`${plan}.tmp`);
        await this.write(`${plan}.tmp`, steps);
        await this.take({ file: plan, from: `${plan}.tmp` });
        await this.sync(plans);
      }
    } catch (error) {
      if (plan) drafts.push(plan);
      await Promise.all(drafts.map((draft) => unlink(join(this.folder, draft)).catch(() => {})));
      throw error;
    }
    await this.finish(steps, plan);
    for (const { saved } of changes) saved?.();
  }

  private async finish(steps: Step[], plan?: string): Promise<void> {
    try {
      await all(steps.map((step) => this.take(step)));
      await all([...new Set(steps.map(({ file }) => dirname(file)))].map((folder) => this.sync(folder)));
      if (!plan) return;
      await this.take({ file: plan });
      await this.sync(plans);
    } catch (error) {
      // The plan would undo what is saved after it. The next start finishes it.
      if (plan) this.fault = error;
      throw error;
    }
  }

  private async take({ file, from }: Step): Promise<void> {
    const path = join(this.folder, file);
    if (from) return rename(join(this.folder, from), path);
    await unlink(path).catch((error: NodeJS.ErrnoException) => {
      if (error.code !== 'ENOENT') throw error;
    });
  }

  private write(file: string, content: object | Uint8Array): Promise<void> {
    return writeSafely(join(this.folder, file), content instanceof Uint8Array ? content : JSON.stringify(content));
  }

  private sync(folder: string): Promise<void> {
    return syncFolder(join(this.folder, folder));
  }
}

/** Nothing of a damaged file, or of a folder that bears the name of one. */
function parse(path: string): unknown {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return undefined;
  }
}

/** Like Promise.all, but nothing runs on any more when it throws. */
async function all(work: (Promise<void> | undefined)[]): Promise<void> {
  const failed = (await Promise.allSettled(work)).find((one) => one.status === 'rejected');
  if (failed) throw failed.reason;
}
