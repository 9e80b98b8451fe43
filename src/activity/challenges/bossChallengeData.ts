import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ActivityInfo, ItemEntry, Result } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityType } from '../activities';

/** What the server keeps of a player in the boss challenge. */
export interface BossChallengeState {
  /** The best hit of today. */
  damage?: number;
}

type BossRow = TableRow<'event_boss_dmg'>;
/** The best of a challenge, and the player's own place. */
export type ChallengeRanking = Result<'game.activityHandler.getActivityRank'>;

/** The boss challenge of an activity. */
export class bossChallengeData {
  private static ranking: ChallengeRanking = { rankList: [], myRank: { rank: 0, integral: 0, integral2: 0 } };

  // ---- the boss

  static getBossType(activityId: number): number {
    return dataOf(activityId).bossType ?? 0;
  }

  /** The enemy group of the fight. */
  static getCurrentIDMonster(activityId: number): number {
    return bossChallengeData.getConfig(activityId, 'monster');
  }

  static getCurrentIDBoss(activityId: number): number {
    return bossChallengeData.getConfig(activityId, 'bossid');
  }

  /** What the table doesn't tell of a boss is that of the first one. */
  static getConfig<Column extends keyof BossRow>(activityId: number, column: Column): BossRow[Column] {
    const table = AppMain.Invoke.Config.get('event_boss_dmg')!;
    const own = table.getRowFromColName('type', bossChallengeData.getBossType(activityId))?.[column];
    return own === undefined || [own].flat().length === 0 ? table.getRow(0)![column] : own;
  }

  // ---- what a hit pays

  static getBossDamage(activityId: number): number {
    return ActivityHelper.getActivityData<BossChallengeState>(ActivityType.boosChallenge, activityId)?.damage ?? 0;
  }

  static getRewardItems(activityId: number): NonNullable<ActivityInfo['dataList']['damageReward']> {
    return dataOf(activityId).damageReward ?? [];
  }

  // ---- the ranking

  static getRankRewardItems(activityId: number, place: number): ItemEntry[] {
    const bands = dataOf(activityId).rankReward ?? [];
    return bands.find(({ above, below }) => above <= place && place <= below)?.reward ?? [];
  }

  static requestRank(done: () => void): void {
    ActivityHelper.getActivityRank(ActivityType.boosChallenge, ({ result }) => {
      bossChallengeData.setBossChallengeRankData(result);
      done();
    });
  }

  static getBossChallengeRankData(): ChallengeRanking {
    return bossChallengeData.ranking;
  }

  static setBossChallengeRankData(ranking: ChallengeRanking | undefined): void {
    if (ranking) bossChallengeData.ranking = ranking;
  }

  // ---- the day's fight

  /** Whether the player hasn't fought on this game day. */
  static bossChallengeRed(activityId: number): boolean {
    if (!ActivityHelper.isValidTimeByActivityId(activityId)) return false;
    const last = StorageEx.getFloat(markOf(activityId)) ?? 0;
    const dayOf = (time: number) => TimeTool.calendar.startOf('day', time);
    return dayOf(last) !== dayOf(AppMain.Invoke.userData.getServerTime());
  }

  /** A day's fight puts out the day's red dot. */
  static saveLastBattleTime(activityId: number): void {
    StorageEx.set(markOf(activityId), AppMain.Invoke.userData.getServerTime());
    ReminderProxy.changeValue(ReminderProfessionType.bossChallenge);
  }
}

const dataOf = (activityId: number): ActivityInfo['dataList'] =>
  ActivityHelper.getActivityInfoById(activityId)?.dataList ?? {};

const markOf = (activityId: number) =>
  `${AppMain.Invoke.userData.getUserInfo().userId}_bossChallengeLastBattleTime_${activityId}`;
