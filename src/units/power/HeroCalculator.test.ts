/*
 * Checks the power calculation against small made-up tables, with the expected sums written out by
 * hand. The tests on units change a few fields of a default unit and a default account, and
 * `calculate` runs a new calculator over the two. A unit at level 10 starts from an attack of 145,
 * so each added effect shows as a separate term. The last test reads formulas directly, without a
 * unit.
 */
import { expect, test } from 'vitest';
import { testTables } from '../../foundation/config/testTables';
import type { Account } from './AccountBonuses';
import { HeroCalculator, type HeroRecord } from './HeroCalculator';
import { amountAt } from './PassiveSkills';

/**
 * `first` is the rank by which one skill displaces another of its group. Rows of a group must
 * stand in rising order, since the calculator takes the last one whose `unlock_lev` or `lev` fits.
 */
const passive = (id: number, group: number, unlock_lev: number, lev: number, first: number) => ({
  skill_id: id,
  skill_group_id: group,
  skill_type: 3,
  unlock_lev,
  lev,
  first,
});

/**
 * The unit's own groups are 10 and 11, in that order. Group 12 is in neither list, so skill 121
 * can come only from something the unit wears.
 */
const config = testTables({
  hero: [{ id: 21201, job: 2, activeSkill: [10], passiveSkill: [11] }],
  heroGrow: [{ heroID: 21201, atk: 100, atkGrow: 20_000, crit_ratio: 15_000 }],
  heroPromotion: [{ break_lev: 1, atk: 10, atkPro: 10_000 }],
  hero_star: [{ bid: 21201, star: 3, atk: 5, atkPro: 15_000 }],
  skill_lev: [
    { skill_id: 100, skill_group_id: 10, skill_type: 1, unlock_lev: 1, lev: 1 },
    passive(111, 11, 1, 1, 1),
    passive(112, 11, 50, 2, 2),
    passive(113, 11, 99, 3, 3),
    passive(121, 12, 1, 1, 1),
  ],
  skillPassive: [
    { id: 111, value: { atk_per: 1000, atk: 20 } },
    { id: 112, value: { atk_per: 2000, atk: 'lev*2+10' } },
    { id: 113, value: { atk_per: 5000 } },
    { id: 121, value: { hp_max: 300 } },
  ],
  guildLevel: [{ id: 4, stats_bonus: [{ atk: 50, crit_rate: 500 }] }],
  syncBonus: [{ id: 2, add_stats: { atk: 30, atk_per: 1000 } }],
  honorConfig: [
    { id: 1, group: 1, time: 0, atk: 1 },
    { id: 2, group: 1, time: 7, atk: 1000 },
  ],
  reform: [
    { group: 9, type: 3, lev: 1, lev_type: 2 },
    { group: 9, type: 3, lev: 7, lev_type: 2 },
  ],
  pilot: [
    { id: 1, step_type: 1, lev_type: 1, fetterid: 1, fetter_pilot_id: [1, 2], score: 7 },
    { id: 2, step_type: 1, lev_type: 1, fetterid: 0 },
  ],
  pilot_star: [
    { id: 1, star: 1, pram: [{ atk: 100 }, { crit_rate: 1000 }], ability_type: 2, score: 20 },
    { id: 2, star: 1, pram: [{ hp_max: 10 }] },
  ],
  pilot_lev: [{ type: 1, lev: 5, base_attr: [{ atk: 3 }] }],
  pilot_lev_step: [
    { id: 1, lev: 5, percent: 1000 },
    { id: 1, lev: 10, percent: 9000 },
  ],
  pilot_fetter: [
    { id: 1, star: 1, attr_up: 'atk,2000' },
    { id: 1, star: 1, attr_up: 'crit_rate,1000' },
    { id: 1, star: 1, attr_up: 'crit_rate,5000' },
  ],
  attrConfig: [
    { scoreType: 1, name: 'atk', scoreCom: 2 },
    { scoreType: 1, name: 'crit_ratio', scoreCom: 1 },
  ],
});

const nobody: Account = {
  serverTime: 1000,
  guildLevel: 0,
  syncLinkLevel: 0,
  isPilotOpen: false,
  pilotMap: {},
  pilotBonus: () => ({ haveNum: 0, maxNum: 0, attrMap: {} }),
  equipMap: {},
  chipMap: {},
  bonds: {},
};
/**
 * Both sync fields are 0, so the unit's own level 10 and step 1 count. Step and star must match
 * the rows for `break_lev` 1 and star 3, or their attack and growth factors drop out.
 */
const unit: HeroRecord = {
  id: 21201,
  idAlias: 'h',
  level: 10,
  steps: 1,
  star: 3,
  lock: 0,
  syncLevel: 0,
  syncHeroSteps: 0,
  pilotIdAlias: '',
  wearEquipMap: {},
  wearChipMap: {},
  reformMap: {},
};
/**
 * The spread makes a new record for each call, so the results that `update` writes into it don't
 * leak into `unit`.
 */
const calculate = (hero: Partial<HeroRecord>, account: Partial<Account> = {}) =>
  new HeroCalculator(config, { ...nobody, ...account }).update({ ...unit, ...hero });
const atk = (hero: Partial<HeroRecord>, account?: Partial<Account>) => calculate(hero, account).attr?.atk;

test('own passives raise the base', () => {
  // 100 + 10 + 5 and 2 x 1 x 1.5 a level make 145; the passive adds 20 and a tenth.
  expect(atk({})).toBeCloseTo((145 + 20) * 1.1);
});

test('a synced unit counts with its sync level, and the highest skill that it opens', () => {
  // Level 50 gives 50 x 2 x 1.5 = 150 on top of the flat 115. It also opens skill 112, which
  // brings 50 x 2 + 10 = 110 and a fifth; skill 113 needs level 99.
  expect(atk({ syncLevel: 50 })).toBeCloseTo((115 + 150 + 110) * 1.2);
});

test('bonuses join in two stages; the multiplier of a later one raises everything before it', () => {
  // The 165 x 1.1 is settled before the account joins in. The guild's 50 and the sync bonus's 30
  // are then added, and the tenth of the sync bonus raises all of it.
  expect(atk({}, { guildLevel: 4, syncLinkLevel: 2 })).toBeCloseTo((165 * 1.1 + 50 + 30) * 1.1);
  expect(calculate({}, { guildLevel: 4 }).attr?.critRate).toBeCloseTo(0.05);
});

test('a title that ended gives way to the next one of its group', () => {
  const without = atk({})!;
  // The server time is 1000, so an end at 999 has passed and one at 1001 has not. An end of 0
  // never passes.
  expect(atk({}, { titleMap: { 1: 0, 2: 999 } })).toBeCloseTo(without + 1);
  expect(atk({}, { titleMap: { 1: 0, 2: 1001 } })).toBeCloseTo(without + 1000);
});

test('the same passive counts once, whoever carries it', () => {
  const worn = (idAlias: string) => ({ id: 1, idAlias, attr: [{ id: 'hpMax', value: 100 }], skill: [121] }) as never;
  const hero = { wearEquipMap: { a: {}, b: {}, lost: {} } } as never;
  // Each piece brings its own 100, but skill 121 brings its 300 once, as an equal rank displaces
  // nothing. The worn key `lost` has no equipment in the account and is skipped.
  expect(calculate(hero, { equipMap: { a: worn('a'), b: worn('b') } }).attr?.hpMax).toBe(500);
});

test('a better passive on equipment or a chip takes the place of the own one, wherever that was counted', () => {
  const carrier = (idAlias: string, skill: number) => ({ id: 1, idAlias, skill: [skill] }) as never;
  const withoutPassive = 145;
  // Skill 112 on the equipment first takes 111 out of the own passives, then 113 on the chip takes
  // 112 out of the worn sum. Only the half of 113 remains.
  const hero = { wearEquipMap: { a: {} }, wearChipMap: { b: {} } } as never;
  // On the chip the last of the three; it raises everything of the first stage.
  const account = { equipMap: { a: carrier('a', 112) }, chipMap: { b: carrier('b', 113) } };
  expect(atk(hero, account)).toBeCloseTo(withoutPassive * 1.5);
});

test('a reform lifts a passive skill, whose new level takes the place of the old one', () => {
  const reformMap = { 3: { reformType: 3, groupId: 9 } };
  const reformData = { 9: { groupId: 9, level: 1 } };
  // `lev_type` 2 points to the second group of the unit, 11. Its level 1 plus 1 gives skill 112,
  // worth 2 x 10 + 10 = 30 and a fifth, although the unit is below that skill's unlock level of
  // 50.
  expect(atk({ reformMap }, { reformData })).toBeCloseTo((145 + 30) * 1.2);
  expect(atk({ reformMap })).toBeCloseTo(165 * 1.1);
  // The skill has three levels.
  expect(atk({ reformMap }, { reformData: { 9: { groupId: 9, level: 7 } } })).toBeCloseTo(145 * 1.5);
});

test('pilots count for every unit once their feature is open; the one aboard scores for its own', () => {
  const pilotMap = { js_1: { id: 1, idAlias: 'js_1', star: 1, level: 5 }, js_2: { id: 2, idAlias: 'js_2', star: 1 } };
  expect(atk({}, { pilotMap })).toBeCloseTo(165 * 1.1);
  // The bond gives a fifth, the milestone of level 5 a tenth, the level itself 3; of two lines for crits the last counts.
  const open = { pilotMap, isPilotOpen: true };
  expect(atk({}, open)).toBeCloseTo(165 * 1.1 + 100 * 1.3 + 3);
  expect(calculate({}, open).attr?.critRate).toBeCloseTo(0.1 * 1.6);
  // Both units get the star's score of 20, so the difference is the 7 of the pilot aboard.
  expect(calculate({ pilotIdAlias: 'js_1' }, open).combat! - calculate({}, open).combat!).toBe(7);
  // Attack weighs 2, so 314.5 gives 629. The crit ratio adds nothing, because it sits exactly at
  // the base that is subtracted before weighting.
  expect(calculate({}, open).combat).toBe(Math.ceil((181.5 + 133) * 2) + 20);
});

test('a formula is worked out from left to right', () => {
  // 20 x 15 + 300 = 600, and (20 + 10) x 2 = 60 because the sum comes first. A plain number
  // ignores the level.
  expect([amountAt(20, 'lev*15+300'), amountAt(20, 'lev+10*2'), amountAt(20, 5)]).toEqual([600, 60, 5]);
});
