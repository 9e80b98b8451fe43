/** A box on the screen, from its middle. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Another number hidden is worse than a bar, and a bar worse than some steps aside. */
const [numberWeight, barWeight, stepWeight] = [4, 1.5, 16];
const rows = [0, 1, -1, 2, -2, 3];
const columns = [0, 0.4, -0.4, 0.8, -0.8];
const rowHeight = 0.9;

const shared = (a: number, b: number, sizes: number) => Math.max(0, sizes / 2 - Math.abs(a - b));
const covered = (one: Place, other: Place) =>
  Math.min(shared(one.x, other.x, one.width + other.width), one.width, other.width) *
  Math.min(shared(one.y, other.y, one.height + other.height), one.height, other.height);

/** How far a number goes aside from where it is wanted, so that it hides no other number, and no bar if that can be. */
export function freePlace(wanted: Place, numbers: readonly Place[], bars: readonly Place[]): { x: number; y: number } {
  let best = { x: 0, y: 0 };
  let least = Number.POSITIVE_INFINITY;
  for (const row of rows) {
    for (const column of columns) {
      const aside = { x: column * wanted.width, y: row * rowHeight * wanted.height };
      const at = { ...wanted, x: wanted.x + aside.x, y: wanted.y + aside.y };
      const hidden = (others: readonly Place[]) => others.reduce((sum, other) => sum + covered(at, other), 0);
      const cost =
        numberWeight * hidden(numbers) + barWeight * hidden(bars) + stepWeight * Math.hypot(aside.x, aside.y);
      if (cost < least) [least, best] = [cost, aside];
    }
  }
  return best;
}
