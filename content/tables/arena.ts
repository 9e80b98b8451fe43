import * as id from '../itemIds';
import { type ItemEntry, items, settings } from '../rows';

interface Band {
  min_rank: number;
  max_rank: number;
}

const bands: Band[] = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 50],
  [51, 100],
  [101, 500],
  [501, 99_999],
].map(([min_rank, max_rank]) => ({ min_rank: min_rank, max_rank: max_rank }));

/** Pays every band, the first places best: `share` falls from 1 to about a tenth. */
const banded = <Row>(build: (share: number) => Row): (Band & Row)[] =>
  bands.map((band, index) => ({ ...band, ...build((bands.length - index) / bands.length) }));

const medals = (share: number, diamonds: number, medalCount: number) =>
  items(
    [id.DIAMOND, Math.ceil((diamonds * share) / 10) * 10],
    [id.ARENA_MEDAL, Math.ceil((medalCount * share) / 10) * 10],
  );

// points race

export const pvp_sport_config = settings('name', 'value', {
  free_count: [5],
  /** Challenges more that can be had in a day, and what each costs. */
  extra_count: [5],
  extra_price: items([id.DIAMOND, 20]),
  mapid: ['battle3dMap_007'],
  win_reward: items([id.ARENA_MEDAL, 40]),
  lose_reward: items([id.ARENA_MEDAL, 20]),
});

export const pvp_sport_challenge_award: { count: number; reward: ItemEntry[] }[] = [5, 10, 20, 40, 60].map((count) => ({
  count,
  reward: items([id.ARENA_MEDAL, count * 5], [id.DIAMOND, count]),
}));

export const pvp_sports_darank = banded((share) => ({ daily_items: medals(share, 100, 200) }));
export const pvp_sports_rank = banded((share) => ({ local_items: medals(share, 1000, 2000) }));
export const pvp_sports_clrank = banded((share) => ({ cluster_items: medals(share, 1500, 3000) }));

// qualifying: bronze, silver, gold

const leagues = [1, 2, 3];
const inLeagues = <Row>(build: (share: number, league: number) => Row): (Band & Row & { type: number })[] =>
  leagues.flatMap((type) =>
    banded((share) => build(share, type))
      .filter(({ min_rank }) => min_rank <= (pvp_qualifying_group[type - 1].places || min_rank))
      .map((row) => ({ ...row, type })),
  );

export interface QualifyingGroup {
  type: number;
  /** How many stand in it; 0 without an end. */
  places: number;
  /** Who may leave it for the next one: from this place, captain level and day of the server on. */
  promote_rank: number;
  promote_lev: number;
  promote_day: number;
}

export const pvp_qualifying_group: QualifyingGroup[] = [
  { type: 1, places: 0, promote_rank: 20, promote_lev: 25, promote_day: 0 },
  { type: 2, places: 100, promote_rank: 10, promote_lev: 40, promote_day: 14 },
  { type: 3, places: 50, promote_rank: 0, promote_lev: 0, promote_day: 0 },
];

export const pvp_qualifying_config = settings('name', 'value', {
  /** Challenges a day; those that can be bought beside, and how many of these by anybody: VIP rights open the others. */
  free_count: [5],
  buy_count: [5],
  buy_free: [2],
  buy_price: items([id.DIAMOND, 50]),
  win_reward: items([id.ARENA_MEDAL, 40]),
  lose_reward: items([id.ARENA_MEDAL, 20]),
  /** For each place gained, and no more than that at once. */
  best_reward: items([id.DIAMOND, 1]),
  best_most: [50],
});

export const pvp_qualifying_challenge: { count: number; reward: ItemEntry[] }[] = [3, 6, 10].map((count) => ({
  count,
  reward: items([id.TACTICS_MANUAL, count], [id.ARENA_MEDAL, count * 10]),
}));
export const pvp_qualifying_darank = inLeagues((share, league) => ({
  daily_items: medals(share, 50 * league, 100 * league),
}));
export const pvp_qualifying_rank = inLeagues((share, league) => ({
  local_items: medals(share, 500 * league, 800 * league),
}));
export const pvp_qualifying_crank = inLeagues((share, league) => ({
  cluster_items: medals(share, 700 * league, 1200 * league),
}));

// elite tournament

/** It is played twice a week. */
const eliteRewards = [
  [300, 1500],
  [260, 1300],
  [220, 1100],
  [190, 950],
  [150, 750],
  [110, 550],
  [80, 400],
  [40, 200],
].map(([diamonds, medals]) => items([id.DIAMOND, diamonds], [id.ARENA_MEDAL, medals]));

/** Weekday (1 Monday to 7 Sunday), hour, minute, second. */
type MatchDay = [weekday: number, hour: number, minute: number, second: number];

const matchDays: MatchDay[] = [
  [3, 20, 0, 0],
  [6, 20, 0, 0],
];

const mostFighters = 256;

export const pveEliteConfig = settings('id', 'value', {
  pveElite_serverDay: [7],
  pveElite_serverDay_cross: [30],
  pveElite_dayTime: matchDays,
  pveElite_dayTime_cross: matchDays,
  pveElite_enrollRank: [mostFighters],
  pveElite_enrollRank_cross: [mostFighters],
  pveElite_data1_2: [5],
  pveElite_data2_2: [3],
  pveElite_data3_2: [3],
  pveElite_readyTime: [60],
  pveElite_adjustTime: [60],
  pveElite_battleTime: [120],
  pveElite_accountsTime: [30],
  pveElite_task: [730_001, 730_002],
  pveElite_tipsReward: eliteRewards[0],
});

/** Nobody stands further back than those who take part. */
export const pveEliteRank = bands
  .map((band, index) => ({ ...band, reward: eliteRewards[index] }))
  .filter(({ min_rank }) => min_rank <= mostFighters);

// trade leaderboard

export const trade_rank_reward = banded((share) => ({
  local_items: items([id.DIAMOND, Math.ceil(share * 30) * 10], [id.TRADE_NOTE, Math.ceil(share * 100) * 10]),
}));

// first on the server to reach a mark

export interface RankRewardRow {
  id: number;
  rank_id: number;
  param: number;
  text: string;
  stats_bonus: ItemEntry[];
}

/** Rank lists with such marks: 2 and 3 points race, 5 rift stars, 6 drill (floors by their fb_id), 9 to 12 growth of a camp. */
const marks: [rankId: number, params: number[]][] = [
  [2, [1200, 1500, 2000]],
  [3, [1500, 2000, 2100]],
  [5, [10, 30, 60, 100, 150]],
  [6, [1010, 1030, 1050, 1100]],
  [9, [2000, 3500, 5000]],
  [10, [2000, 3500, 5000]],
  [11, [2000, 3500, 5000]],
  [12, [2000, 3500, 5000]],
];

export const rankReward: RankRewardRow[] = marks.flatMap(([rank_id, params]) =>
  params.map((param, index) => ({
    id: rank_id * 10 + index + 1,
    rank_id,
    param,
    text: `rank_mark_${rank_id}`,
    stats_bonus: items([id.DIAMOND, 100 * (index + 1)]),
  })),
);
