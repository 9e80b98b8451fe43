/*
 * Gathers what is asked about the mobile fortress: requests to the server, the damage of today,
 * the boss row and what still waits for the player. Apart from the requests, answers are worked
 * out on each call from the player record, the config tables and the server time, so nothing is
 * cached here. The reminder command reuses the same counts that the screen shows.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf, type TableRow } from '../../foundation/config/Tables';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { Line } from '../../home/items/rewards/claimRow';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import { lookUp } from '../../net/lookUp';
import type { Message } from '../../net/protocol';
import { ENUM_PVE_TYPE, leftToday, pveHelper } from '../pveHelper';
import { type BossRecord, floorFor, todayOf } from './bossRecord';
import { isDrivenOff } from './returnOfBoss';

type Start = 'game.mobileFortressHandler.battleStart';
type End = 'game.mobileFortressHandler.battleEnd';
type Ranks = 'game.mobileFortressHandler.getLocalRankList';

/** The mobile fortress: a boss that everybody hurts as much as they can. */
export class pveMobileFortressHelper {
  static battleStart(message: Message<Start>, ok: Heard<Start>, fail: Refused<Start>): void {
    askServer('game.mobileFortressHandler.battleStart', message, ok, fail);
  }

  static battleEnd(message: Message<End>, ok: Heard<End>, fail: Refused<End>): void {
    askServer('game.mobileFortressHandler.battleEnd', message, ok, fail);
  }

  static getLocalRankList(message: Message<Ranks>, done: Heard<Ranks>): void {
    lookUp('game.mobileFortressHandler.getLocalRankList', message, (_, reply) => done(reply));
  }

  static getRecord(): BossRecord {
    return AppMain.Invoke.userData.getUserInfo().mobileFortressData ?? {};
  }

  static today(): ReturnType<typeof todayOf> {
    return todayOf(pveMobileFortressHelper.getRecord(), TimeTool.calendar, AppMain.Invoke.userData.getServerTime());
  }

  /** The boss as strong as it is for this player. */
  static boss(): TableRow<'fb_worldboss_lev'> {
    const floors = rowsOf(AppMain.Invoke.Config, 'fb_worldboss_lev');
    // Without units Math.max gives -Infinity, which floorFor lifts to 1, so the first row is the
    // answer. A best level of 34 gives Math.ceil(3.4) = 4 and the row at index 3, if the table has
    // that many.
    const levels = AppMain.Invoke.heroData.selectHeros({}).map(({ level }) => level);
    return floors[floorFor(Math.max(...levels), floors.length) - 1];
  }

  static firstClearsToClaim(): number {
    const { cleared = 0, paid = [] } = pveMobileFortressHelper.getRecord();
    // Holds as long as paid lists each floor once and none above cleared: cleared 5 with paid [1,
    // 2] leaves 3.
    return cleared - paid.length;
  }

  static fightsToday(): number {
    return settingsOf(AppMain.Invoke.Config, 'fb_worldboss_config').free_time_day[0];
  }

  static fightsLeft(): number {
    return leftToday(pveHelper.getPveData(ENUM_PVE_TYPE.FORTRESS), pveMobileFortressHelper.fightsToday());
  }

  static hubState(): Line[] {
    return [['4_MA1', [`${pveMobileFortressHelper.fightsLeft()}/${pveMobileFortressHelper.fightsToday()}`]]];
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.PVEFORTRESS, () => {
      const isOpen = UnlockManager.getInstance().isUnlockByCfgId(Feature.mobileFortress);
      const now = AppMain.Invoke.userData.getServerTime();
      const isThere = pveHelper.getPveData(ENUM_PVE_TYPE.FORTRESS) && !isDrivenOff(TimeTool.calendar, now);
      const waiting = pveMobileFortressHelper.firstClearsToClaim();
      // Unpaid first clears count even while the boss is away, fights only while it is there. With
      // 2 clears waiting and 3 fights left the answer is 5, or 2 in the last half hour of the day.
      // A locked feature gives 0.
      return isOpen ? waiting + (isThere ? pveMobileFortressHelper.fightsLeft() : 0) : 0;
    });
  }
}
