import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { Feature } from '../data/unlocks/Feature';
import { UnlockManager } from '../data/unlocks/UnlockManager';
import { AppMain } from '../foundation/AppMain';
import { rowsOf } from '../foundation/config/Tables';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { lookUp } from '../net/lookUp';
import { RankListType } from './RankListType';

/** Somebody was the first on the server to reach a mark. */
export interface RankReachEntry {
  rankRewardId: number;
  nickname?: string;
  /** When, in ms. */
  createTime: number;
  flag?: string | number;
  gender?: string | number;
}

export interface RankRewardListResult {
  data: RankReachEntry[];
  /** Ids of the marks whose reward the player has claimed. */
  record: number[];
}

const growth = [RankListType.growth1, RankListType.growth2, RankListType.growth3, RankListType.growth6];

/** What each red dot counts. */
const kinds: [Kind, RankListType[]][] = [
  [Kind.RANKSPACE, [RankListType.riftStars]],
  [Kind.RANK_REWARD_ING, [RankListType.pointsRace, RankListType.pointsRaceAll]],
  [Kind.RANK_REWARD_ING_LOCAL, [RankListType.pointsRace]],
  [Kind.RANK_REWARD_ING_CROSS, [RankListType.pointsRaceAll]],
  [Kind.RANK_REWARD_VIR, [RankListType.drill]],
  [Kind.RANK_REWARD_RACE, growth],
  [Kind.RANK_REWARD_RACE1, [RankListType.growth1]],
  [Kind.RANK_REWARD_RACE2, [RankListType.growth2]],
  [Kind.RANK_REWARD_RACE3, [RankListType.growth3]],
  [Kind.RANK_REWARD_RACE6, [RankListType.growth6]],
];

/** What somebody on the server has reached first, which rewards everybody once, and the red dots of that. */
export class rankHelper {
  static rankData: RankRewardListResult | null = null;

  /** What the ways to the leaderboards show together. */
  static readonly shownKinds = [Kind.RANKSPACE, Kind.RANK_REWARD_ING, Kind.RANK_REWARD_VIR, Kind.RANK_REWARD_RACE];

  static getRankRewardList(): void {
    lookUp('game.rankHandler.getRankRewardList', {}, (result) => {
      rankHelper.rankData = result;
      rankHelper.markChanged();
    });
  }

  static markChanged(): void {
    for (const [kind] of kinds) ReminderProxy.changeValue(kind);
  }

  /** Whether something of a leaderboard is reached and not claimed. */
  static isEnableReceiveByRankId(rankId: number): boolean {
    if (!rankHelper.rankData) return false;
    const reached = rankHelper.rankData.data.map(({ rankRewardId }) => rankRewardId);
    const claimed = rankHelper.claimed();
    return rowsOf(AppMain.Invoke.Config, 'rankReward', 'rank_id', rankId).some((row) => {
      const id = row.id;
      return reached.includes(id) && !claimed.includes(id);
    });
  }

  static claimed(): number[] {
    return AppMain.Invoke.userData.getUserInfo().commonCountData?.rankRewardRecord ?? [];
  }

  static registerReminder(): void {
    const isOpen = (kind: Kind) =>
      kind !== Kind.RANKSPACE || UnlockManager.getInstance().isUnlockByCfgId(Feature.riftRanks);
    for (const [kind, boards] of kinds) {
      ReminderProxy.registerCommand(kind, () => isOpen(kind) && boards.some(rankHelper.isEnableReceiveByRankId));
    }
    // Back on the home screen the player, or somebody else, may have reached something.
    Event.on(EventKeyEnum.hero3d_active, rankHelper.onHome, rankHelper);
  }

  /** Whoever can't open the leaderboards yet has nothing to claim there. */
  static lookForReached(): void {
    if (UnlockManager.getInstance().isUnlockByCfgId(Feature.ranks)) rankHelper.getRankRewardList();
  }

  private static onHome(isShown: boolean): void {
    if (isShown) rankHelper.lookForReached();
  }
}
