/*
 * Changes a lazy copy in several ways, then checks that the original is untouched, that the
 * settled result has the changes, and that parts nobody looked at keep their identity.
 */
import { expect, test } from 'vitest';
import { isTouched, lazyCopy, settled } from './lazyCopy';

const bag = () => ({
  units: { a: { level: 1, worn: [1] }, b: { level: 2, worn: [] }, c: { level: 3, worn: [] } } as Record<string, object>,
  props: { 1: { num: 5 } } as Record<string, object>,
  size: 100,
});

test('what a request changes is in its copy only, and what it left alone is still the same object', () => {
  const original = bag();
  const copy = lazyCopy(original, 2);
  const unit = copy.units.a as { level: number; worn: number[] };
  unit.level = 7;
  unit.worn.push(2);
  // The proxy has no trap for this, so it removes the key from the copy's own parts; the original
  // has a separate object.
  delete copy.units.b;
  const fresh = { level: 1 };
  copy.units.d = fresh;
  // An assigned value is stored as it is, not copied, so this later change shows in the result.
  fresh.level = 2;

  const result = settled(copy);
  expect(original).toEqual(bag());
  expect(result).toEqual({
    ...bag(),
    units: { a: { level: 7, worn: [1, 2] }, c: { level: 3, worn: [] }, d: { level: 2 } },
  });
  expect(result.units.c).toBe(original.units.c);
  expect(result.props).toBe(original.props);
  expect([isTouched(copy, 'units'), isTouched(copy, 'props')]).toEqual([true, false]);
});

test('a name that every object knows is no entry, and asking for it makes none', () => {
  const copy = lazyCopy(bag(), 2);
  expect(Object.hasOwn(copy.units, 'constructor')).toBe(false);
  // Only own keys are copied and marked when read; an inherited one is just handed back.
  void copy.units.constructor;
  expect(Object.keys(settled(copy).units)).toEqual(['a', 'b', 'c']);
});
