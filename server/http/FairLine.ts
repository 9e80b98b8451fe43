import { HttpError } from './HttpError';

/** Of one visitor. */
const mostWaiting = 5000;

/** Whoever hears this tries again later. */
export class LineTooLong extends HttpError {
  constructor() {
    super(503, 'too much is asked for at once');
  }
}

/**
 * Does one piece of work after the other. Visitors take turns: whoever asks for much waits for that alone, and all others pass.
 */
export class FairLine {
  /** What each visitor waits for; whose turn is next stands first. */
  private readonly lines = new Map<string, (() => Promise<void>)[]>();
  private isWorking = false;

  async do<Result>(visitor: string, work: () => Promise<Result>): Promise<Result> {
    const line = this.lines.get(visitor) ?? [];
    if (line.length >= mostWaiting) throw new LineTooLong();
    this.lines.set(visitor, line);
    return new Promise((resolve, reject) => {
      line.push(() => work().then(resolve, reject));
      if (!this.isWorking) void this.workOn();
    });
  }

  private async workOn(): Promise<void> {
    this.isWorking = true;
    // Who is put back behind the others comes round again.
    for (const [visitor, line] of this.lines) {
      const next = line.shift();
      this.lines.delete(visitor);
      if (line.length) this.lines.set(visitor, line);
      await next?.();
    }
    this.isWorking = false;
  }
}
