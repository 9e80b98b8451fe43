/** A held button goes on counting after a moment, twice as fast with each second. */
export class HeldButton {
  private step: 0 | 1 | -1 = 0;
  private seconds = 0;
  private counted = 0;

  begin(step: 1 | -1): void {
    this.step = step;
    this.seconds = 0;
    this.counted = 0;
  }

  /** The finger is off. Answers whether it was a tap: nothing was counted yet. */
  end(): boolean {
    const isTap = this.step !== 0 && this.counted === 0;
    this.step = 0;
    return isTap;
  }

  /** How much the time that passed adds or takes away. */
  pass(seconds: number): number {
    if (!this.step) return 0;
    this.seconds += seconds;
    const counting = this.seconds - patience;
    const total = counting < 0 ? 0 : Math.floor((first * (2 ** counting - 1)) / Math.LN2) + 1;
    const more = total - this.counted;
    this.counted = total;
    return more * this.step;
  }
}

const patience = 0.4;
/** How many steps a second at first. */
const first = 6;
