import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityType } from '../../activity/activities';
import { goodsOfDrop } from '../../data/bag/dropGoods';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';

/** Places that bring the same. */
export interface RankRewardRow {
  minRank: number;
  maxRank: number;
  reward: ItemEntry[];
}

type Banded =
  'fb_fort_rank' | 'fb_worldboss_rank' | 'trade_rank_reward' | 'pveEliteRank' | 'guildBossReward' | 'guildBossWeek';

/** The corridor whose places a tab tells of. */
const corridors: Record<string, number> = { pve2_3: 1, pve2_1: 2, pve2_2: 3, pve2_4: 4 };

const tableRows = <Name extends Banded>(name: Name) => rowsOf(AppMain.Invoke.Config, name);

export const placesOf = (row: { min_rank: number; max_rank: number }, reward: ItemEntry[]): RankRewardRow => ({
  minRank: row.min_rank,
  maxRank: row.max_rank,
  reward,
});

/** The places of a corridor, the mobile fortress, trade or the elite tournament. */
export function bandsOf(kind: string): RankRewardRow[] {
  if (kind === 'trade') return tableRows('trade_rank_reward').map((row) => placesOf(row, row.local_items));
  if (kind === 'pvpEliteRank') return tableRows('pveEliteRank').map((row) => placesOf(row, row.reward));
  const corridor = corridors[kind];
  if (!corridor) return tableRows('fb_worldboss_rank').map((row) => placesOf(row, row.reward));
  return tableRows('fb_fort_rank')
    .filter((row) => row.type === corridor)
    .map((row) => placesOf(row, row.daily_items));
}

/** The places of a guild boss, of the guilds' week, or of the event's boss; of any other kind those of the mobile fortress. */
export function bossBandsOf(kind: string, guildBossId = 0): RankRewardRow[] {
  if (kind === 'guild1') return tableRows('guildBossWeek').map((row) => placesOf(row, dropped(row.reward)));
  if (kind === 'active_boss') return eventBands();
  if (kind !== 'boss') return bandsOf('pve4');
  const column = AppMain.Invoke.guildData.getGuildBossData(guildBossId)?.defeat_reward as 'reward_1' | undefined;
  return column ? tableRows('guildBossReward').map((row) => placesOf(row, dropped(row[column]))) : [];
}

function eventBands(): RankRewardRow[] {
  const event = ActivityHelper.getLimitTimeActivityList().find(({ type }) => type === ActivityType.boosChallenge);
  const { rankReward = [] } = (event?.dataList ?? {}) as {
    rankReward?: { above: number; below: number; reward: ItemEntry[] }[];
  };
  return rankReward.map(({ above, below, reward }) => ({ minRank: above, maxRank: below, reward }));
}

const dropped = (id: number): ItemEntry[] => goodsOfDrop(AppMain.Invoke.Config, id);
