/*
 * Keeps the record of the everyday battles and turns it into a list of floors with their locks and
 * counts. Server lists and local sweeps both pass through take, which derives the floors again
 * from the table, so the two cannot drift apart. The count of free fights is read from the hub's
 * record instead, which tellHub brings up to date.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Line } from '../../home/items/rewards/claimRow';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import type { ItemEntry, Message, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { ENUM_PVE_TYPE, leftToday, pveHelper } from '../pveHelper';

type List = 'game.everydayBattleHandler.getList';
type Start = 'game.everydayBattleHandler.battleStart';
type End = 'game.everydayBattleHandler.battleEnd';
type Sweep = 'game.everydayBattleHandler.battleSweep';

/**
 * One table row joined with the player's state on it, made anew by take.
 */
export interface EverydayFloor {
  line: TableRow<'fb_battle_lev'>;
  lev: number;
  unlock: boolean;
  complete: boolean;
  select: boolean;
  /** Most fights a day on this floor, 0 for any number, and those of today. */
  time: number;
  battleNum: number;
  /** Fights of today on all floors. */
  battleCount: number;
}

/**
 * The server's reply with two derived fields, which only take fills in.
 */
interface EverydayData extends Result<List> {
  /** The last floor that is open, by its place in the table. */
  floorId: number;
  floorData: EverydayFloor[];
}

/** The ladder of everyday battles: its record and its requests. */
export class pveBattleHelper {
  private static readonly data: EverydayData = {
    level: 0,
    battleCount: 0,
    battleInfo: {},
    battleTime: 0,
    clearList: [],
    floorId: 0,
    floorData: [],
  };

  /**
   * Hands out the live object and not a copy; take changes it in place.
   */
  static getPveBattleData(): EverydayData {
    return pveBattleHelper.data;
  }

  static getList(message: Message<List>, done: Heard<List>): void {
    // The record is updated before done runs, so the caller can read the new floors at once.
    askServer('game.everydayBattleHandler.getList', message, (reply) => {
      pveBattleHelper.take(reply.result);
      done(reply);
    });
  }

  private static take(reply: Result<List>): void {
    const { data } = pveBattleHelper;
    // Has to come before the floors are built, since they read level, clearList and the counts
    // from data.
    Object.assign(data, reply);
    // The table's order matters: clearList goes by a row's place, battleInfo by its lev. The first
    // floor is open at any level; at level 30, rows asking for 1, 20 and 40 leave two open and
    // floorId at 1.
    data.floorData = rowsOf(AppMain.Invoke.Config, 'fb_battle_lev').map((line, index) => {
      const lev = line.lev;
      return {
        line,
        lev,
        time: line.time,
        select: index === 0,
        unlock: index === 0 || data.level >= line.hero_lev,
        complete: data.clearList[index] !== undefined,
        battleNum: data.battleInfo[lev] ?? 0,
        battleCount: data.battleCount,
      };
    });
    data.floorId = data.floorData.findLastIndex(({ unlock }) => unlock);
  }

  /** The place of the hardest open floor that was beaten, or that the player's power allows. */
  static floorToFight(): number {
    const power = AppMain.Invoke.userData.getPlayerTotalCombat();
    // A beaten floor counts whatever its power. With 5000 power and open floors of 3000, 6000
    // (beaten) and 8000, the result is place 1; if none fits, it is 0.
    const isWithinReach = ({ line, unlock, complete }: EverydayFloor) => unlock && (complete || line.power <= power);
    return Math.max(0, pveBattleHelper.data.floorData.findLastIndex(isWithinReach));
  }

  static battleStart(message: Message<Start>, ok: Heard<Start>, fail: Refused<Start>): void {
    askServer('game.everydayBattleHandler.battleStart', message, ok, fail, true);
  }

  static battleEnd(message: Message<End>, ok: Heard<End>, fail: Refused<End>): void {
    // The event goes out before the caller's ok.
    const tell: Heard<End> = (reply) => {
      Event.emit(EventKeyEnum.pveBattleUpdate);
      ok(reply);
    };
    askServer('game.everydayBattleHandler.battleEnd', message, tell, fail);
  }

  static battleSweep(message: Message<Sweep>, done: Heard<Sweep>): void {
    // Counts nothing itself; setPveBattleSweepData does that.
    requestOnce('game.everydayBattleHandler.battleSweep', message, (_, reply) => done(reply));
  }

  /** A sweep counts at once, without asking for the list. */
  static setPveBattleSweepData(lev: number): void {
    const { data } = pveBattleHelper;
    // A copy with one more fight on this floor: 2 becomes 3, and a floor not yet fought starts at
    // 1. The day's total below has to rise with it.
    const battleInfo = { ...data.battleInfo, [lev]: (data.battleInfo[lev] ?? 0) + 1 };
    const battleTime = AppMain.Invoke.userData.getServerTime();
    pveBattleHelper.take({ ...data, battleInfo, battleTime, battleCount: data.battleCount + 1 });
  }

  // ---- what is free today

  static setting(name: 'boss_free_num' | 'boss_limit_num' | 'sweep_open_lev' | 'auto_resolve_lev'): number {
    // Each setting is a list of which the first value counts.
    return settingsOf(AppMain.Invoke.Config, 'fb_battle_config')[name][0];
  }

  /** What a fight costs when none is free any more. */
  static ticket(): ItemEntry {
    return settingsOf(AppMain.Invoke.Config, 'fb_battle_config').boss_item[0];
  }

  /** Lets the hub know what the screen knows. */
  static tellHub(): void {
    const { battleTime, battleCount } = pveBattleHelper.data;
    // The hub's battleNum is the day's total over all floors, unlike the battleNum of a single
    // floor.
    pveHelper.tell(ENUM_PVE_TYPE.BATTLE, { battleTime, battleNum: battleCount });
  }

  private static freeLeft(): number {
    // Reads the hub's record, so a fight shows here only once the hub has been told.
    return leftToday(pveHelper.getPveData(ENUM_PVE_TYPE.BATTLE), pveBattleHelper.setting('boss_free_num'));
  }

  static hubState(): Line[] {
    return [['4_MA14', [`${pveBattleHelper.freeLeft()}/${pveBattleHelper.setting('boss_free_num')}`]]];
  }

  static registerReminder(): void {
    // Gives the number of free fights left, and 0 while the feature is locked or the hub has no
    // record yet.
    ReminderProxy.registerCommand(Kind.PVEBATTLE, () => {
      const isOpen = UnlockManager.getInstance().isUnlockByCfgId(Feature.dailyBattle);
      return isOpen && pveHelper.getPveData(ENUM_PVE_TYPE.BATTLE) ? pveBattleHelper.freeLeft() : 0;
    });
  }
}
