/*
 * Turns the odds of a pool into lines of text: a title, the chance by star, an empty line, then
 * the prizes with their own chances. The star figures come from starRates, which rateRows.ts
 * shares, so both places print the same percentages.
 */
import { sortBy } from 'es-toolkit';
import { percent } from '../../data/bag/dropGoods';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import type { Odds } from '../PoolRules';
import { type Pool, rules } from '../pools/Pool';

/** The chance of each star, then of every single thing, the rarest first. */
export function rateLines(pool: Pool): string[] {
  const { odds } = pool;
  const byStar = starRates(odds).map(([star, rate]) => i18nMgr._getLabel('ui_rateOfStar', [star, rate]));
  const { Bag } = AppMain.Invoke;
  // Negating the colour puts the highest first; equal colours fall back to ascending id.
  const each = sortBy(odds.prizes, [({ id }) => -Bag.GetColorById(id), 'id']).map(({ id, num, chance }) => {
    const name = i18nMgr._getLabel(Bag.GetNameById(id));
    return `${num > 1 ? `${name} x${num}` : name}  ${percent(chance)}`;
  });
  return [i18nMgr._getLabel('wishpool_rate_title'), ...byStar, '', ...each];
}

export const starRates = (odds: Odds): [star: number, rate: string][] =>
  rules()
    .chancesByStar(odds)
    .map(([star, chance]) => [star, percent(chance)]);
