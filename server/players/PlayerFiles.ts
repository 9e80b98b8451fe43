import { createHash } from 'node:crypto';
import * as v from 'valibot';
import { isServer } from '../servers';
import type { Change, Vault } from '../store/Vault';
import { type Brief, briefOf } from './brief';
import { completeRecord } from './completeRecord';
import { withPrices } from './olderUnits';
import { type PlayerRecord, playerRecord } from './PlayerRecord';
import { writeRecord } from './writeRecord';

const folder = 'players';
const firstUserId = 100_001;
const fileName = /^players\/(\d+)-([0-9a-f]{32})\.json/;

/**
 * One JSON file a player, named after the user id and a digest of the account: no account name can reach another path.
 */
export class PlayerFiles {
  /** Every player, as last saved. */
  readonly records = new Map<number, PlayerRecord>();
  readonly briefs = new Map<number, Brief>();
  /** Servers on which somebody has logged in. */
  readonly servers = new Set<number>();
  private readonly userIds = new Map<string, number>();
  private readonly digests = new Map<number, string>();
  private nextUserId = firstUserId;

  static async open(vault: Vault): Promise<PlayerFiles> {
    const files = new PlayerFiles();
    const isSound = (content: unknown) => v.is(playerRecord, content) && isServer(content.user.gameId);
    for (const file of await vault.list(folder)) {
      const isWhole = files.remember(file) && file.endsWith('.json');
      const record = isWhole && vault.read<PlayerRecord>(file, isSound);
      if (record) files.know(completeRecord(withPrices(record)));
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

  /** Of somebody whose file was deleted since, perhaps: others still know who that was. */
  goOnAfter(userId: number): void {
    this.nextUserId = Math.max(this.nextUserId, userId + 1);
  }

  knows(uid: string, gameId: number): boolean {
    return this.userIds.has(digestOf(uid, gameId));
  }

  /** Whether there is a file, be it a damaged one that somebody may mend. */
  has(userId: number): boolean {
    return this.digests.has(userId);
  }

  /** What everybody may know of an account's role; nothing when the account has none. */
  find(uid: string, gameId: number): Brief | undefined {
    return this.briefs.get(this.userIds.get(digestOf(uid, gameId)) ?? 0);
  }

  change(record: PlayerRecord): Change {
    const { userId } = record.user;
    return { file: this.fileOf(userId), content: writeRecord(record), saved: () => this.know(record) };
  }

  forgotten(userId: number): Change {
    const digest = this.digests.get(userId)!;
    const saved = () => {
      for (const known of [this.records, this.briefs, this.digests]) known.delete(userId);
      this.userIds.delete(digest);
    };
    return { file: this.fileOf(userId), saved };
  }

  private know(record: PlayerRecord): void {
    this.records.set(record.user.userId, record);
    this.briefs.set(record.user.userId, briefOf(record));
    this.servers.add(record.user.gameId);
  }

  private fileOf(userId: number): string {
    return `${folder}/${userId}-${this.digests.get(userId)}.json`;
  }

  /** Damaged files count too: their user ids are taken. */
  private remember(file: string): boolean {
    const [, id, digest] = fileName.exec(file) ?? [];
    if (!id || !digest) return false;
    const userId = Number(id);
    this.userIds.set(digest, userId);
    this.digests.set(userId, digest);
    this.goOnAfter(userId);
    return true;
  }
}

function digestOf(uid: string, gameId: number): string {
  return createHash('sha256').update(`${gameId}:${uid}`).digest('hex').slice(0, 32);
}
