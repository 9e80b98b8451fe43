/*
 * Checks the growth rules and the level cap functions against one small set of config tables.
 * Where an account is needed, a few units, item counts and optional account fields are wrapped in
 * a new GrowthRules, and its yes or no answers are compared; the cap functions take the tables
 * directly. The tests share these tables and some of the units, so a number changed here can shift
 * the expectations of several tests.
 */
import { expect, test } from 'vitest';
import { testTables } from '../../foundation/config/testTables';
import type { HeroRecord } from '../power/HeroCalculator';
import { type GrowthAccount, GrowthRules } from './GrowthRules';
import { lastStepOfStar, levelCaps, nextSyncGate } from './levelCaps';

const data = 4;
const standIn = 1103;
/**
 * Step 0 ends at level 2 and step 1 at level 4; the empty price of step 1 makes it the last. Each
 * star row asks for the same: one five-star copy of unit 1, two five-star units of camp 3 and one
 * item 9. The star and item lists of camp 3 pair up by position, so star 4 has item 8 and star 5
 * has `standIn`.
 */
const config = testTables({
  hero: [
    { id: 1, race: 3, max_star: 15 },
    { id: 2, race: 3, max_star: 10 },
    { id: 3, race: 1, max_star: 10 },
  ],
  heroLv: [
    { lv: 1, need: [{ id: data, num: 5 }], need_star: 1, sync_lev: 0 },
    { lv: 2, need: [], need_star: 1, sync_lev: 0 },
    { lv: 3, need: [{ id: data, num: 9 }], need_star: 5, sync_lev: 0 },
    { lv: 4, need: [], need_star: 6, sync_lev: 50 },
  ],
  heroPromotion: [
    { break_lev: 0, max_lev: 2, need: [{ id: 9, num: 1 }], need_star: 5 },
    { break_lev: 1, max_lev: 4, need: [], need_star: 6 },
  ],
  hero_star: [4, 5, 12].map((star) => ({
    bid: 1,
    star,
    hero_lev: 2,
    need1: [{ id: 1, star: 5, num: 1 }],
    need2: [{ camp: 3, star: 5, num: 2 }],
    need3: [{ id: 9, num: 1 }],
  })),
  massProduceConfig: [
    { id: 'camp_common_3_star', name: [4, 5] },
    {
      id: 'camp_common_3_item',
      name: [
        { id: 8, num: 1 },
        { id: standIn, num: 1 },
      ],
    },
  ],
  extractLimitConfig: [{ id: '1-1', extract_lock: 1 }],
  syncConfig: [
    { id: 'sync_heroes', name: [2] },
    { id: 'breach_level', name: [4] },
  ],
});

const unit = (idAlias: string, more: Partial<HeroRecord> = {}): HeroRecord =>
  ({ id: 1, idAlias, level: 2, steps: 0, star: 5, lock: 0, syncLevel: 0, ...more }) as HeroRecord;

/**
 * Makes new rules on each call, because an instance keeps its locked keys, its materials and its
 * count of high units after first use.
 */
const rules = (units: HeroRecord[], items: Record<number, number> = {}, more: Partial<GrowthAccount> = {}) =>
  new GrowthRules(config, {
    heroMap: Object.fromEntries(units.map((one) => [one.idAlias, one])),
    lineups: {},
    syncLevel: 0,
    isBreached: false,
    countOf: (id) => items[id] ?? 0,
    ...more,
  });

test('a unit levels up to the cap of its step, and breaks through there alone', () => {
  const rich = rules([], { [data]: 100, 9: 100 });
  const steps = (hero: HeroRecord) => [rich.canLevelUp(hero), rich.canStepUp(hero)];
  expect(steps(unit('a', { level: 1 }))).toEqual([true, false]);
  // Level 2 is the cap of step 0, so only the step is open; five stars satisfy both the step and
  // level 3 behind it.
  expect(steps(unit('a'))).toEqual([false, true]);
  expect(steps(unit('a', { star: 4 }))).toEqual([false, false]);
  // A sync level on the unit itself rules out both, before caps and prices are looked at.
  expect(steps(unit('a', { syncLevel: 60 }))).toEqual([false, false]);
  expect(steps(unit('a', { level: 4, steps: 1, star: 15 }))).toEqual([false, false]);
  expect(rules([], { [data]: 4 }).canLevelUp(unit('a', { level: 1 }))).toBe(false);
});

test('the three caps, and the sync level that opens the next level', () => {
  // Five stars open level 3 but not level 4, which asks for six; sync level 0 stops there too, as
  // level 4 asks for 50.
  expect(levelCaps(config, 1, 5, 0)).toEqual([4, 3, 3]);
  expect(levelCaps(config, 1, 6, 50)).toEqual([4, 4, 4]);
  // With no gate left the level is Number.MAX_VALUE, so it can't lower the minimum taken in
  // levelCaps.
  expect([nextSyncGate(config, 0), nextSyncGate(config, 50)]).toEqual([
    [4, 50],
    [Number.MAX_VALUE, 50],
  ]);
  // Four stars fall short of the five that step 0 asks for; five pass it and stop at step 1, which
  // asks for six.
  expect([4, 5, 9].map((star) => lastStepOfStar(config, star))).toEqual([0, 1, 1]);
});

const main = unit('main');
const copy = unit('copy');
/**
 * Unit 2 shares camp 3 with unit 1, so these two serve as camp units but not as copies.
 */
const camp = [unit('x', { id: 2 }), unit('y', { id: 2 })];
const ore = { 9: 1 };

// The two answers are without and with locked copies counted. A row that gives no items gets one
// item 9, so the price is missing only where an empty map is passed. With a substitute, one camp
// unit and one item make up the two that are asked for.
test.each<[string, boolean[], HeroRecord[], Record<number, number>?, Partial<GrowthAccount>?]>([
  ['everything is there', [true, true], [main, copy, ...camp]],
  ['no items', [false, false], [main, copy, ...camp], {}],
  ['the unit itself is no copy', [false, false], [main, ...camp]],
  ['a locked copy counts only when the player may release it', [false, true], [main, unit('c', { lock: 1 }), ...camp]],
  ['a locked camp unit never does', [false, false], [main, copy, camp[0], unit('z', { id: 2, lock: 1 })]],
  ['one of another camp', [false, false], [main, copy, camp[0], unit('z', { id: 3 })]],
  ['a substitute stands in', [true, true], [main, copy, camp[0]], { ...ore, [standIn]: 1 }],
  [
    'a unit of the main team is kept',
    [false, false],
    [main, copy, ...camp],
    ore,
    { lineups: { '1-1': [null, { heroIdAliasList: [null, 'x'] }] } },
  ],
])('a star needs copies, camp units and items: %s', (_, expected, units, items = ore, more = {}) => {
  const some = rules(units, items, more);
  expect([some.canStarUp(main), some.canStarUp(main, true)]).toEqual(expected);
});

test('levels, three stars and the twelfth hold a unit back', () => {
  const all = [copy, ...camp];
  const low = unit('main', { level: 1 });
  expect(rules([low, ...all], ore).canStarUp(low)).toBe(false);
  expect(rules([low, ...all], ore).canStarUp({ ...low, syncLevel: 2 })).toBe(true);
  expect(rules(all, ore).canStarUp(unit('main', { star: 3 }))).toBe(false);
  const high = unit('main', { star: 12 });
  // The star 12 row still takes five-star material, so the breach alone makes the difference.
  expect([rules(all, ore).canStarUp(high), rules(all, ore, { isBreached: true }).canStarUp(high)]).toEqual([
    false,
    true,
  ]);
});

test('only free units that fit are taken, none of them twice', () => {
  const some = rules([main, copy, ...camp, unit('locked', { lock: 1 }), unit('low', { star: 4 })]);
  const fits = (copies: string[], others: (string | number)[]) => some.fitsStarUp(main, copies, others);
  expect(fits(['copy'], ['x', 'y'])).toBe(true);
  // The account holds no items here: the item's id is compared, and the bag is not counted.
  expect(fits(['copy'], ['x', standIn])).toBe(true);
  // Item 8 stands in for four-star units, while this star asks for five-star ones.
  expect(fits(['copy'], ['x', 8])).toBe(false);
  expect(fits(['copy'], ['x', 'x'])).toBe(false);
  expect(fits(['copy'], ['copy', 'y'])).toBe(false);
  expect(fits(['main'], ['x', 'y'])).toBe(false);
  expect(fits(['locked'], ['x', 'y'])).toBe(false);
  expect(fits(['low'], ['x', 'y'])).toBe(false);
  // A plain object answers to `constructor` through its prototype; only own keys of the map count
  // as units.
  expect(fits(['constructor'], ['x', 'y'])).toBe(false);
  expect(fits(['copy'], ['x'])).toBe(false);
});

test('a limit breach keeps as many high units as it took', () => {
  const high = ['a', 'b', 'c'].map((idAlias) => unit(idAlias, { level: 4 }));
  const low = unit('d', { level: 3 });
  const stands = (units: HeroRecord[], isBreached: boolean, ...leaving: HeroRecord[]) =>
    rules(units, {}, { isBreached }).breachStandsWithout(...leaving);
  const all = [...high, low];
  // Three units have level 4 and the breach needs two: one may leave, two may not. The level 3
  // unit doesn't count, and without a breach all may go.
  expect([stands(all, true, high[0], low), stands(all, true, high[0], high[1]), stands(all, false, ...all)]).toEqual([
    ...[true, false, true],
  ]);
  // Who has reset some of them long ago keeps the breach, and the units that are left.
  expect([stands([high[0], low], true, low), stands([high[0], low], true, high[0])]).toEqual([true, false]);
});
