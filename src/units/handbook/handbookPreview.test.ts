/*
 * Checks with small tables that a preview takes its level from the promotion step that the type's
 * highest star reaches.
 */
import { expect, test } from 'vitest';
import { testTables } from '../../foundation/config/testTables';
import { previewOf } from './handbookPreview';

test('a type is shown at the last level that its highest star opens, whichever star the steps name', () => {
  const tables = testTables({
    hero: [
      { id: 1, max_star: 2 },
      { id: 2, max_star: 15 },
    ],
    heroGrow: [
      { heroID: 1, atkGrow: 10_000 },
      { heroID: 2, atkGrow: 10_000 },
    ],
    hero_star: [
      { bid: 1, star: 2, atkPro: 10_000 },
      { bid: 2, star: 15, atkPro: 10_000 },
    ],
    heroPromotion: [
      { break_lev: 0, max_lev: 10, need_star: 1, atkPro: 10_000 },
      { break_lev: 1, max_lev: 20, need_star: 3, atkPro: 10_000 },
      { break_lev: 2, max_lev: 30, need_star: 6, atkPro: 10_000 },
    ],
  });
  // Each growth factor is 10,000, which multiplies by one, so attack equals the level: 20 for the
  // type that ends at star 2, 30 for the one that ends at star 15.
  expect([previewOf(tables, 1)?.atk, previewOf(tables, 2)?.atk]).toEqual([20, 30]);
});
