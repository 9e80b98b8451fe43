import { bossGroup, enemyGroup } from '../enemies';
import * as id from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, settings } from '../rows';

export const guildConfig = settings('id', 'value', {
  guild_name_length_min: [4],
  guild_name_length_max: [14],
  create_guild_vip_limit: [0],
  create_guild_diamond_cost: items([id.DIAMOND, 200]),
  level_limit_count: [1, 10, 20, 30, 50],
  guild_default_out: ['guild_notice_out'],
  guild_default_in: ['guild_notice_in'],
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

/** 1 joined, 2 left, 3 removed, 4 new position, 5 donated, 6 level reached. */
export const guildLog: { id: number; text: string }[] = range(1, 6).map((type) => ({
  id: type,
  text: `guild_log_${type}`,
}));

export const guildBoss: { id: number; unit_id: number; monster: number; mapid: string; defeat_reward: string }[] = [
  20509, 20510, 20511,
].map((boss, index) => ({
  id: index + 1,
  unit_id: boss,
  monster: bossGroup(boss, 30 + index * 20),
  mapid: 'battle3dMap_007',
  defeat_reward: `reward_${index + 1}`,
}));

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

export const guild_adv_enemy: { enemy_id: number; name: string; unit_id: number; reward: ItemEntry[] }[] = [
  20203, 20305, 20306, 20408,
].map((bid, index) => ({
  enemy_id: index + 1,
  name: `monster_${bid}`,
  unit_id: enemyGroup(20 + index * 15),
  reward: items([id.GUILD_MERIT, 20 + index * 10]),
}));

export const guildWarConfig = settings('id', 'value', {
  gvg_unlock_guild_lv: [5],
  gvg_unlock_guild_sum: [10],
  gvg_unlock_serverDay: [14],
});
