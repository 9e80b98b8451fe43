import { setImmediate as nextLoop } from 'node:timers/promises';

/** A piece of work that nobody of the same player is before any more. */
interface Piece {
  begin(): void;
  /** Hears how long the others had to wait for it, in ms. */
  heldUp?(ms: number): void;
}

/** Everybody's work, one piece after the other; that of different players at the same time. */
export class Turns {
  /** One for each player at most: who asks for much waits for the own work, and the others pass. */
  private readonly ready: Piece[] = [];
  private isBeginning = false;
  /** The end of the last piece of work of each player who has any running. */
  private readonly ends = new Map<number, Promise<void>>();

  take<T>(userId: number, work: () => Promise<T>, heldUp?: Piece['heldUp']): Promise<T> {
    const before = this.ends.get(userId);
    const turn = (before ? before.then(() => this.begin(heldUp)) : this.begin(heldUp)).then(work);
    const end = turn
      .then(
        () => {},
        () => {},
      )
      .then(() => {
        if (this.ends.get(userId) === end) this.ends.delete(userId);
      });
    this.ends.set(userId, end);
    return turn;
  }

  /** Ends when all work is done, with everything that it led to. */
  async settled(): Promise<void> {
    while (this.ends.size) await Promise.all(this.ends.values());
  }

  private begin(heldUp: Piece['heldUp']): Promise<void> {
    return new Promise((begin) => {
      this.ready.push({ begin, heldUp });
      if (!this.isBeginning) void this.beginAll();
    });
  }

  /** One in each loop, so that others are heard in between, however many there are. */
  private async beginAll(): Promise<void> {
    this.isBeginning = true;
    for (let next = this.ready.shift(); next; next = this.ready.shift()) {
      const since = performance.now();
      next.begin();
      await nextLoop();
      next.heldUp?.(performance.now() - since);
    }
    this.isBeginning = false;
  }
}

/** In ms. */
export const turnLimits = { longest: 15_000 };

/** Gives up on work that doesn't end: everybody who comes after it would wait for good. */
export async function inTime(work: void | Promise<void>): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('it came to no end')), turnLimits.longest);
  });
  await Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
