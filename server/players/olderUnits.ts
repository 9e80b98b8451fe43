import { mapValues, partition, sumBy } from 'es-toolkit';
import { ALLOY, GOLD, STAR_CORE } from '../../content/itemIds';
import { range, tidy } from '../../content/rows';
import { heroLv, heroPromotion } from '../../content/tables/growth';
import { addedUp } from '../../src/data/bag/addedUp';
import type { HeroData, ItemEntry } from '../../src/net/protocol';
import type { PlayerRecord } from './PlayerRecord';

/** What each star of a unit took, by the unit's key: older servers kept it beside the units. */
type StarUps = Record<string, ItemEntry[][]>;
/** With the first level that was bought at today's prices, if there was one. */
type OlderUnit = HeroData & { dearFrom?: number; dearStar?: number };

/** Fills in what was paid for the units of an older file, once. What newer servers have noted since then is part of it. */
export function withPrices({ own: kept, bag, ...record }: PlayerRecord): PlayerRecord {
  const { starUps = {}, ...own } = kept as PlayerRecord['own'] & { starUps?: StarUps };
  if (own.knowsPrices) return { ...record, bag, own };
  const heroMap = mapValues(bag.heroMap, (unit) => withPrice(unit, starUps[unit.idAlias]));
  return { ...record, bag: { ...bag, heroMap }, own };
}

/** Every unit began at level 1. */
function withPrice({ dearFrom, dearStar: _, ...unit }: OlderUnit, starUps: ItemEntry[][] = []): HeroData {
  const { level, star, paid } = unit;
  if (level === 1 && !starUps.length) return unit;
  const noted = notedFrom(unit);
  const dear = Math.min(dearFrom ?? noted, noted);
  const levels = range(1, level - 1).flatMap((lv) => (lv < dear ? earlierPrice(lv) : priceOf(lv)));
  const [stars, units] = partition(starUps.flat(), ({ id }) => id === ALLOY || id === STAR_CORE);
  return {
    ...unit,
    paid: {
      firstStar: (paid?.firstStar ?? star) - starUps.length,
      levels: addedUp(levels),
      stars: addedUp([...stars, ...(paid?.stars ?? [])]),
      units: addedUp([...units, ...(paid?.units ?? [])]),
    },
  };
}

/** What leads on from a level: at each tenth a breakthrough. */
function priceOf(lv: number): ItemEntry[] {
  const row = lv % 10 ? heroLv[lv - 1] : heroPromotion[lv / 10 - 1];
  return row?.need ?? [];
}

/** It took as much gold, but of the data or metal another number. */
function earlierPrice(lv: number): ItemEntry[] {
  const step = lv / 10;
  const metal = step < 5 ? 10 * step ** 2 : 8 * (step - 3) ** 2;
  const num = tidy(lv % 10 ? 30 * lv ** 1.6 + 20 : metal);
  return priceOf(lv).map((item) => (item.id === GOLD ? item : { id: item.id, num }));
}

/** The level from which on the unit itself tells what it took. */
function notedFrom({ level, paid }: HeroData): number {
  const goldIn = (items: ItemEntry[] = []) => sumBy(items, ({ id, num }) => (id === GOLD ? num : 0));
  let from = level;
  for (let left = goldIn(paid?.levels); left > 0 && from > 1; left -= goldIn(priceOf(from))) from--;
  return from;
}
