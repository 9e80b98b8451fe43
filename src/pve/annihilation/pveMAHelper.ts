/*
 * Holds the player's annihilation record and answers what the other classes ask of it: which
 * quarry is open, how far it is cleared, which floor can be swept and how many fights are left.
 * Progress, grades and paid first clears come from the pushed record, the fights used today from
 * the hub's record, and floors and weekdays from the config table. Keys for a single floor have
 * the form type_floor, such as 2_5 for floor 5 of quarry 2.
 */
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import type { Line } from '../../home/items/rewards/claimRow';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import type { Message } from '../../net/protocol';
import { ENUM_PVE_TYPE, leftToday, pveHelper } from '../pveHelper';
import { type HuntData, huntsADay, isAtLeast, sweepGrade } from './hunts';

export type QuarryRow = TableRow<'fb_madestroy_lev'>;
type Start = 'game.annihilationHandler.battleStart';
type End = 'game.annihilationHandler.battleEnd';

/** The annihilation's state: "annihilationData" of the player record. */
export class pveMAHelper {
  private static readonly state = new PushedState('annihilationData');

  static getAnnihilationData(): HuntData {
    return pveMAHelper.state.record;
  }

  /**
   * Takes a partial record and merges it into the state that the getters here read.
   */
  static mergePveFortData(delta: HuntData): void {
    pveMAHelper.state.merge(delta);
  }

  static battleStart(message: Message<Start>, ok: Heard<Start>, fail: Refused<Start>): void {
    askServer('game.annihilationHandler.battleStart', message, ok, fail);
  }

  static battleEnd(message: Message<End>, ok: Heard<End>, fail: Refused<End>): void {
    askServer('game.annihilationHandler.battleEnd', message, ok, fail);
  }

  // ---- the quarry

  static floorsOf(type: number): QuarryRow[] {
    // The rows come in table order, and callers take floor n from index n - 1, so a quarry's
    // floors must be listed from 1 upward without gaps.
    return rowsOf(AppMain.Invoke.Config, 'fb_madestroy_lev', 'type', type);
  }

  static isOpenToday(type: number): boolean {
    // The ISO weekday runs from 1 for Monday to 7 for Sunday, taken from the server's refresh
    // moment and not from the device's clock.
    const today = AppMain.Invoke.userData.getServerRefreshMoment().isoWeekday();
    // The first floor's days stand for the whole quarry; one without rows counts as closed.
    return pveMAHelper.floorsOf(type)[0]?.open_day.includes(today) ?? false;
  }

  /**
   * The highest cleared floor, 0 when none is; the next one to fight is therefore this plus 1.
   */
  static cleared(type: number): number {
    return pveMAHelper.getAnnihilationData().floorMap?.[type] ?? 0;
  }

  static gradeAt(type: number, floor: number): string | undefined {
    return pveMAHelper.getAnnihilationData().gradeMap?.[`${type}_${floor}`];
  }

  /** The floor that a sweep repeats; none without a good grade. */
  static sweepFloor(type: number): number | undefined {
    // The search runs from the last floor down, and gaps do not matter: if floors 1 and 3 reach
    // the grade and floor 2 does not, the result is 3.
    return pveMAHelper
      .floorsOf(type)
      .map((row) => row.floor)
      .findLast((floor) => isAtLeast(pveMAHelper.gradeAt(type, floor), sweepGrade));
  }

  static isFirstClearPaid(type: number, floor: number): boolean {
    return Boolean(pveMAHelper.getAnnihilationData().firstMap?.[`${type}_${floor}`]);
  }

  // ---- the fights of today

  static fightsToday(): number {
    const { Config, userData } = AppMain.Invoke;
    return huntsADay(Config, userData.getUserInfo(), userData.getServerTime());
  }

  static fightsLeft(): number {
    // The allowance is worked out here, while the fights already used are in the hub's record, so
    // this is only as fresh as the last time that record was fetched.
    return leftToday(pveHelper.getPveData(ENUM_PVE_TYPE.ANNI), pveMAHelper.fightsToday());
  }

  static hubState(): Line[] {
    return [['4_MA1', [`${pveMAHelper.fightsLeft()}/${pveMAHelper.fightsToday()}`]]];
  }

  /** Fights of today, or first clears that wait to be claimed. */
  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.PVEMAWAR, () => {
      if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.annihilation)) return 0;
      // Until the hub's record is there the fights left are unknown, and only first clears count.
      // With it, 2 fights left and 3 rewards to claim give 5.
      const isKnown = pveHelper.getPveData(ENUM_PVE_TYPE.ANNI) !== undefined;
      return (isKnown ? pveMAHelper.fightsLeft() : 0) + pveMAHelper.firstClearsToClaim();
    });
  }

  static firstClearsToClaim(): number {
    // These two can be called without their class because their bodies name pveMAHelper and not
    // this; using this in them would break the calls below.
    const { cleared, isFirstClearPaid } = pveMAHelper;
    // With floor 4 cleared and floors 1 to 3 paid, a quarry adds 1.
    return rowsOf(AppMain.Invoke.Config, 'fb_madestroy_lev').filter(
      ({ type, floor }) => floor <= cleared(type) && !isFirstClearPaid(type, floor),
    ).length;
  }
}
