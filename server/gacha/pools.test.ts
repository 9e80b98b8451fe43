/*
 * Checks the pools' odds without a server. The first test draws very often from one pool and
 * compares the share of hits and the longest wait with the expected figures; the second reads the
 * chances straight from the odds. Both use the configuration tables the server uses, so a changed
 * table can fail them.
 */
import { sumBy } from 'es-toolkit';
import { expect, test } from 'vitest';
import { Random } from '../battle/Random';
import { configTables } from '../rules/tables';
import { type Counts, drawMany, poolOf, poolRules } from './pools';

/**
 * Enough to make chance small: a share of 2.3 percent means about 2300 hits, which stray by some
 * 50, while the test allows 230.
 */
const draws = 100_000;
/**
 * An id that is no unit, such as a supply, has 0 stars and so never counts as a hit.
 */
const starOf = (id: number) => configTables.get('hero')?.getRowFromColName('id', id)?.star ?? 0;
const isPilot = (id: number) => id >= 7001 && id <= 7008;

/** All results of that many draws, and the longest row without one of a kind. */
function drawn(poolId: number, isHit: (id: number) => boolean, target?: { need: number; heroId: number }) {
  // The pool's id is the seed, so a pool gives the same results on every run.
  const random = new Random(poolId);
  const counts: Counts = {};
  const ids = drawMany(random, poolRules.odds(poolOf(poolId), undefined, target), counts, draws).map(({ id }) => id);
  let [row, longest] = [0, 0];
  for (const id of ids) {
    // `row` is the number of misses since the last hit.
    row = isHit(id) ? 0 : row + 1;
    longest = Math.max(longest, row);
  }
  // The hit itself is one more draw: 39 misses in a row mean that it came with the 40th.
  return { share: (100 * ids.filter(isHit).length) / draws, longest: longest + 1, ids };
}

const isBest = (id: number) => starOf(id) === 5;
const wished = { need: 100, heroId: 25501 };

// After the name come the pool, what counts as a hit, the expected percentage, the most draws a
// hit may take and the target. Infinity stands where no wait is checked.
test.each([
  ['advanced', 1, isBest, 5.6, 40, undefined],
  ['friendship: four stars', 2, (id: number) => starOf(id) === 4, 2.3, Number.POSITIVE_INFINITY, undefined],
  ['camps', 4, isBest, 10.5, 30, undefined],
  ['limited: five stars', 7, isBest, 6.6, 30, undefined],
  ['limited: the featured unit', 7, (id: number) => id === 23501, 3.5, 100, undefined],
  ['wish build: the target', 8, (id: number) => id === 25501, 3.5, 100, wished],
  ['pilots: a good one', 9, (id: number) => id === 7003 || id === 7004, 12, 10, undefined],
  ['ace pilots: any', 10, isPilot, 36, 10, undefined],
])('%s come as often as told, and never later than promised', (_name, pool, isHit, percent, need, target) => {
  const { share, longest } = drawn(pool, isHit, target);
  // A tenth either way is allowed: 5.6 percent may turn out between 5.04 and 6.16.
  expect(share).toBeGreaterThan(percent * 0.9);
  expect(share).toBeLessThan(percent * 1.1);
  expect(longest).toBeLessThanOrEqual(need);
});

test('what a pool shows adds up, star by star', () => {
  const odds = poolRules.odds(poolOf(1));
  expect(sumBy(odds.prizes, ({ chance }) => chance)).toBeCloseTo(1);
  // Fractions become percentages with one decimal, 0.476 turning into 47.6. The 4.8 for five stars
  // is less than the 5.6 measured above, because hits that a promise brings aren't in it.
  const shown = poolRules.chancesByStar(odds).map(([star, chance]) => [star, Math.round(chance * 1000) / 10]);
  expect(shown).toEqual([
    [5, 4.8],
    [4, 47.6],
    [3, 47.6],
  ]);
  // Two favourites split the share of 0.3, so each gets 0.15 of the five-star chance, or 0.0072,
  // while the chance of five stars as a whole stays 0.048.
  const favoured = poolRules.odds(poolOf(1), { ids: [23501, 21501], share: 0.3 });
  expect(poolRules.chancesByStar(favoured)[0][1]).toBeCloseTo(0.048);
  expect(favoured.prizes.find(({ id }) => id === 23501)!.chance).toBeCloseTo(0.048 * 0.15);
  // One of a camp comes a day; whoever is wished for in her place counts from tomorrow on.
  expect(poolRules.wishedFavourites({ wishList: [21502, 23501], hitWishList: [21501] }).ids).toEqual([23501]);
  // With `onlySure` the favourite gets her half only among the prizes of the promise; in an
  // ordinary draw her chance stays small.
  const invited = poolRules.odds(poolOf(10), { ids: [7007], share: 0.5, onlySure: true });
  const chanceOf = (prizes: typeof odds.prizes) => prizes.find(({ id }) => id === 7007)!.chance;
  expect(chanceOf(invited.prizes)).toBeCloseTo(0.0227, 3);
  expect(chanceOf(invited.first[0].prizes)).toBeCloseTo(0.5);
});
