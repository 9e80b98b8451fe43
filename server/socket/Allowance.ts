/** How much one connection may send: so many frames at once, and so many a second in the long run. */
export class Allowance {
  private left: number;
  private last = performance.now();

  constructor(
    private readonly atOnce: number,
    private readonly perSecond: number,
  ) {
    this.left = atOnce;
  }

  /** Whether one more is allowed; it counts either way, so that a flood runs ever deeper into debt. */
  spend(): boolean {
    const now = performance.now();
    this.left = Math.min(this.atOnce, this.left + ((now - this.last) / 1000) * this.perSecond) - 1;
    this.last = now;
    return this.left >= 0;
  }

  get debt(): number {
    return Math.max(0, -this.left);
  }
}
