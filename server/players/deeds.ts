import * as v from 'valibot';
import type { Change, Vault } from '../store/Vault';
import type { Player } from './Player';

const folder = 'deeds';

/** Something that one player does to another. It happens in the other's own turn, exactly once. */
export interface Deed<Details extends object> {
  name: string;
  act(player: Player, details: Details): void | Promise<void>;
}

// biome-ignore lint/suspicious/noExplicitAny: each deed knows its own details
const known = new Map<string, Deed<any>>();

/** Declares a deed. The name stays in files: give it another one, and the deeds under way are lost. */
export function deed<Details extends object>(name: string, act: Deed<Details>['act']): Deed<Details> {
  if (known.has(name)) throw new Error(`two deeds are named ${name}`);
  const one = { name, act };
  known.set(name, one);
  return one;
}

export interface SentDeed {
  userId: number;
  name: string;
  details: object;
  /** Not before this time. */
  at?: number;
}

const shape = v.looseObject({ userId: v.number(), name: v.string(), details: v.looseObject({}) });

/** Deeds that were done and haven't reached their player yet, each in a file, in the order in which they were done. */
export class Deeds {
  private readonly waiting = new Map<string, SentDeed>();
  private last = 0;

  static async open(vault: Vault): Promise<Deeds> {
    const deeds = new Deeds();
    const numbers = (await vault.list(folder)).flatMap((file) => /(\d+)\.json$/.exec(file)?.[1] ?? []).map(Number);
    for (const number of numbers.sort((a, b) => a - b)) {
      const deed = vault.read<SentDeed>(fileOf(number), (content) => v.is(shape, content));
      if (deed) deeds.waiting.set(fileOf(number), deed);
      deeds.last = number;
    }
    return deeds;
  }

  /** Who has deeds waiting whose time has come since then. */
  receivers(since: number, now: number): number[] {
    const due = [...this.waiting.values()].filter(({ at = 0 }) => at > since && at <= now);
    return [...new Set(due.map(({ userId }) => userId))];
  }

  waitingFor(userId: number, now: number): string[] {
    return [...this.waiting].flatMap(([file, deed]) => (deed.userId === userId && (deed.at ?? 0) <= now ? file : []));
  }

  async carryOut(file: string, player: Player): Promise<void> {
    const { name, details } = this.waiting.get(file)!;
    const deed = known.get(name);
    if (!deed) throw new Error(`no deed is named ${name}`);
    await deed.act(player, details);
  }

  sent(deed: SentDeed): Change {
    const file = fileOf(++this.last);
    return { file, content: deed, saved: () => this.waiting.set(file, deed) };
  }

  done(file: string): Change {
    return { file, saved: () => this.waiting.delete(file) };
  }
}

const fileOf = (number: number) => `${folder}/${number}.json`;
