/*
 * Holds the comparison and the client's merge rule together. Each row gives a state before, a
 * state after and the exact delta expected. That delta is then merged into a deep copy of the
 * first state, which has to end up equal to the second.
 */
import { cloneDeep } from 'es-toolkit';
import { expect, test } from 'vitest';
import { DELETE_MARKER, mergeData } from '../../src/data/mergeData';
import { difference } from './difference';

test.each([
  ['a changed field', { a: { b: 1, c: 2 } }, { a: { b: 3, c: 2 } }, { a: { b: 3 } }],
  ['a lost key', { a: { b: 1, c: 2 } }, { a: { c: 2 } }, { a: { b: DELETE_MARKER } }],
  ['an emptied map', { a: { b: 1 } }, { a: {} }, { a: {} }],
  ['a shorter list', { a: [1, 2] }, { a: [1] }, { a: [1] }],
  ['a map instead of a number', { a: 5 }, { a: { b: 1 } }, { a: { b: 1 } }],
  ['a number instead of a map', { a: { b: 1 } }, { a: 5 }, { a: 5 }],
  ['something new', {}, { a: { b: [] } }, { a: { b: [] } }],
  ['an undefined field', { a: 1 }, { a: undefined }, { a: DELETE_MARKER }],
  ['nothing', { a: { b: [1, { c: 2 }] } }, { a: { b: [1, { c: 2 }] } }, undefined],
])('the delta of %s brings a client to the same state', (_, before: object, after: object, delta: unknown) => {
  const found = difference(before, after);
  expect(found).toEqual(delta);
  const client = cloneDeep(before);
  // No delta means no change, so an empty object is merged then.
  mergeData(client, found ?? {});
  // toEqual passes over undefined keys, so a deleted `a` matches `{ a: undefined }`.
  expect(client).toEqual(after);
});
