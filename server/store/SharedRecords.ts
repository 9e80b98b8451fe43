import { cloneDeep, isEqual, Mutex } from 'es-toolkit';
import * as v from 'valibot';
import { Code, refuse } from '../codes';
import type { Change, Vault } from './Vault';

const folder = 'shared';
/** Also of one that is damaged and was set aside. */
const fileName = /([a-zA-Z]+)\.([\w-]+)\.json/;
const soundId = /^[\w-]{1,64}$/;

/** A kind of record that belongs to no player: guilds, seasons, chat channels. */
export interface SharedKind<T extends object> {
  name: string;
  /** Enough to tell a record from a damaged one. */
  shape: v.GenericSchema;
  /** What a record holds that nobody has changed yet. Without it, records exist only once they were created. */
  first?: () => T;
}

const known = new Map<string, SharedKind<object>>();

/** Declares a kind. Its name, in letters, stays in files; a field that it gets later is optional, and not in its shape. */
export function sharedKind<T extends object>(name: string, shape: v.GenericSchema, first?: () => T): SharedKind<T> {
  if (known.has(name)) throw new Error(`two kinds are named ${name}`);
  const kind = { name, shape, first };
  known.set(name, kind);
  return kind;
}

export type SharedId = number | string;

/** By what has numbers: the last one that was given. */
export const givenNumbers = sharedKind('givenNumbers', v.looseObject({ last: v.number() }), () => ({ last: 0 }));

/** Records by their kind and id. */
class Shelves {
  constructor(private readonly kinds = new Map<string, Map<string, object>>()) {}

  all<T extends object>({ name }: Pick<SharedKind<T>, 'name'>): Map<string, T> {
    const records = this.kinds.get(name) ?? new Map<string, object>();
    this.kinds.set(name, records);
    return records as Map<string, T>;
  }

  copy(): Shelves {
    return new Shelves(new Map([...this.kinds].map(([name, records]) => [name, new Map(records)])));
  }
}

/** What one request saves. */
interface Save {
  changes: Change[];
  done(): void;
  fail(error: unknown): void;
}

/**
 * The records of nobody, all in memory. One request at a time changes any of them. The next one goes on from there while the
 * disk still writes, and all that is ready by then is saved together. What a failed save took along fails with it.
 */
export class SharedRecords {
  readonly turn = new Mutex();
  private readonly saved = new Shelves();
  /** With what is on its way to the disk: for whoever has the turn. */
  newest = new Shelves();
  /** By kind and id, as the server started. */
  private readonly files = new Set<string>();
  private waiting: Save[] = [];
  private isWriting = false;

  private constructor(readonly vault: Vault) {}

  static async open(vault: Vault): Promise<SharedRecords> {
    const shared = new SharedRecords(vault);
    for (const file of await vault.list(folder)) {
      const [, name, id] = fileName.exec(file) ?? [];
      if (!name) continue;
      shared.files.add(keyOf({ name }, id));
      const kind = known.get(name);
      const record = file.endsWith('.json') && vault.read(file, (content) => !kind || v.is(kind.shape, content));
      if (record) shared.saved.all({ name }).set(id, record);
    }
    shared.newest = shared.saved.copy();
    return shared;
  }

  /** As last saved, only to be read. */
  all<T extends object>(kind: SharedKind<T>): ReadonlyMap<string, Readonly<T>> {
    return this.saved.all(kind);
  }

  /** As last saved, only to be read. */
  look<T extends object>(kind: SharedKind<T>, id: SharedId): Readonly<T> | undefined {
    return this.all(kind).get(String(id)) ?? kind.first?.();
  }

  /** Whether there is such a record, or was one that is damaged. */
  isTaken(kind: SharedKind<object>, id: SharedId): boolean {
    return this.files.has(keyOf(kind, id)) || this.newest.all(kind).has(String(id));
  }

  change(kind: SharedKind<object>, id: string, content?: object): Change {
    const saved = () => put(this.saved, kind, id, content);
    return { file: `${folder}/${kind.name}.${id}.json`, content, saved };
  }

  /** Returns when everything is safe on the disk. Only for whoever has the turn. */
  save(records: readonly OpenRecord[], also: Change[]): Promise<void> {
    for (const { kind, id, copy } of records) put(this.newest, kind, id, copy);
    const changes = [...records.map(({ kind, id, copy }) => this.change(kind, id, copy)), ...also];
    const end = new Promise<void>((done, fail) => this.waiting.push({ changes, done, fail }));
    if (!this.isWriting) void this.write();
    return end;
  }

  private async write(): Promise<void> {
    this.isWriting = true;
    while (this.waiting.length) {
      const saves = this.waiting.splice(0);
      // Of a record that several have changed only the last state is written.
      const files = new Map(saves.flatMap(({ changes }) => changes.map((change) => [change.file, change])));
      try {
        await this.vault.save([...files.values()]);
        for (const { done } of saves) done();
      } catch (error) {
        this.newest = this.saved.copy();
        for (const { fail } of [...saves, ...this.waiting.splice(0)]) fail(error);
      }
    }
    this.isWriting = false;
  }
}

function put(shelves: Shelves, kind: SharedKind<object>, id: string, record?: object): void {
  if (record) shelves.all(kind).set(id, record);
  else shelves.all(kind).delete(id);
}

interface OpenRecord {
  kind: SharedKind<object>;
  id: string;
  /** What the request makes of it; nothing when it was removed. */
  copy?: object;
}

/**
 * The records of nobody as one request's handler sees them. What it opens are working copies: they are saved together
 * with the player, or not at all when the request is refused. Others who want to open a record wait until the handler is
 * done.
 */
export class OpenRecords {
  private readonly opened = new Map<string, OpenRecord>();
  private turn: Promise<void> | undefined;
  /** What this request builds on, as soon as it has its turn. */
  private newest: Shelves | undefined;
  private isOver = false;

  constructor(private readonly records: SharedRecords) {}

  /** As last saved, or as the last one has left it when the request has opened any record: only to be read. */
  look<T extends object>(kind: SharedKind<T>, id: SharedId): Readonly<T> | undefined {
    return this.lookAll(kind).get(String(id)) ?? kind.first?.();
  }

  /** All records of a kind by their ids, in the same state, only to be read. */
  lookAll<T extends object>(kind: SharedKind<T>): ReadonlyMap<string, Readonly<T>> {
    return this.newest?.all(kind) ?? this.records.all(kind);
  }

  /** From here on nobody else changes anything: what is read now still holds when the request ends. */
  async hold(): Promise<void> {
    // Nobody would end a turn that is taken now.
    if (this.isOver) throw new Error('the request is over: await what you open');
    this.turn ??= this.records.turn.acquire();
    await this.turn;
    this.newest ??= this.records.newest;
  }

  /** To be changed freely. Refuses when there is no such record, and nothing that it could begin with. */
  async open<T extends object>(
    kind: SharedKind<T>,
    id: SharedId,
    first: () => T | undefined = kind.first ?? nothing,
  ): Promise<T> {
    await this.hold();
    const key = keyOf(kind, id);
    if (!this.opened.has(key)) {
      const copy = cloneDeep(this.lookAll(kind).get(String(id))) ?? first();
      if (!copy || !soundId.test(String(id))) throw refuse(Code.noSuchThing);
      this.opened.set(key, { kind, id: String(id), copy });
    }
    const { copy } = this.opened.get(key)!;
    if (!copy) throw refuse(Code.noSuchThing);
    return copy as T;
  }

  /** Adds a record. Its number is returned, and never given again, not even when the file of the numbers is lost. */
  async create<T extends object>(kind: SharedKind<T>, record: T): Promise<number> {
    const numbers = await this.open(givenNumbers, kind.name);
    do numbers.last++;
    while (this.records.isTaken(kind, numbers.last));
    const id = numbers.last;
    this.opened.set(keyOf(kind, id), { kind, id: String(id), copy: record });
    return id;
  }

  async remove(kind: SharedKind<object>, id: SharedId): Promise<void> {
    await this.open(kind, id);
    this.opened.set(keyOf(kind, id), { kind, id: String(id) });
  }

  /** Nothing of what the request has made of it is saved. */
  forget(kind: SharedKind<object>, id: SharedId): void {
    this.opened.delete(keyOf(kind, id));
  }

  get isChanged(): boolean {
    return this.changed.length > 0;
  }

  /** Saves what the request has changed, together with these, and lets the next one open records meanwhile. */
  async save(also: Change[]): Promise<void> {
    if (!this.newest) return this.records.vault.save(also);
    if (this.newest !== this.records.newest) throw new Error('what others have changed before could not be saved');
    const end = this.records.save(this.changed, also);
    this.close();
    return end;
  }

  /** Ends when all is saved that the request has seen: who is refused for what others have just done finds it so. */
  async seenIsSaved(): Promise<void> {
    this.close();
    if (this.newest) await this.records.save([], []).catch(() => {});
  }

  /** Lets the next request open records. */
  close(): void {
    if (this.isOver) return;
    this.isOver = true;
    void this.turn?.then(() => this.records.turn.release());
  }

  private get changed(): OpenRecord[] {
    return [...this.opened.values()].filter(({ kind, id, copy }) => !isEqual(this.lookAll(kind).get(id), copy));
  }
}

const nothing = () => undefined;
const keyOf = ({ name }: Pick<SharedKind<object>, 'name'>, id: SharedId) => `${name}.${id}`;
