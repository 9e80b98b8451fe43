/** Above this part of a screen's picture the machine has no time for every one of them. */
const mostWork = 0.5;
/** Times waver: a game that draws every picture of the screen must not miss one. */
const jitter = 0.5;

/**
 * Chooses among the pictures of the screen those that the game draws. They follow each other evenly, as near to the rate asked
 * for as the screen allows: 45 a second are 60 of a usual screen, or 30 on a machine that has no time for more.
 */
export class Pace {
  private lastCall = 0;
  private lastFrame = 0;
  /** How long the last frames took, in ms. */
  private work = 0;

  /** Called for every picture of the screen: the ms since the last frame when the next one is due, or 0. */
  next(time: number, rate: number): number {
    const picture = time - this.lastCall;
    const passed = time - this.lastFrame;
    this.lastCall = time;
    const early = this.work < mostWork * picture ? 0.45 * picture : jitter;
    if (passed < 1000 / rate - early) return 0;
    this.lastFrame = time;
    return passed;
  }

  /** How long a frame has taken. */
  note(ms: number): void {
    this.work += (ms - this.work) / 10;
  }

  /** The time until now doesn't count. */
  skipTo(time: number): void {
    this.lastFrame = time;
  }
}
