/*
 * Checks the two ways of choosing merge materials: the quick fill, which picks a whole group by
 * type, and the toggle, which adds or removes one chip at a time.
 */
import { expect, test } from 'vitest';
import type { ChipRecord } from '../chips/chipData';
import { quickFill, toggleMaterial } from './materials';

/**
 * Chips of one call share their id but differ in idAlias, by which toggleMaterial tells them
 * apart.
 */
const chips = (type: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: type, idAlias: `${type}/${index}` }) as ChipRecord);
const typesOf = (list: ChipRecord[] | null) => list?.map(({ id }) => id);

// With 3 and 4 chips neither type reaches five, so all three of the first type go in.
test.each([
  [3, 6, Array(5).fill(102)],
  [3, 4, Array(3).fill(101)],
  [7, 9, Array(5).fill(101)],
  [0, 1, [102]],
  [0, 0, []],
])('with %i chips of one type and %i of the next, a quick fill takes %j', (low, high, expected) => {
  expect(typesOf(quickFill([...chips(101, low), ...chips(102, high)]))).toEqual(expected);
});

test('chips of one type only go in together, five at most', () => {
  const [first, ...others] = chips(101, 6);
  const [stranger] = chips(102, 1);
  const full = [first, ...others.slice(0, 4)];
  expect(toggleMaterial([], first)).toEqual([first]);
  expect(toggleMaterial(full, first)).toEqual(full.slice(1));
  expect(toggleMaterial(full, others[4])).toBeNull();
  expect(toggleMaterial(full, stranger)).toEqual([stranger]);
});
