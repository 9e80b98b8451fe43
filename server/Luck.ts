import { randomFillSync } from 'node:crypto';
import { Random } from './battle/Random';

const range = 2 ** 32;

/** Chance that nobody can foresee, however many of its numbers they know: what players draw is made with it. */
export class Luck extends Random {
  private readonly numbers = new Uint32Array(256);
  private used = this.numbers.length;

  constructor() {
    super(0);
  }

  override next(): number {
    if (this.used === this.numbers.length) {
      randomFillSync(this.numbers);
      this.used = 0;
    }
    return this.numbers[this.used++] / range;
  }
}
