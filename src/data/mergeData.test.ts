/*
 * Checks mergeData on plain records. Each row of the table holds a target, a delta and the
 * expected result; the merge works in place, so the row's own target is compared. Two more tests
 * cover the delta's objects and the prototypes.
 */
import { expect, test } from 'vitest';
import { DELETE_MARKER, mergeData } from './mergeData';

const gone = DELETE_MARKER;

test.each([
  ['a marker deletes its key at any depth', { a: { b: 1, c: 2 } }, { a: { b: gone } }, { a: { c: 2 } }],
  ['a marker of a whole record', { a: { b: 1 }, c: 2 }, { a: gone }, { c: 2 }],
  ['a marker for a key that is not there', { a: 1 }, { b: gone, c: { d: gone } }, { a: 1, c: {} }],
  ['a list replaces the old one', { list: [1, 2] }, { list: [3] }, { list: [3] }],
  ['an empty map clears', { m: { x: 1 } }, { m: {} }, { m: {} }],
  ['a map takes the place of a number', { m: 5 }, { m: { x: 1 } }, { m: { x: 1 } }],
  ['a map merges key by key', { m: { x: 1, y: 1 } }, { m: { x: 2 } }, { m: { x: 2, y: 1 } }],
  ['null overwrites', { m: { x: 1 } }, { m: null }, { m: null }],
  ['a marker inside a list', { list: [] }, { list: [{ a: 1, b: gone }, gone, 2] }, { list: [{ a: 1 }, 2] }],
  ['one more than the marker is a number', { a: 1 }, { a: gone + 1 }, { a: gone + 1 }],
])('%s', (_, target, delta, merged) => {
  mergeData(target, delta);
  expect(target).toEqual(merged);
});

test('the record shares nothing with the delta', () => {
  const delta = { hero: { worn: [{ id: 1 }] } };
  const target: Record<string, unknown> = {};
  mergeData(target, delta);
  // Merges into the hero that the first call stored; if that were the delta's own object, the
  // level would turn up in the delta.
  mergeData(target, { hero: { level: 2 } });
  expect(delta).toEqual({ hero: { worn: [{ id: 1 }] } });
  expect((target.hero as typeof delta.hero).worn[0]).not.toBe(delta.hero.worn[0]);
});

test('a delta reaches no prototype', () => {
  const target = {};
  // JSON.parse makes "__proto__" an own key, which Object.keys lists; in an object literal it
  // would set the prototype instead.
  mergeData(
    target,
    JSON.parse('{"__proto__":{"hacked":1},"constructor":{"prototype":{"hacked":1}},"a":{"__proto__":{"hacked":1}}}'),
  );
  expect(({} as { hacked?: number }).hacked).toBeUndefined();
  expect(Object.getPrototypeOf(target)).toBe(Object.prototype);
});
