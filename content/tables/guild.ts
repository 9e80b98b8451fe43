import * as to from '../../src/data/jumps/jumpIds';
import { bossGroup, bossLevels, enemyGroup, foe, targetGroup } from '../enemies';
import * as id from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, settings } from '../rows';
import { ARENA, DAILY_BATTLES, DONATIONS, GUILD_BATTLES, HUNTS, LOGIN } from '../taskTypes';

export const guildConfig = settings('id', 'value', {
  guild_name_length_min: [4],
  guild_name_length_max: [14],
  create_guild_vip_limit: [0],
  create_guild_diamond_cost: items([id.DIAMOND, 200]),
  level_limit_count: [1, 10, 20, 30, 50],
  guild_default_out: ['guild_default_out'],
  guild_default_in: ['guild_default_in'],
  guild_dismiss_time: [3],
  adventure_unlock_lv: [3],
  guild_position_master: ['guild_position_master'],
  guild_position_submaster: ['guild_position_submaster'],
  guild_position_offical: ['guild_position_offical'],
  guild_position_member: ['guild_position_member'],
});

/** Types: "1" backgrounds, "2" emblems. */
export const guildFlag: { type: string; smallname: string; available: boolean }[] = [
  ...range(1, 8).map((number) => ({ type: '1', smallname: `flagBg${number}`, available: true })),
  ...range(1, 12).map((number) => ({ type: '2', smallname: `flag${number}`, available: true })),
];

export const guildLevel: { id: number; exp: number; members: number; stats_bonus: AttrMap[] }[] = range(1, 20).map(
  (level) => ({
    id: level,
    exp: level === 20 ? 0 : 1000 * level * level,
    members: 20 + level * 2,
    stats_bonus: [{ hp_max: level * 120, atk: level * 14, def: level * 6 }],
  }),
);

/**
 * 1 joined, 2 left, 3 founded, 4 removed, 5 new position, 6 new leader, 7 level, 8 short of funds, 9 impeachment, 10 a boss
 * fell, 11 the relic fell, 12 a war is over.
 */
export const guildLog: { id: number; text: string }[] = range(1, 12).map((type) => ({
  id: type,
  text: `guild_log_${type}`,
}));

/** What each donation of a day costs and brings; `exp` and `active` are for the guild. */
export const guildDonation: { id: number; cost: ItemEntry[]; reward: ItemEntry[]; exp: number; active: number }[] = [
  30_000, 60_000, 120_000,
].map((gold, index) => ({
  id: index + 1,
  cost: items([id.GOLD, gold]),
  reward: items([id.GUILD_MERIT, 60]),
  exp: 60,
  active: 10,
}));

export interface GuildTaskRow {
  id: number;
  is_week: boolean;
  /** What is counted, as in the table "task". */
  type: number;
  num: number;
  desc: string;
  reward: ItemEntry[];
  exp: number;
  active: number;
  target_ui: number;
}

const day = { is_week: false, exp: 40, active: 20, reward: items([id.GUILD_MERIT, 30]) };
const week = { is_week: true, exp: 200, active: 50, reward: items([id.GUILD_MERIT, 100]) };
const duty = (type: number, num: number, target_ui: number) => ({ type, num, target_ui, desc: `guild_task_${type}` });

/** What every member may do for the guild. */
export const guildTask: GuildTaskRow[] = [
  { ...day, ...duty(LOGIN, 1, 0) },
  { ...day, ...duty(GUILD_BATTLES, 2, to.GUILD_BOSS) },
  { ...day, ...duty(DONATIONS, 1, 0) },
  { ...day, ...duty(DAILY_BATTLES, 2, to.DAILY_BATTLE) },
  { ...day, ...duty(ARENA, 3, to.ARENA) },
  { ...week, ...duty(ARENA, 20, to.ARENA) },
  { ...week, ...duty(HUNTS, 10, to.ANNIHILATION) },
].map((row, index) => ({ id: index + 1, ...row }));

/** Opened when the activity of a day has reached so much for each member: the last one in the evening, not at night. */
export const guildActiveBox: { id: number; active: number; reward: ItemEntry[] }[] = [20, 35, 50].map(
  (active, index) => ({ id: index + 1, active, reward: items([id.GUILD_GIFT, 1]) }),
);

/** Errands of the interior: so many units are away for so long. */
export const guildInteriorTask: { id: number; text: string; units: number; hours: number; merit: number }[] = range(
  1,
  9,
).map((task) => {
  const size = (task - 1) % 3;
  return {
    id: task,
    text: `guild_errand_${task}`,
    units: size + 1,
    hours: [2, 4, 8][size],
    merit: [20, 35, 60][size],
  };
});

/** What the next level costs; the last one has none. */
export const guildInteriorLevel: { level: number; tasks: number; cost: ItemEntry[] }[] = range(1, 10).map((level) => ({
  level,
  tasks: 3 + Math.floor(level / 3),
  cost: level === 10 ? [] : items([id.GUILD_MERIT, 300 * level], [id.GOLD, 100_000 * level]),
}));

export interface GuildGiftRow {
  id: number;
  /** 1 heart, 2 lucky. */
  type: number;
  /** What is paid for it, a row of "pay"; a lucky one takes the own activity of a day instead. */
  pay: number;
  active: number;
  name: string;
  /** For whoever hands it out. */
  reward: ItemEntry[];
  /** What all parts hold together, and how many there are. */
  content: ItemEntry;
  parts: number;
}

const heart = (pay: number, parts: number, diamonds: number) => ({
  type: 1,
  pay,
  active: 0,
  parts,
  reward: items([id.DIAMOND, diamonds]),
  content: { id: id.DIAMOND, num: parts * 10 },
});

/** Gifts that all members share. */
export const guildGift: GuildGiftRow[] = [
  heart(2081, 10, 60),
  heart(2082, 20, 330),
  { type: 2, pay: 0, active: 80, parts: 10, reward: [], content: { id: id.GUILD_MERIT, num: 200 } },
].map((row, index) => ({ id: index + 1, name: `guild_gift_${index + 1}`, ...row }));

/** Each as strong as whoever fights it: `monster` has a group for every five levels. */
export const guildBoss: { id: number; unit_id: number; monster: number[]; mapid: string; defeat_reward: string }[] = [
  foe.magnetWhale,
  foe.forgeWorm,
  foe.oldIron,
].map((boss, index) => ({
  id: index + 1,
  unit_id: boss,
  monster: bossLevels.map((level) => targetGroup(boss, level)),
  mapid: 'battle3dMap_007',
  defeat_reward: `reward_${index + 1}`,
}));

/** What the own damage of a week brings; `fights` tells how much an average fight of the guild does so often. */
export const guildBossHurt: { id: number; fights: number; reward: ItemEntry[] }[] = [
  { fights: 0.4, reward: items([id.GOLD, 40_000]) },
  { fights: 1.2, reward: items([id.GUILD_MERIT, 100]) },
  { fights: 2.4, reward: items([id.FINE_ALLOY, 5]) },
  { fights: 4, reward: items([id.REFORM_SERUM, 15]) },
].map((row, index) => ({ id: index + 1, ...row }));

const places: [min: number, max: number][] = [
  [1, 1],
  [2, 3],
  [4, 10],
  [11, 30],
  [31, 999],
];

/** One column of drops a boss. */
export interface GuildBossRewardRow {
  min_rank: number;
  max_rank: number;
  reward_1: number;
  reward_2: number;
  reward_3: number;
}

/** Drop of the guild boss payout of that band (see the groups from 521 on). */
const payout = (band: number) => (520 + band) * 100 + 1;

export const guildBossReward: GuildBossRewardRow[] = places.map(([min_rank, max_rank], index) => ({
  min_rank,
  max_rank,
  reward_1: payout(index + 1),
  reward_2: payout(index + 1),
  reward_3: payout(index + 1),
}));

export const guildBossWeek: { min_rank: number; max_rank: number; reward: number }[] = places.map(
  ([min_rank, max_rank], index) => ({
    min_rank,
    max_rank,
    reward: payout(index + 1),
  }),
);

/** Who lives on the squares of the adventure's map, from the landing at 0, 8 on. */
type Square = [x: number, y: number];
const wild: Square[] = [
  ...([
    [0, 6],
    [1, 7],
    [2, 8],
    [0, 4],
    [1, 5],
    [2, 6],
    [3, 7],
    [4, 8],
  ] as Square[]),
  ...([
    [0, 2],
    [1, 3],
    [2, 4],
    [3, 5],
    [4, 6],
    [5, 7],
    [6, 8],
    [1, 1],
  ] as Square[]),
  ...([
    [2, 2],
    [3, 3],
    [5, 5],
    [6, 6],
    [7, 7],
    [4, 2],
    [5, 3],
    [6, 4],
  ] as Square[]),
];
const guards: [boss: number, xy: Square][] = [
  [foe.landlord, [3, 1]],
  [foe.grandRange, [4, 4]],
  [foe.harvestQueen, [7, 5]],
];
const relic: [boss: number, xy: Square] = [foe.carousel, [7, 1]];

interface AdventureEnemy {
  enemy_id: number;
  name: string;
  xy: Square;
  /** Only bosses are always the same. */
  boss: number;
  /** The weakest of its groups; each of the next ones is `step` levels stronger. */
  unit_id: number;
  step: number;
  /** So many hits bring it down. */
  hits: number;
  /** For each hit of a won fight. */
  reward: ItemEntry[];
}

const adventurePay = (times: number) =>
  items([id.GUILD_MERIT, 20 * times], [id.ALLOY, 6 * times], [id.COMBAT_DATA, 3000 * times]);
const bossAt =
  (hits: number, times: number) =>
  ([boss, xy]: [number, Square]) => ({
    name: `monster_${boss}`,
    xy,
    boss,
    unit_id: bossGroup(boss, 5),
    step: 5,
    hits,
    reward: adventurePay(times),
  });

export const guild_adv_enemy: AdventureEnemy[] = [
  ...wild.map((xy, index) => ({
    name: `guild_adv_${index + 1}`,
    xy,
    boss: 0,
    unit_id: enemyGroup(1),
    step: 1,
    hits: 3,
    reward: adventurePay(1),
  })),
  ...guards.map(bossAt(12, 1.5)),
  bossAt(30, 2)(relic),
].map((row, index) => ({ enemy_id: index + 1, ...row }));

/** What a relic box may hold, the likelier the larger its weight. */
export const guild_adv_box: { id: number; weight: number; reward: ItemEntry[] }[] = [
  { weight: 30, reward: items([id.GUILD_MERIT, 60]) },
  { weight: 25, reward: items([id.GOLD, 30_000]) },
  { weight: 20, reward: items([id.FINE_ALLOY, 3]) },
  { weight: 14, reward: items([id.REFORM_SERUM, 8]) },
  { weight: 8, reward: items([id.DIAMOND, 15]) },
  { weight: 3, reward: items([id.FRAGMENT_CRATE, 1]) },
].map((row, index) => ({ id: index + 1, ...row }));

/** What the week's contribution brings, by the place among the members. */
export const guild_adv_rank: { min_rank: number; max_rank: number; reward: ItemEntry[] }[] = (
  [
    [1, 1, 200],
    [2, 3, 150],
    [4, 10, 100],
    [11, 50, 50],
  ] as const
).map(([min_rank, max_rank, merit]) => ({ min_rank, max_rank, reward: items([id.GUILD_MERIT, merit]) }));

export const guildWarConfig = settings('id', 'value', {
  gvg_unlock_guild_lv: [5],
  gvg_unlock_guild_sum: [10],
  gvg_unlock_serverDay: [14],
});

type HoldSize = 'small' | 'large' | 'capital';
/** What holding it brings, how many machines keep it at first, and how many teams fit in. */
const holdSizes: Record<HoldSize, { points: number; machines: number; room: number }> = {
  small: { points: 10, machines: 2, room: 3 },
  large: { points: 25, machines: 3, room: 6 },
  capital: { points: 60, machines: 4, room: 9 },
};

/** The strongholds of the guild war: pieces of a wreck, and camps around it. `home` is whose it is at first, -1 nobody's. */
const strongholds: [x: number, z: number, size: HoldSize, home: number][] = [
  [40, -18, 'capital', -1],
  [-369, 164, 'large', 0],
  [-172, 76, 'large', 1],
  [216, -96, 'large', 2],
  [384, -171, 'large', 3],
  [-330, -170, 'small', 0],
  [-166, -206, 'small', 1],
  [138, -246, 'small', -1],
  [300, -370, 'small', 3],
  [-160, -392, 'small', -1],
  [-384, -356, 'small', 0],
  [-270, 290, 'small', -1],
  [-70, 200, 'small', 1],
  [96, 300, 'small', 2],
  [268, 176, 'small', 2],
  [400, 60, 'small', 3],
];

export interface GuildWarHoldRow {
  id: number;
  name: string;
  x: number;
  z: number;
  size: HoldSize;
  home: number;
  points: number;
  machines: number;
  room: number;
}

export const guildWarHold: GuildWarHoldRow[] = strongholds.map(([x, z, size, home], index) => ({
  id: index + 1,
  name: `guild_hold_${index + 1}`,
  x,
  z,
  size,
  home,
  ...holdSizes[size],
}));

/** What a season brings: by the place of the guild on its map, more in each higher tier. */
export const guildWarReward: { tier: number; min_rank: number; max_rank: number; reward: ItemEntry[] }[] = range(
  1,
  5,
).flatMap((tier) =>
  [
    [600, 200],
    [400, 150],
    [250, 100],
    [150, 50],
  ].map(([badges, diamonds], index) => ({
    tier,
    min_rank: index + 1,
    max_rank: index + 1,
    reward: items([id.WAR_BADGE, badges + badges * 0.1 * (tier - 1)], [id.DIAMOND, diamonds]),
  })),
);

/** And by the own place among all who fought on the map. */
export const guildWarPersonal: { min_rank: number; max_rank: number; reward: ItemEntry[] }[] = (
  [
    [1, 1, 300],
    [2, 3, 200],
    [4, 10, 120],
    [11, 50, 60],
  ] as const
).map(([min_rank, max_rank, badges]) => ({ min_rank, max_rank, reward: items([id.WAR_BADGE, badges]) }));

/** Machines that roam the desert: whoever sweeps them away is paid. */
export const guildWarBand: { id: number; at: string; harder: number; reward: ItemEntry[] }[] = [
  { at: '31, 07', harder: -10, reward: items([id.WAR_BADGE, 6], [id.GOLD, 8000]) },
  { at: '54, 22', harder: 0, reward: items([id.WAR_BADGE, 10], [id.GOLD, 12_000]) },
  { at: '78, 15', harder: 10, reward: items([id.WAR_BADGE, 16], [id.GOLD, 18_000]) },
].map((row, index) => ({ id: index + 1, ...row }));
