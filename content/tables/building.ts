/*
 * Builds the tables for summoning and wishing. Each summon pool starts from the defaults in `pool`
 * and overrides what sets it apart, while the pilot tables list what pools 9 and 10 give and the
 * order of featured pilots. Both wish pools go through `wishRow`, which derives row ids from pool
 * and place, so the order of `supplies`, `targets` and `cast` decides those ids. `rareCamps` is
 * shared: it raises the sure-draw count in the summon pool for wishes as well as the need of wish
 * targets.
 */
import { percent } from '../../src/data/bag/dropGoods';
import { baseStarOf, campOf, cast } from '../cast';
import { FEATURED_UNIT, SURE, sureOfCamp } from '../dropGroups';
import * as id from '../itemIds';
import { type ItemEntry, items, range, settings } from '../rows';
import { wishChances } from '../wishChances';

export interface SummonRow {
  id: number;
  name: string;
  /** 1 advanced, 2 friend, 3 camp, 4 limited, 5 pilots, 6 ace pilots, 7 wish. */
  summon_type: number;
  /**
   * Empty, like the price for ten, when the pool is given a diamond price of 0.
   */
  one_costdiamond: ItemEntry[];
  ten_costdiamond: ItemEntry[];
  one_costitem: ItemEntry[];
  ten_costitem: ItemEntry[];
  costdiamond_limit: number;
  /** Seconds between free draws, 0 for none. */
  summon_freedelay: number;
  summon_drop: number;
  /** Pairs: draws, sure drop group. */
  summon_affdrop: number[];
  summon_assdrop: number[];
  summon_reward: { count: number; reward: ItemEntry[] }[];
  hero_show: number;
  system_open: number;
}

/**
 * Fills a whole row from four values. Ten draws cost nine times the diamonds, so 300 becomes 2700,
 * but ten full tickets. The drop group follows from the id: pool 7 draws from 207, so a new id
 * needs a group of that number. `more` is spread last and therefore replaces any default,
 * including the costs.
 */
const pool = (
  poolId: number,
  summon_type: number,
  ticket: number,
  diamonds: number,
  more: Partial<SummonRow> = {},
): SummonRow => ({
  id: poolId,
  name: `summon_${poolId}`,
  summon_type,
  one_costdiamond: diamonds ? items([id.DIAMOND, diamonds]) : [],
  ten_costdiamond: diamonds ? items([id.DIAMOND, diamonds * 9]) : [],
  one_costitem: items([ticket, 1]),
  ten_costitem: items([ticket, 10]),
  costdiamond_limit: 0,
  summon_freedelay: 0,
  summon_drop: 200 + poolId,
  summon_affdrop: [],
  summon_assdrop: [],
  summon_reward: [],
  hero_show: 0,
  system_open: 0,
  ...more,
});

const DAY = 86_400;
/**
 * The divisions come out whole because the counts are multiples of 10: 60 draws give 6 tickets and
 * 12 cores.
 */
const drawRewards = [10, 30, 60, 100].map((count) => ({
  count,
  reward: items([id.LIMITED_TICKET, count / 10], [id.STAR_CORE, count / 5]),
}));

/** Units of the rare camps take longer to come for sure. */
const rareCamps = [4, 5];
/**
 * Gives three numbers a unit instead of a pair: draws, 0 and the unit itself. A unit of camp 4
 * yields [150, 0, its id], one of camp 2 [100, 0, its id].
 */
const sureTarget = ({ id: unitId }: { id: number }) => [rareCamps.includes(campOf(unitId)) ? 150 : 100, 0, unitId];
const bestUnits = cast.filter(({ id: unitId }) => baseStarOf(unitId) === 5);

/**
 * Pools 3 to 6 pass their own id to `sureOfCamp`, so those ids double as camp numbers and can't be
 * renumbered freely. Pool 2 replaces its ticket costs, since a draw takes 10 tokens rather than
 * one. In pool 8 `summon_affdrop` is a flat run of triples from `sureTarget`, not pairs.
 */
export const summon: SummonRow[] = [
  pool(1, 1, id.BUILD_TICKET, 300, {
    summon_freedelay: DAY,
    summon_affdrop: [10, SURE.bestUnit, 40, SURE.bestUnit],
  }),
  pool(2, 2, id.FRIEND_TOKEN, 0, {
    one_costitem: items([id.FRIEND_TOKEN, 10]),
    ten_costitem: items([id.FRIEND_TOKEN, 100]),
  }),
  ...range(3, 6).map((poolId) => pool(poolId, 3, id.CAMP_TICKET, 0, { summon_affdrop: [30, sureOfCamp(poolId)] })),
  pool(7, 4, id.LIMITED_TICKET, 300, {
    summon_affdrop: [100, SURE.featuredUnit],
    summon_assdrop: [30, SURE.limitedUnit],
    summon_reward: drawRewards,
    hero_show: FEATURED_UNIT,
  }),
  pool(8, 7, id.WISH_TICKET, 300, {
    summon_affdrop: bestUnits.flatMap(sureTarget),
    summon_assdrop: [30, SURE.bestUnit],
    costdiamond_limit: 50,
    hero_show: 25501,
  }),
  pool(9, 5, id.PILOT_TICKET, 0, { summon_freedelay: DAY, summon_affdrop: [10, SURE.pilot] }),
  pool(10, 6, id.ACE_TICKET, 300, { summon_affdrop: [10, SURE.acePilot], costdiamond_limit: 10 }),
];

export interface SummonPlusRow {
  id: string;
  summonplus_basictime: number;
  summonplus_wishneed: number;
  summonplus_extratri: number[];
  summonplus_extrasave: number;
  summonplus_extralimit: number;
  summonplus_extratime: number;
}

export const summonPlus: SummonPlusRow[] = [
  {
    id: '1',
    summonplus_basictime: 3,
    summonplus_wishneed: 30,
    summonplus_extratri: [100, 200, 300, 400],
    summonplus_extrasave: 14,
    summonplus_extralimit: 60,
    summonplus_extratime: 1,
  },
];

/**
 * Here `id` is the summon pool and repeats from row to row. The shares of a pool add up to about
 * 100: for pool 10, 68.2 + 4 × 6.8 + 2 × 2.3. Changing one share means balancing the others of the
 * same pool.
 */
export const summonPilotReward: { id: number; item: ItemEntry[]; per: number }[] = [
  { id: 9, item: items([id.RATION, 10]), per: 68.6 },
  { id: 9, item: items([id.INSIGNIA, 2]), per: 19.6 },
  ...range(7001, 7004).map((pilotId) => ({ id: 9, item: items([pilotId, 1]), per: 2.9 })),
  { id: 10, item: items([id.INSIGNIA, 5]), per: 68.2 },
  ...range(7003, 7006).map((pilotId) => ({ id: 10, item: items([pilotId, 1]), per: 6.8 })),
  ...[7007, 7008].map((pilotId) => ({ id: 10, item: items([pilotId, 1]), per: 2.3 })),
];

/**
 * List order sets the ids: 7007 gets 1 and 7006 gets 4, with 7 days for each.
 */
export const summonPilotUp: { id: number; pilot: number; day: number }[] = [7007, 7008, 7005, 7006].map(
  (pilotId, index) => ({
    id: index + 1,
    pilot: pilotId,
    day: 7,
  }),
);

// wishes

export const wishingConfig = settings('id', 'name', {
  type_1_cost: items([id.WISH_TICKET, 1], [id.WISH_TICKET, 10]),
  type_2_cost: items([id.CLUE, 1], [id.CLUE, 10]),
  vip_countcost: items([id.WISH_TICKET, 9]),
  type_1_max: [149],
  type_1_refresh: [5],
  type_1_refresh_cost: items([id.DIAMOND, 50]),
  vip_1_chooseslot: [8],
  vip_2_chooseslot: [8],
  vip_2_showpos: [1, 2, 3, 8],
  broadcast_max: [5],
  type_1_rate_text: ['wish_rate_target', 'wish_rate_unit', 'wish_rate_supply'],
  type_1_rate_num: wishChances[1].map(percent),
  type_2_rate_text: ['wish_rate_target', 'wish_rate_supply'],
  type_2_rate_num: wishChances[2].map(percent),
});

export interface WishRow {
  id: number;
  pool_type: number;
  /** Place of the chosen slot that may hold it; 0 = an ordinary slot. */
  pool_pos: number;
  pool_item: ItemEntry[];
  pool_limit: number;
  /**
   * Set for targets in both wish pools, 60 or 100 by camp; 0 for supplies and ordinary units.
   */
  pool_need: number;
}

/** Clues for the secret pool are always among them. */
const supplies: [itemId: number, num: number][] = [
  [id.CLUE, 1],
  [id.GOLD, 50_000],
  [id.ALLOY, 50],
  [id.FRAGMENT_CRATE, 2],
  [id.STAR_CORE, 3],
  [id.DIAMOND, 100],
  [id.FINE_OIL, 5],
];
/**
 * `wishingConfig` writes the same 8 out by itself in its slot settings, so a change here has to be
 * made there too.
 */
const CHOSEN = 8;
/**
 * A place must stay below 100, or the id runs into the next pool's: pool 1, place 11 is 111.
 */
const wishRow = (pool_type: number, place: number, entry: [number, number], more: Partial<WishRow> = {}): WishRow => ({
  id: pool_type * 100 + place,
  pool_type,
  pool_pos: 0,
  pool_item: items(entry),
  pool_limit: 0,
  pool_need: 0,
  ...more,
});

/** The secret pool brings a target after so many clues. */
const cluesFor = (unitId: number) => (rareCamps.includes(campOf(unitId)) ? 100 : 60);
const targets = [21502, 22502, 23502, 24501, 25501, 26502];
const goodUnits = cast.filter(({ id: unitId }) => baseStarOf(unitId) === 4);

/**
 * Slicing by `pool_type - 1` drops the first supply from pool 2, so clues must stay first in
 * `supplies`; gold then takes id 201. Targets start at place 11 and good units at 21, which leaves
 * room for ten supplies and ten targets before ids collide. Good units go to pool 1 alone.
 */
export const wishingPool: WishRow[] = [
  ...[1, 2].flatMap((pool_type) => [
    // The secret pool is paid with clues: it holds none.
    ...supplies.slice(pool_type - 1).map((entry, index) => wishRow(pool_type, index + 1, entry)),
    ...targets.map((unitId, index) =>
      wishRow(pool_type, 11 + index, [unitId, 1], { pool_pos: CHOSEN, pool_need: cluesFor(unitId) }),
    ),
  ]),
  ...goodUnits.map(({ id: unitId }, index) => wishRow(1, 21 + index, [unitId, 1])),
];
