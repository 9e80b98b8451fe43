/*
 * Blends the values of a seeded 64 by 64 grid, in three layers of different scale.
 */
import { randomRow } from './random';

/** Soft hills: the same value for the same place. */
export function noise(seed: number): (x: number, y: number) => number {
  const random = randomRow(seed);
  const size = 64;
  const table = Array.from({ length: size * size }, () => random());
  // The second remainder brings negative places back into the grid: -1 becomes 63.
  const at = (x: number, y: number) => table[(((y % size) + size) % size) * size + (((x % size) + size) % size)];
  const smooth = (t: number) => t * t * (3 - 2 * t);
  const layer = (x: number, y: number) => {
    const [i, j] = [Math.floor(x), Math.floor(y)];
    const [s, t] = [smooth(x - i), smooth(y - j)];
    const top = at(i, j) + (at(i + 1, j) - at(i, j)) * s;
    const end = at(i, j + 1) + (at(i + 1, j + 1) - at(i, j + 1)) * s;
    return top + (end - top) * t;
  };
  // The weights add up to 1, so the result keeps the range of the table.
  return (x, y) => layer(x, y) * 0.6 + layer(x * 2.1 + 7, y * 2.1) * 0.28 + layer(x * 4.3, y * 4.3 + 11) * 0.12;
}
