import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { TimeTool } from '../foundation/tools/TimeTool';
import type { Heard } from '../net/askServer';
import { lookUp } from '../net/lookUp';
import type { Result } from '../net/protocol';
import { ENUM_PVE_TYPE, type PveType } from './hub/modeTypes';

export { ENUM_PVE_TYPE, type PveType };

/** What the hub knows of a mode; each mode has some of it. */
interface PveHubRecord {
  /** Fortress assault: the open corridor and the floor reached. */
  openType?: number;
  layer?: number;
  /** Rifts: the level reached, and the sweeps of today. */
  chapterId?: number;
  lev?: number;
  sweepCount?: number;
  /** Fights of today, and when the last one was counted. */
  battleNum?: number;
  battleTime?: number;
}

type HubReply = Result<'game.pveHandler.getList'>;

/** Red dots that count the fights left for today. */
const fightDots = [Kind.PVEMAWAR, Kind.PVEFORTRESS, Kind.PVEBATTLE];

/** The state of all sorties, as their hub shows it. */
export class pveHelper {
  private static readonly records: Partial<Record<PveType, PveHubRecord>> = {};
  private static drillProgress = 0;

  static getList(callback: Heard<'game.pveHandler.getList'> = () => {}): void {
    lookUp('game.pveHandler.getList', {}, (known, reply) => {
      pveHelper.take(known);
      callback(reply);
    });
  }

  /** What is true now isn't true tomorrow, also for modes that don't tell when they last counted. */
  private static take(result: HubReply): void {
    const battleTime = AppMain.Invoke.userData.getServerTime();
    for (const [name, type] of Object.entries(ENUM_PVE_TYPE)) {
      const known = result[name as keyof HubReply];
      if (known) pveHelper.records[type] = { battleTime, ...known };
      else delete pveHelper.records[type];
    }
    countFights();
  }

  /** The mode's own screen knows more than the hub has asked for. */
  static tell(itemType: PveType, known: PveHubRecord): void {
    pveHelper.records[itemType] = { ...pveHelper.records[itemType], ...known };
    Event.emit(EventKeyEnum.REFRESH_PVEFALAYER, { itemType, ...known });
    countFights();
  }

  static getPveData(type: PveType): PveHubRecord | undefined {
    return pveHelper.records[type];
  }

  /** Floors of the first drill that are cleared. */
  static getVirtualDrillProgress(): number {
    return pveHelper.drillProgress;
  }

  static setVirtualDrillProgress(floors: number): void {
    pveHelper.drillProgress = floors;
  }
}

function countFights(): void {
  ReminderProxy.changeValues(fightDots);
}

/** How many of a day's fights are left; those counted before the game day began are none of them. */
export function leftToday(record: PveHubRecord | undefined, total: number): number {
  if (record?.battleTime !== undefined && record.battleTime < TimeTool.getLastDayServerRefreshTime())
    record.battleNum = 0;
  return total - Math.min(record?.battleNum ?? 0, total);
}
