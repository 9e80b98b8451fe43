import { baseStarOf, campOf, cast } from '../cast';
import { dismantling } from '../dropGroups';
import * as id from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, settings, tidy } from '../rows';
import { hero } from './units';

const TOP_LEVEL = 100;

/** Experience that completes each player level, and what is given as it is reached. */
export const playerLevel: { lev: number; exp: number; reward: ItemEntry[] }[] = range(1, TOP_LEVEL).map((lev) => ({
  lev,
  reward: lev === 1 ? [] : items([id.DIAMOND, lev % 10 ? 10 : 100], [id.GOLD, lev * 500]),
  exp: lev === TOP_LEVEL ? 0 : tidy(60 * lev ** 1.9 + 40, 3),
}));

/** The level at which each breakthrough step ends. */
const levelCaps = range(1, 10).map((step) => step * 10);

/** The star that a unit needs for a level. */
const starFor = (lv: number) => (lv <= 30 ? 1 : lv <= 40 ? 3 : lv <= 60 ? 4 : 5);

export interface HeroLvRow {
  lv: number;
  /** Cost of the next level: empty where only a breakthrough leads on, and at the last. */
  need: ItemEntry[];
  need_star: number;
  sync_lev: number;
}

const levelPrice = (lv: number) =>
  items([id.COMBAT_DATA, tidy(8 * lv ** 2.1 + 20)], [id.GOLD, tidy(50 * lv ** 1.5 + 50)]);

export const heroLv: HeroLvRow[] = range(1, TOP_LEVEL).map((lv) => ({
  lv,
  need: levelCaps.includes(lv) ? [] : levelPrice(lv),
  need_star: starFor(lv),
  sync_lev: lv <= 60 ? 0 : lv <= 80 ? 50 : 70,
}));

export interface HeroPromotionRow {
  break_lev: number;
  max_lev: number;
  /** The star that a unit needs to break through from here. */
  need_star: number;
  need: ItemEntry[];
  hp_max: number;
  atk: number;
  def: number;
  speed: number;
  hpPro: number;
  atkPro: number;
  defPro: number;
  speedPro: number;
}

export const heroPromotion: HeroPromotionRow[] = levelCaps.map((max_lev, step) => {
  const factor = 10_000 + step * 1100;
  const isLast = max_lev === TOP_LEVEL;
  const metal: [number, number] = step < 4 ? [id.ALLOY, 7 * (step + 1) ** 2] : [id.FINE_ALLOY, 4 * (step - 2) ** 2];
  return {
    break_lev: step,
    max_lev,
    need_star: starFor(isLast ? max_lev : max_lev + 1),
    need: isLast ? [] : items(metal, [id.GOLD, 2000 * (step + 1) ** 2]),
    hp_max: step * 260,
    atk: step * 30,
    def: step * 12,
    speed: step * 4,
    hpPro: factor,
    atkPro: factor,
    defPro: factor,
    speedPro: 10_000,
  };
});

export interface HeroStarRow {
  bid: number;
  star: number;
  hero_lev: number;
  need1: { id: number; star: number; num: number }[];
  need2: { camp: number; star: number; num: number }[];
  need3: ItemEntry[];
  hp_max: number;
  atk: number;
  def: number;
  speed: number;
  hpPro: number;
  atkPro: number;
  defPro: number;
  speedPro: number;
}

type StarNeed = Pick<HeroStarRow, 'hero_lev' | 'need1' | 'need2' | 'need3'>;

const nothing: StarNeed = { hero_lev: 1, need1: [], need2: [], need3: [] };

const starUp = (unitId: number, star: number): StarNeed => {
  const camp = campOf(unitId);
  const own = baseStarOf(unitId);
  // The fifth star takes units alone, fresh from the yard: that is what quick star-up does with them.
  if (star === 4) {
    return { ...nothing, need1: [{ id: unitId, star: 4, num: 2 }], need2: [{ camp, star: 4, num: 3 }] };
  }
  return {
    hero_lev: Math.min(TOP_LEVEL, (star - 3) * 10),
    need1: [{ id: unitId, star: own, num: star < 12 ? 1 : 2 }],
    need2: [{ camp, star: 5, num: star < 7 ? 1 : star < 10 ? 2 : 3 }],
    need3: star < 7 ? items([id.ALLOY, 20 * (star - 3) ** 2]) : items([id.STAR_CORE, 20 * (star - 6)]),
  };
};

export const hero_star: HeroStarRow[] = cast.flatMap(({ id: bid }) => {
  const top = hero.find((row) => row.id === bid)!.max_star;
  return range(1, top).map((star) => ({
    bid,
    star,
    ...(star === top || star < Math.max(4, baseStarOf(bid)) ? nothing : starUp(bid, star)),
    hp_max: (star - 1) * 150,
    atk: (star - 1) * 18,
    def: (star - 1) * 7,
    speed: star * 2,
    hpPro: 10_000 + (star - 1) * 1500,
    atkPro: 10_000 + (star - 1) * 1500,
    defPro: 10_000 + (star - 1) * 1200,
    speedPro: 10_000,
  }));
});

/** Bonds: units that are stronger for knowing each other. Amounts for each active step. */
export interface BondRow {
  id: number;
  name: string;
  heroes: number[];
  hp_max: number;
  atk: number;
  def: number;
  speed: number;
}

const bond = (bondId: number, heroes: number[], hp_max: number, atk: number, def: number, speed = 0): BondRow => ({
  id: bondId,
  name: `bond_${bondId}`,
  heroes,
  hp_max,
  atk,
  def,
  speed,
});

export const heroFettersattr: BondRow[] = [
  bond(1, [21501, 26501], 0, 40, 0),
  bond(2, [23401, 23501, 23502], 300, 30, 0),
  bond(3, [24501, 24502, 24201], 500, 0, 15),
  bond(4, [25501, 26502], 0, 20, 0, 3),
  bond(5, [22201, 22301, 22501], 300, 20, 5),
  bond(6, [21401, 22401, 23201], 0, 15, 0, 4),
  bond(7, [25401, 26401], 250, 15, 5),
  bond(8, [21502, 23301], 400, 0, 12),
];

/**
 * Handbook: account-wide rises by data level, each with all that came before it; `exp` leads to that level from the one
 * before.
 */
export const heroDataLevel: { id: number; exp: number; add_stats: AttrMap[]; add_hpper: AttrMap[] }[] = range(
  1,
  30,
).map((level) => {
  const fives = level - (level % 5);
  return {
    id: level,
    exp: 5 * level,
    add_stats: [{ hp_max: level * 60, atk: level * 7, def: level * 3 }],
    add_hpper: [{ atk_per: fives * 15, hp_max_per: fives * 20 }],
  };
});

/** Handbook training of one unit type; each use also brings the data level on by `exp`. */
export const heroDataItem: { item_id: number; add_limit: number; add_stats: AttrMap[]; exp: number }[] = [
  { item_id: id.UNIT_DATA[0], add_limit: 50, add_stats: [{ hp_max: 60 }], exp: 1 },
  { item_id: id.UNIT_DATA[1], add_limit: 50, add_stats: [{ def: 4, hp_max: 20 }], exp: 2 },
  { item_id: id.UNIT_DATA[2], add_limit: 30, add_stats: [{ atk: 12 }], exp: 3 },
  { item_id: id.EVOLVED_SAMPLE, add_limit: 10, add_stats: [{ atk_per: 50, hp_max_per: 50 }], exp: 5 },
];

/** Taking units apart, putting them back and building in bulk. */
export const massProduceConfig = settings('id', 'name', {
  extract_limit: [30],
  /** From two stars on. */
  extract_reward: dismantling.map((row) => row.id),
  initialize_cost: items([id.DIAMOND, 100]),
  /** Quick star-up raises them first, and feeds them to others last. */
  prior_hero: [23401, 21401],
  reset_free_chance: [3],
  reset_free_limit: [40],
  /** Of a level reset that isn't free. */
  reset_cost: items([id.DIAMOND, 50]),
  ...Object.fromEntries(
    range(1, 6).flatMap((camp) => [
      [`camp_common_${camp}_star`, [5]],
      [`camp_common_${camp}_item`, items([id.standInOf(camp), 1])],
    ]),
  ),
});

/** Units that stand in these lineups are never taken as material: those of the campaign, the arena and the guild war. */
export const extractLimitConfig = ['1-1', '3-1', '3-2', '4-1', '4-2', '18-1', '19-1'].map((id) => ({
  id,
  extract_lock: 1,
}));
