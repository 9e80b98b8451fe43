import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { RankListType } from '../RankListType';

/** A leaderboard, or a group of them, in a tree of tabs. */
export interface TreeTab {
  id: string;
  /** Shown where the tables have no text for the key. */
  string?: string;
  i18nString: string;
  i18nParams?: (string | number)[];
  /** Red dot of what waits for the first to reach a mark. */
  rewardRedType?: Kind;
  cbChecked?(checked: boolean, tab: TreeTab): void;
  subList?: TreeTab[];
}

/** One of the leaderboards of the hub. */
export interface RankTab extends TreeTab {
  rankListId: RankListType;
  type: 'main' | 'sub';
  /** Its places bring nothing that the rewards tell of. */
  bNotShowReward?: boolean;
  cbChecked?(checked: boolean, tab: RankTab): void;
  subList?: RankTab[];
}

type Row = [id: string, rankListId: RankListType, i18nString: string, string: string, rewardRedType?: Kind];

const tab = (type: RankTab['type'], [id, rankListId, i18nString, string, rewardRedType]: Row): RankTab => ({
  id,
  rankListId,
  type,
  string,
  i18nString,
  i18nParams: [],
  ...(rewardRedType && { rewardRedType }),
});
const main = (row: Row, subs: RankTab[] = []): RankTab => ({ ...tab('main', row), subList: subs });
const sub = (...row: Row): RankTab => tab('sub', row);
const unpaid = (one: RankTab): RankTab => ({ ...one, bNotShowReward: true });

/** Every leaderboard of the game. */
export const rankTabs = (): RankTab[] => [
  main(
    ['pvpRank', RankListType.pointsRace, '3_rankTitle4', '竞技榜', Kind.RANK_REWARD_ING],
    [
      sub('pvpPointsRaceRank', RankListType.pointsRace, '3_rankTitle5', '积分赛（本服）', Kind.RANK_REWARD_ING_LOCAL),
      sub(
        'pvpPointsRaceRankAll',
        RankListType.pointsRaceAll,
        '3_rankTitle6',
        '积分赛（跨服）',
        Kind.RANK_REWARD_ING_CROSS,
      ),
      sub('pvpEliteRank', RankListType.elite, '5_pvpElite7', '精英赛'),
      unpaid(sub('pvpQualifyingRank25', RankListType.qualifying1, 'pvpQualifyingRank1', '排位赛(青铜)')),
      unpaid(sub('pvpQualifyingRank26', RankListType.qualifying2, 'pvpQualifyingRank2', '排位赛(白银)')),
      unpaid(sub('pvpQualifyingRank27', RankListType.qualifying3, 'pvpQualifyingRank3', '排位赛(钻石)')),
    ],
  ),
  main(
    ['pve2', RankListType.corridor2, '3_rankTitle7', '堡垒突击'],
    [
      sub('pve2_1', RankListType.corridor2, '3_rankTitle8', '亚炉走廊'),
      sub('pve2_2', RankListType.corridor3, '3_rankTitle9', '碳氢走廊'),
      sub('pve2_3', RankListType.corridor1, '3_rankTitle10', '晶核走廊'),
      sub('pve2_4', RankListType.corridor4, '3_rankTitle11', '束网走廊'),
    ],
  ),
  main(['pve3', RankListType.riftStars, '3_rankTitle12', '时空裂痕', Kind.RANKSPACE]),
  main(['pve4', RankListType.mobileFortress, '4_FORTRESS5', '机动堡垒']),
  main(['pve5', RankListType.drill, '5_rankTitleVir', '虚拟演练', Kind.RANK_REWARD_VIR]),
  main(
    ['race', RankListType.growth1, '5_rankTitleRace', '养成榜', Kind.RANK_REWARD_RACE],
    [
      sub('race_1', RankListType.growth1, '5_rankTitleRace1', '晶核积分', Kind.RANK_REWARD_RACE1),
      sub('race_2', RankListType.growth2, '5_rankTitleRace2', '亚炉积分', Kind.RANK_REWARD_RACE2),
      sub('race_3', RankListType.growth3, '5_rankTitleRace3', '碳氢积分', Kind.RANK_REWARD_RACE3),
      sub('race_6', RankListType.growth6, '5_rankTitleRace6', '束网积分', Kind.RANK_REWARD_RACE6),
    ],
  ),
  main(['trade', RankListType.trade, '7_trade1', '贸易']),
];
