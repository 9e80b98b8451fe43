import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ActivityInfo } from '../../net/protocol';

/** What the server keeps of a player in the boss challenge. */
export interface BossChallengeState {
  /** The best hit of today. */
  damage?: number;
}

/** The boss challenge of an activity. */
export class bossChallengeData {
  /** The boss that is wanted; an unknown one looks like the first. */
  static bossRow({ dataList }: ActivityInfo): TableRow<'event_boss_dmg'> {
    const table = AppMain.Invoke.Config.get('event_boss_dmg')!;
    return table.getRowFromColName('type', dataList.bossType ?? 0) ?? table.getRow(0)!;
  }

  /** Whether the player hasn't fought on this game day. */
  static bossChallengeRed(activityId: number): boolean {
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

const markOf = (activityId: number) =>
  `${AppMain.Invoke.userData.getUserInfo().userId}_bossChallengeLastBattleTime_${activityId}`;
