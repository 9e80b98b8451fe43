import { createHash } from 'node:crypto';
import { mkdir, open, readdir, readFile, rename, unlink } from 'node:fs/promises';
import { join } from 'node:path';
import * as v from 'valibot';
import { type PlayerRecord, playerRecord } from './PlayerRecord';

const firstUserId = 100_001;
const fileName = /^(\d+)-([0-9a-f]{32})\.json/;

/**
 * One JSON file a player, named after the user id and a digest of the account: no account name can reach another
 * path. A file is written beside the old one and then takes its place, so a crash leaves one of the two whole.
 */
export class PlayerFiles {
  private readonly userIds = new Map<string, number>();
  private readonly digests = new Map<number, string>();
  private nextUserId = firstUserId;

  private constructor(private readonly folder: string) {}

  static async open(folder: string): Promise<PlayerFiles> {
    const files = new PlayerFiles(folder);
    await mkdir(folder, { recursive: true });
    for (const name of await readdir(folder)) {
      if (name.endsWith('.tmp')) await unlink(join(folder, name));
      else files.remember(name);
    }
    return files;
  }

  /** The user id of an account, a new one on its first visit. */
  userIdOf(uid: string, gameId: number): number {
    const digest = digestOf(uid, gameId);
    const known = this.userIds.get(digest);
    if (known) return known;
    const userId = this.nextUserId++;
    this.userIds.set(digest, userId);
    this.digests.set(userId, digest);
    return userId;
  }

  /** Nothing for a new player. */
  async read(userId: number): Promise<PlayerRecord | undefined> {
    const path = this.pathOf(userId);
    const text = await readFile(path, 'utf8').catch((error: NodeJS.ErrnoException) => {
      if (error.code === 'ENOENT') return undefined;
      throw error;
    });
    if (text === undefined) return undefined;
    const record = parse(text);
    if (record) return record;
    const aside = `${path}.damaged-${Date.now()}`;
    await rename(path, aside);
    console.error(`The file of player ${userId} is damaged. It was set aside as ${aside}; the player starts anew.`);
    return undefined;
  }

  /** The record of an account, only when it already has one. */
  async find(uid: string, gameId: number): Promise<PlayerRecord | undefined> {
    const userId = this.userIds.get(digestOf(uid, gameId));
    return userId ? this.read(userId) : undefined;
  }

  /** Returns when the record is safe on the disk. Callers write one player's record one at a time. */
  async write(record: PlayerRecord): Promise<void> {
    const path = this.pathOf(record.user.userId);
    const file = await open(`${path}.tmp`, 'w');
    try {
      await file.writeFile(JSON.stringify(record));
      await file.sync();
    } finally {
      await file.close();
    }
    await rename(`${path}.tmp`, path);
    await syncFolder(this.folder);
  }

  private pathOf(userId: number): string {
    return join(this.folder, `${userId}-${this.digests.get(userId)}.json`);
  }

  /** Damaged files count too: their user ids are taken. */
  private remember(name: string): void {
    const [, id, digest] = fileName.exec(name) ?? [];
    if (!id || !digest) return;
    const userId = Number(id);
    this.userIds.set(digest, userId);
    this.digests.set(userId, digest);
    this.nextUserId = Math.max(this.nextUserId, userId + 1);
  }
}

function digestOf(uid: string, gameId: number): string {
  return createHash('sha256').update(`${gameId}:${uid}`).digest('hex').slice(0, 32);
}

function parse(text: string): PlayerRecord | undefined {
  try {
    const record = JSON.parse(text);
    return v.is(playerRecord, record) ? (record as unknown as PlayerRecord) : undefined;
  } catch {
    return undefined;
  }
}

/** The new name itself must survive a power cut; some systems can't sync a folder and don't need it. */
async function syncFolder(folder: string): Promise<void> {
  const handle = await open(folder, 'r').catch(() => undefined);
  if (!handle) return;
  await handle.sync().catch(() => {});
  await handle.close();
}
