/** How much of something one connection may have: so much at once, and so much a second in the long run. */
export class Allowance {
  private left: number;
  private last = performance.now();

  constructor(
    private readonly atOnce: number,
    private readonly perSecond: number,
  ) {
    this.left = atOnce;
  }

  /** Whether that was allowed; it counts either way, so that a flood runs ever deeper into debt. */
  spend(num = 1): boolean {
    this.refill();
    this.left -= num;
    return this.left >= 0;
  }

  /** The same without debts: what there isn't can't be taken. */
  take(): boolean {
    this.refill();
    if (this.left < 1) return false;
    this.left--;
    return true;
  }

  private refill(): void {
    const now = performance.now();
    this.left = Math.min(this.atOnce, this.left + ((now - this.last) / 1000) * this.perSecond);
    this.last = now;
  }

  get debt(): number {
    return Math.max(0, -this.left);
  }

  /** The seconds until it is paid. */
  get wait(): number {
    return this.debt / this.perSecond;
  }
}
