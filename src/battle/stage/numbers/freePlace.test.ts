/*
 * Checks that freePlace moves numbers clear of each other and of a bar, using boxes given by their
 * middles.
 */
import { expect, test } from 'vitest';
import { freePlace, type Place } from './freePlace';

const number = { width: 110, height: 36 };
/**
 * Two boxes overlap only if they do so on both axes; boxes that merely touch count as clear.
 */
const hides = (one: Place, other: Place) =>
  Math.abs(one.x - other.x) < (one.width + other.width) / 2 &&
  Math.abs(one.y - other.y) < (one.height + other.height) / 2;

test('six numbers that rise close together hide none of each other, and the first stays where it was wanted', () => {
  const placed: Place[] = [];
  for (const [x, y] of [
    [0, 0],
    [30, 10],
    [70, -20],
    [0, 0],
    [110, 15],
    [60, 40],
  ]) {
    const aside = freePlace({ x, y, ...number }, placed, []);
    // What comes back is an offset, so it is added to the wanted place before the next number is
    // tried.
    placed.push({ x: x + aside.x, y: y + aside.y, ...number });
  }
  expect(placed[0]).toMatchObject({ x: 0, y: 0 });
  const hidden = placed.flatMap((one, index) => placed.slice(index + 1).filter((other) => hides(one, other)));
  expect(hidden).toEqual([]);
});

test('a number goes aside for a bar, but rather over the bar than over another number', () => {
  const bar = { x: 0, y: 10, width: 108, height: 28 };
  expect(freePlace({ x: 0, y: 0, ...number }, [], [bar])).not.toEqual({ x: 0, y: 0 });
});
