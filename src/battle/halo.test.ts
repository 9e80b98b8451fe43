/*
 * Checks which camp conditions a lineup fulfils, and that lineups of different shape find
 * different halos in the server's config tables.
 */
import { expect, test } from 'vitest';
import { configTables } from '../../server/rules/tables';
import { activateRaceConditions, getHaloByRaceArr } from './halo';

// In [1, 1, 5, 2, 2, 2] the 5 joins the smaller camp, which gives 3 and 3; in [1, 5, 2, 2, 2, 2]
// it joins the larger one, since 4 is past an even split.
test.each([
  [[1, 1, 1, 2, 2, 2], { 1: 3, 2: 3 }],
  [[1, 1, 1, 1, 2, 3], { 0: 4 }],
  [[1, 1, 2, 2, 3, 3], { 1: 2, 2: 2, 3: 2 }],
  [[1, 1, 5, 2, 2, 2], { 1: 3, 2: 3 }],
  [[1, 5, 2, 2, 2, 2], { 0: 5 }],
  [[1, 1, 1, 1, 5, 5], { 1: 6 }],
  [[5, 5, 5, 4, 4, 4], { 5: 3, 4: 3 }],
  [[5, 5, 5, 4], { 0: 3 }],
  [[1, 2], {}],
  [[], {}],
])('the camps %j fulfil %j', (races, conditions) => {
  expect(activateRaceConditions(races)).toEqual(conditions);
});

test('a full camp, two halves and three pairs each have a halo of their own; nobody has none', () => {
  const lineups = [[1, 1, 1, 1, 1, 1], [1, 1, 1, 6, 6, 6], [1, 1, 2, 2, 3, 3], [1, 1, 1], []];
  const halos = lineups.map((races) => getHaloByRaceArr(configTables, races));
  expect(new Set(halos).size).toBe(5);
  expect(halos.at(-1)).toBe(0);
});
