import { ENUM_PVE_TYPE, type PveType } from '../../src/pve/hub/modeTypes';
import { BOSSES, bossGroup, enemyGroup, foe, recommendedPower, targetGroup } from '../enemies';
import * as id from '../itemIds';
import { rankBands } from '../rankBands';
import { type AttrMap, type ItemEntry, items, range, settings, tidy } from '../rows';

const STAGE = 'battle3dMap_007';

/** The places of the sorties screen. */
export const fb_config: { type: PveType; sort: number; show_reward: number[] }[] = [
  { type: ENUM_PVE_TYPE.VIR, sort: 1, show_reward: [id.COMBAT_DATA, id.ALLOY] },
  { type: ENUM_PVE_TYPE.PLANE, sort: 3, show_reward: [id.STAR_CORE, id.RIFT_SHARD] },
  { type: ENUM_PVE_TYPE.FORT, sort: 2, show_reward: [id.STAR_CHART, id.LINK_CRYSTAL] },
  { type: ENUM_PVE_TYPE.ANNI, sort: 4, show_reward: [id.equipmentId(3, 3, 4), id.RECAST_DIE] },
  { type: ENUM_PVE_TYPE.FORTRESS, sort: 5, show_reward: [id.GOLD, id.CHIP_BOX] },
  { type: ENUM_PVE_TYPE.BATTLE, sort: 6, show_reward: [id.OIL, id.ROBOT_PART] },
  { type: ENUM_PVE_TYPE.RIFT, sort: 7, show_reward: [id.ANCHOR_STONE, id.EVOLVED_SAMPLE] },
];

// virtual drill

export interface DrillTypeRow {
  type: number;
  name: string;
  short_name: string;
  max_floor: number;
  /** Fights a day, 0 = as many as you like. */
  challenge_num: number;
  open_day: number[];
  race_limit: number[];
  unlock_type: number[];
  unlock_desc: string;
}

const drillType = (type: number, more: Partial<DrillTypeRow> = {}): DrillTypeRow => ({
  type,
  name: `drill_${type}`,
  short_name: `drill_${type}`,
  max_floor: 30,
  challenge_num: 10,
  open_day: range(1, 7),
  race_limit: [],
  unlock_type: [1, 10 * type],
  unlock_desc: `drill_locked${type}`,
  ...more,
});

/** One drill for everybody, and three that belong to two camps each. */
export const Virtual_drill_type: DrillTypeRow[] = [
  drillType(1, { max_floor: 100, challenge_num: 0, unlock_type: [], unlock_desc: '' }),
  drillType(2, { open_day: [1, 4, 7], race_limit: [1, 2, 3, 2] }),
  drillType(3, { open_day: [2, 5, 7], race_limit: [2, 2, 4, 2] }),
  drillType(4, { open_day: [3, 6, 7], race_limit: [5, 2, 6, 2] }),
];

export interface DrillFloorRow {
  type: number;
  floor: number;
  fb_id: number;
  npc_group: number;
  mapid: string;
  power: number;
  reward: ItemEntry[];
}

export const Virtual_drill_floor: DrillFloorRow[] = Virtual_drill_type.flatMap(({ type, max_floor }) =>
  range(1, max_floor).map((floor) => {
    const level = type === 1 ? floor : floor * 3;
    return {
      type,
      floor,
      fb_id: type * 1000 + floor,
      npc_group: floor % 10 === 0 ? bossGroup(BOSSES[(floor / 10) % BOSSES.length], level) : enemyGroup(level),
      mapid: STAGE,
      power: recommendedPower(level),
      reward: items([id.COMBAT_DATA, tidy(25 * level ** 1.7 + 500)], [id.ALLOY, 2 + Math.floor(level / 4)]),
    };
  }),
);

export const Virtual_drill_floor_reward: { type: number; floor: number; reward: ItemEntry[] }[] =
  Virtual_drill_type.flatMap(({ type, max_floor }) =>
    range(1, max_floor / 10).map((step) => ({
      type,
      floor: step * 10,
      reward: items([id.DIAMOND, 50 + step * 10], [id.BUILD_TICKET, step % 3 === 0 ? 3 : 1]),
    })),
  );

// everyday battle

export const fb_battle_config = settings('name', 'value', {
  auto_resolve_lev: [3],
  boss_free_num: [2],
  boss_item: items([id.BOSS_WARRANT, 1]),
  boss_limit_num: [10],
  sweep_open_lev: [20],
});

export interface DailyBattleRow {
  lev: number;
  name: string;
  hero_lev: number;
  mapid: string;
  unit_id: number;
  /** With it most fights are won. */
  power: number;
  time: number;
  /** The first two always drop, the others often. */
  show_drop_items: ItemEntry[];
}

export const fb_battle_lev: DailyBattleRow[] = range(1, 10).map((lev) => {
  const boss = BOSSES[(lev - 1) % BOSSES.length];
  // Within reach a few levels after the floor has opened.
  const strength = lev * 8 - 3;
  return {
    lev,
    name: `monster_${boss}`,
    hero_lev: (lev - 1) * 10 || 1,
    mapid: STAGE,
    unit_id: bossGroup(boss, strength),
    power: recommendedPower(strength),
    time: 0,
    show_drop_items: items(
      [id.REFORM_CUBE, 1],
      [id.COMBAT_DATA, lev * 5500],
      [id.OIL, lev * 8],
      [id.ROBOT_PART, lev * 3],
      [id.RATION, lev * 2],
    ),
  };
});

// annihilation

export const fb_madestroy_config = settings('name', 'value', {
  free_time_day: [2],
  /** What one more fight costs, and another one. */
  more_fights: items([id.DIAMOND, 50], [id.DIAMOND, 100]),
});

export interface HuntRow {
  type: number;
  floor: number;
  /** Weekdays, Monday is 1. */
  open_day: number[];
  boss_name: string;
  boss_weakdesc_main: string;
  camp_weak: number;
  drop_desc: string;
  /** What lies under the cards: the first three twice. */
  reward: ItemEntry[];
  mapid: string;
  unit_id: number;
}

interface Quarry {
  boss: number;
  /** The camp that has the advantage over its own. */
  weakTo: number;
  days: number[];
}
const quarries: Quarry[] = [
  { boss: foe.magnetWhale, weakTo: 6, days: [1, 4, 7] },
  { boss: foe.forgeWorm, weakTo: 1, days: [2, 5, 7] },
  { boss: foe.oldIron, weakTo: 5, days: [3, 6, 7] },
];

export const fb_madestroy_lev: HuntRow[] = quarries.flatMap(({ boss, weakTo, days }, index) =>
  range(1, 10).map((floor) => ({
    type: index + 1,
    floor,
    open_day: days,
    boss_name: `monster_${boss}`,
    boss_weakdesc_main: 'hunt_weakness',
    camp_weak: weakTo,
    drop_desc: `hunt_${boss}`,
    reward: items(
      [floor < 4 ? id.EQUIP_CRATE : floor < 8 ? id.FINE_EQUIP_CRATE : id.ACE_EQUIP_CRATE, Math.ceil(floor / 5)],
      [id.RECAST_DIE, Math.ceil(floor / 2)],
      [id.COMBAT_DATA, floor * 4500],
      [id.SOLDER, Math.ceil(floor / 2)],
      [id.DIAMOND, 10],
    ),
    mapid: STAGE,
    // One of the three has a floor within reach every few days.
    unit_id: bossGroup(boss, floor * 10 - index * 5),
  })),
);

/** Grades by the round of the victory: first round included, last one not. */
export const fb_madestroy_score: { score_desc: string; win_round: [number, number] }[] = [
  { score_desc: 's', win_round: [0, 4] },
  { score_desc: 'a', win_round: [4, 7] },
  { score_desc: 'b', win_round: [7, 11] },
  { score_desc: 'c', win_round: [11, 100] },
];

// world boss

export const fb_worldboss_config = settings('name', 'value', { free_time_day: [3] });

export interface WorldBossRow {
  type: number;
  floor: number;
  mapid: string;
  boss_name: string;
  /** The camp that has the advantage over its own. */
  camp_weak: number;
  unit_id: number;
}

/** It is as strong as the player's best unit lets one expect. */
export const fb_worldboss_lev: WorldBossRow[] = range(1, 10).map((floor) => ({
  type: 1,
  floor,
  mapid: STAGE,
  boss_name: `monster_${foe.oldIron}`,
  camp_weak: 5,
  unit_id: targetGroup(foe.oldIron, floor * 10),
}));

/** What a day's fights add up to. Whoever takes the time for them levels faster. */
const marks = [30_000, 80_000, 200_000, 450_000, 1_000_000, 2_000_000, 4_000_000, 8_000_000];
export const fb_world_damage: { hurt: number; show_items: ItemEntry[] }[] = marks.map((hurt, index) => ({
  hurt,
  show_items: items(
    [index < 4 ? id.CHIP_BOX : id.FINE_CHIP_BOX, 1],
    [id.COMBAT_DATA, 1700 * (index + 1) ** 2],
    index < 4 ? [id.GOLD, 15_000 * (index + 1)] : [id.FINE_ALLOY, index + 1],
  ),
}));

export const fb_worldboss_rank: { min_rank: number; max_rank: number; reward: ItemEntry[] }[] = rankBands.map(
  ([min_rank, max_rank], index) => ({
    min_rank,
    max_rank,
    reward: items([id.DIAMOND, 120 - index * 20], [id.ROBOT_CORE, 12 - index * 2]),
  }),
);

// fortress assault

export const fb_fort_type: { type: number; name: string }[] = range(1, 4).map((type) => ({
  type,
  name: `fb_fort_type${type}`,
}));

export const fb_fort_config = settings('name', 'value', {
  sd_open_lev: [2],
  single_count: [3],
  skill_choose_time: [60],
  wave_num: [3],
  type_1_wave_num: [5, 4, 10, 5],
  type_2_wave_num: [5, 4, 10, 5],
  type_3_wave_num: [5, 4, 10, 5],
  type_4_wave_num: [5, 4, 10, 5],
});

export interface FortressWaveRow {
  fb_id: number;
  type: number;
  floor: number;
  wave: number;
  unit_id: number;
  mapid: string;
  race_limit: number[];
  show_skill: number;
  hook_items: ItemEntry[];
  pass_item: ItemEntry[];
}

const LAST_FLOOR = 10;
const wavesOf = (floor: number) => (floor === LAST_FLOOR ? 5 : floor === 5 ? 4 : 3);
/** Who waits at the end of the longer floors, by corridor. */
const guards = [foe.magnetWhale, foe.forgeWorm, foe.grandRange, foe.carousel];

/** One good on each of three waves: those where a third, two thirds and all of the floor lie behind the player. */
function passItem(floor: number, wave: number): ItemEntry[] {
  const third = [1, 2, 3].findIndex((part) => Math.ceil((wavesOf(floor) * part) / 3) === wave);
  const goods = items([id.COMBAT_DATA, 2000 + floor * 1000], [id.STAR_CHART, floor], [id.LINK_CRYSTAL, 5 + floor]);
  return third < 0 ? [] : [goods[third]];
}

export const fb_fort_floor: FortressWaveRow[] = range(1, 4).flatMap((type) =>
  range(1, LAST_FLOOR)
    .flatMap((floor) => range(1, wavesOf(floor)).map((wave) => ({ floor, wave })))
    .map(({ floor, wave }, index) => {
      const level = floor * 8 + wave * 2;
      const hasGuard = floor % 5 === 0 && wave === wavesOf(floor);
      return {
        fb_id: type * 1000 + index + 1,
        type,
        floor,
        wave,
        unit_id: hasGuard ? bossGroup(guards[type - 1], level) : enemyGroup(level),
        mapid: STAGE,
        race_limit: [],
        show_skill: Number(wave > 1),
        hook_items: items([id.HULL_PLATE, floor], [id.LINK_CRYSTAL, 3], [id.COMBAT_DATA, floor * 2000]),
        pass_item: passItem(floor, wave),
      };
    }),
);

/** What a supply does until the attempt ends. */
export interface SupplyRow {
  id: number;
  name: string;
  effect: string;
  desc: string;
  /** Attributes and talents of every unit. */
  value: AttrMap;
  talent: AttrMap;
  /** The share of its hit points that a unit gets back after each wave. */
  repair: number;
  /** What the ship has gathered before each wave. */
  energy: number;
  /** Good for nothing where no boss waits. */
  forBoss: boolean;
}

const supplies: Partial<SupplyRow>[] = [
  { value: { atk_per: 1500 } },
  { value: { def_per: 1500 } },
  { value: { hp_max_per: 1500 } },
  { value: { speed_per: 1500 } },
  { value: { crit_rate: 1500 } },
  { repair: 0.15 },
  { talent: { plating: 1500 } },
  { energy: 15 },
  { value: { dam_boss_per: 1500 }, forBoss: true },
];

export const fb_fort_supply: SupplyRow[] = supplies.map((supply, index) => {
  const name = `supply_${index + 1}`;
  const words = { name, effect: `${name}_effect`, desc: `${name}_text` };
  return { id: index + 1, ...words, value: {}, talent: {}, repair: 0, energy: 0, forBoss: false, ...supply };
});

export const fb_fort_rank: { type: number; min_rank: number; max_rank: number; daily_items: ItemEntry[] }[] = range(
  1,
  4,
).flatMap((type) =>
  rankBands.map(([min_rank, max_rank], index) => ({
    type,
    min_rank,
    max_rank,
    daily_items: items([id.DIAMOND, 60 - index * 10], [id.HULL_PLATE, 30 - index * 4]),
  })),
);

// challenges that events bring

export interface EventBossRow {
  type: number;
  bossid: number;
  isMonster: number;
  monster: number;
  mapid: string;
  picture: string;
  boost_hero: number[];
  boost_atr: AttrMap[];
}

/** Weak enough that captains of all levels can hit them for ten rounds. */
export const event_boss_dmg: EventBossRow[] = [
  {
    type: 1,
    bossid: 20512,
    isMonster: 1,
    monster: targetGroup(20512, 30),
    mapid: STAGE,
    picture: '20512',
    boost_hero: [23501, 26501],
    boost_atr: [{ atk_per: 3000 }],
  },
  {
    type: 2,
    bossid: 20509,
    isMonster: 1,
    monster: targetGroup(20509, 30),
    mapid: STAGE,
    picture: '20509',
    boost_hero: [22502, 24502],
    boost_atr: [{ hp_max_per: 3000 }],
  },
];

export interface ChallengeStageRow {
  id: number;
  order: number;
  type: number;
  name: string;
  mapid: string;
  monster: number;
}

export const story_challenge: (ChallengeStageRow & { hint_text: string; first_reward: ItemEntry[] })[] = range(
  1,
  6,
).map((order) => ({
  id: 1,
  order,
  first_reward: items([id.DIAMOND, order * 20], [id.EVENT_TOKEN, 5]),
  type: order % 3 === 0 ? 2 : 1,
  name: `challenge_${order}`,
  hint_text: `challenge_${order}_hint`,
  mapid: STAGE,
  monster: order % 3 === 0 ? bossGroup(20508, order * 8) : enemyGroup(order * 8),
}));

export interface InfiniteStageRow extends ChallengeStageRow {
  basic_point: number;
  extra_point: number;
  first_reward: ItemEntry[];
  after_reward: ItemEntry[];
  /** The captain's level that it asks for, and what it says until then. */
  player_lev: number;
  unlock_desc: string;
}

export const infi_challenge_stage: InfiniteStageRow[] = range(1, 6).map((order) => ({
  id: 1,
  order,
  type: order === 6 ? 2 : 1,
  name: `challenge_${order}`,
  mapid: STAGE,
  monster: order === 6 ? targetGroup(20512, 30) : enemyGroup(order * 12),
  basic_point: order * 100,
  extra_point: order * 10,
  first_reward: items([id.DIAMOND, order * 20]),
  after_reward: items([id.GOLD, order * 5000]),
  player_lev: (order - 1) * 5,
  unlock_desc: '4_SPACE9',
}));

export const infi_challenge_reward_2: { id: number; order: number; reward: ItemEntry[] }[] = [
  { id: 1, order: 6, reward: items([id.MYSTERY_CRATE, 1], [id.BUILD_TICKET, 1], [id.STAR_CORE, 5]) },
];

/** What units get in the infinite challenge; the last row is for all that aren't named. */
export const infi_challenge_bonus: { unit: number; value: AttrMap }[] = [
  { unit: 22502, value: { atk_per: 3000, hp_max_per: 3000 } },
  { unit: 0, value: { atk_per: 1000, hp_max_per: 1000 } },
];
