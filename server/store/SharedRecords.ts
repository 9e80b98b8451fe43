import { cloneDeep, isEqual, Mutex } from 'es-toolkit';
import { Code, refuse } from '../codes';
import type { Change, Vault } from './Vault';

const folder = 'shared';
const fileName = /([a-zA-Z]+)\.([\w-]+)\.json$/;
const soundId = /^[\w-]{1,64}$/;

/** A kind of record that belongs to no player: guilds, seasons, chat channels. */
export interface SharedKind<T extends object> {
  name: string;
  /** What a record holds that nobody has changed yet. Without it, records exist only once they were created. */
  first?: () => T;
}

/** Declares a kind. Its name, in letters, stays in files; a field that it gets later is optional. */
export const sharedKind = <T extends object>(name: string, first?: () => T): SharedKind<T> => ({ name, first });

export type SharedId = number | string;

const givenNumbers = sharedKind('givenNumbers', () => ({ last: 0 }));

/** The records of nobody, all in memory, as last saved. One request at a time changes any of them. */
export class SharedRecords {
  readonly turn = new Mutex();
  private readonly kinds = new Map<string, Map<string, object>>();

  private constructor() {}

  static async open(vault: Vault): Promise<SharedRecords> {
    const shared = new SharedRecords();
    for (const file of await vault.list(folder)) {
      const [, kind, id] = fileName.exec(file) ?? [];
      const record = kind && (await vault.read(file));
      if (record) shared.all({ name: kind }).set(id, record);
    }
    return shared;
  }

  all<T extends object>({ name }: SharedKind<T>): Map<string, T> {
    const records = this.kinds.get(name) ?? new Map<string, object>();
    this.kinds.set(name, records);
    return records as Map<string, T>;
  }

  /** As last saved, only to be read. */
  look<T extends object>(kind: SharedKind<T>, id: SharedId): Readonly<T> | undefined {
    return this.all(kind).get(String(id)) ?? kind.first?.();
  }

  change(kind: SharedKind<object>, id: string, content?: object): Change {
    const records = this.all(kind);
    const saved = () => void (content ? records.set(id, content) : records.delete(id));
    return { file: `${folder}/${kind.name}.${id}.json`, content, saved };
  }
}

interface OpenRecord {
  kind: SharedKind<object>;
  id: string;
  /** What the request makes of it; nothing when it was removed. */
  copy?: object;
}

/**
 * The records of nobody as one request's handler sees them. What it opens are working copies: they are saved together
 * with the player, or not at all when the request is refused. Others who want to open a record wait until then.
 */
export class OpenRecords {
  private readonly opened = new Map<string, OpenRecord>();
  private turn: Promise<void> | undefined;
  private isOver = false;

  constructor(private readonly records: SharedRecords) {}

  /** As last saved, only to be read. */
  look<T extends object>(kind: SharedKind<T>, id: SharedId): Readonly<T> | undefined {
    return this.records.look(kind, id);
  }

  /** All records of a kind by their ids, as last saved, only to be read. */
  lookAll<T extends object>(kind: SharedKind<T>): ReadonlyMap<string, Readonly<T>> {
    return this.records.all(kind);
  }

  /** To be changed freely. Refuses when there is no such record, and nothing that it could begin with. */
  async open<T extends object>(
    kind: SharedKind<T>,
    id: SharedId,
    first: () => T | undefined = kind.first ?? nothing,
  ): Promise<T> {
    await this.takeTurn();
    const key = keyOf(kind, id);
    if (!this.opened.has(key)) {
      const copy = cloneDeep(this.records.all(kind).get(String(id))) ?? first();
      if (!copy || !soundId.test(String(id))) throw refuse(Code.noSuchThing);
      this.opened.set(key, { kind, id: String(id), copy });
    }
    const { copy } = this.opened.get(key)!;
    if (!copy) throw refuse(Code.noSuchThing);
    return copy as T;
  }

  /** Adds a record. Its number is returned, and never given again. */
  async create<T extends object>(kind: SharedKind<T>, record: T): Promise<number> {
    const numbers = await this.open(givenNumbers, kind.name);
    const id = ++numbers.last;
    this.opened.set(keyOf(kind, id), { kind, id: String(id), copy: record });
    return id;
  }

  async remove(kind: SharedKind<object>, id: SharedId): Promise<void> {
    await this.open(kind, id);
    this.opened.set(keyOf(kind, id), { kind, id: String(id) });
  }

  /** What the request has changed. */
  get changes(): Change[] {
    return [...this.opened.values()]
      .filter(({ kind, id, copy }) => !isEqual(this.records.all(kind).get(id), copy))
      .map(({ kind, id, copy }) => this.records.change(kind, id, copy));
  }

  /** Lets the next request open records. */
  close(): void {
    this.isOver = true;
    void this.turn?.then(() => this.records.turn.release());
  }

  private takeTurn(): Promise<void> {
    // Nobody would end a turn that is taken now.
    if (this.isOver) throw new Error('the request is over: await what you open');
    this.turn ??= this.records.turn.acquire();
    return this.turn;
  }
}

const nothing = () => undefined;
const keyOf = (kind: SharedKind<object>, id: SharedId) => `${kind.name}.${id}`;
