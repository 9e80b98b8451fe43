import { setImmediate as nextLoop } from 'node:timers/promises';

/** Everybody's work, one piece after the other; that of different players at the same time. */
export class Turns {
  /** When the last piece of work may begin: one in each loop, so that others are heard in between, however many there are. */
  private begin = Promise.resolve();
  /** The end of the last piece of work of each player who has any running. */
  private readonly ends = new Map<number, Promise<void>>();

  take<T>(userId: number, work: () => Promise<T>): Promise<T> {
    this.begin = this.begin.then(() => nextLoop());
    const turn = Promise.all([this.begin, this.ends.get(userId)]).then(work);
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
}

const longestTurn = 15_000;

/** Gives up on work that doesn't end: everybody who comes after it would wait for good. */
export async function inTime(work: void | Promise<void>): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('it came to no end')), longestTurn);
  });
  await Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
