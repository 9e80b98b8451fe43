/*
 * Checks where fitName breaks a name and how large it sets it; the pair in each row is the largest
 * size for two lines and their distance.
 */
import { expect, test } from 'vitest';
import { fitName } from './fitName';

test.each([
  ['a short name stands alone, as tall as there is room', 'ILSA', [128, 104], ['ILSA'], 216],
  ['two words share two lines', 'HIGH NOON', [128, 104], ['HIGH', 'NOON'], 128],
  [
    'three words break where both lines can be largest',
    'THE OLD LAMPLIGHTER',
    [128, 104],
    ['THE OLD', 'LAMPLIGHTER'],
    89,
  ],
  ['signs stand side by side', '第二意见', [120, 120], ['第二意见'], 122.5],
] as const)('%s', (_what, name, pair, lines, size) => {
  const fit = fitName(name, pair);
  expect(fit.lines).toEqual(lines);
  // With 0 digits, a size less than 0.5 off still passes.
  expect(fit.size).toBeCloseTo(size, 0);
});
