/** Chance that can be repeated: the same seed gives the same numbers. */
export class Random {
  constructor(private state: number) {}

  /** Always the same chance for the same words and numbers. */
  static of(...seeds: (string | number)[]): Random {
    let state = 0x811c9dc5;
    for (const letter of seeds.join(' ')) state = Math.imul(state ^ letter.charCodeAt(0), 0x01000193);
    return new Random(state);
  }

  /** From 0 to below 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  }

  /** True in that share of all cases. Certain outcomes cost no number. */
  happens(chance: number): boolean {
    return chance >= 1 || (chance > 0 && this.next() < chance);
  }

  /** Some of the entries, none twice. */
  some<T>(entries: readonly T[], count: number): T[] {
    const left = [...entries];
    const picked: T[] = [];
    while (left.length && picked.length < count) picked.push(...left.splice(Math.floor(this.next() * left.length), 1));
    return picked;
  }
}
