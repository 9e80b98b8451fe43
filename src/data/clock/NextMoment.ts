import { AppMain } from '../../foundation/AppMain';

/** A browser's timer can't wait longer. */
const longestWait = 2 ** 31 - 1;

/** Calls when the next of some server times has come, as a red dot has to appear by itself then. */
export class NextMoment {
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly times: () => number[],
    private readonly onMoment: () => void,
  ) {}

  /** To be called whenever the times have changed. */
  watch(): void {
    clearTimeout(this.timer);
    const now = AppMain.Invoke.userData.getServerTime();
    const next = Math.min(...this.times().filter((time) => time > now));
    if (next === Infinity) return;
    this.timer = setTimeout(
      () => {
        this.onMoment();
        this.watch();
      },
      Math.min(next - now + 50, longestWait),
    );
  }
}
