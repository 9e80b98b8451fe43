import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { fundTrack, type LevelFund } from './fundTracks';

/** The level fund as the server keeps it, and which of its tiers is the player's now. */
export class pilotgiftHelper {
  private static fund: LevelFund | null = null;

  /** Nothing until it has come. */
  static getData(): LevelFund | null {
    return pilotgiftHelper.fund;
  }

  static setlevelFundData(fund: LevelFund): void {
    pilotgiftHelper.fund = fund;
    Event.emit(EventKeyEnum.change_activityData);
    ReminderProxy.changeValue(ReminderProfessionType.pilotgiftRed);
  }

  static getLevelFundData(callback?: () => void): void {
    lookUp('game.userHandler.getLevelFundData', {}, ({ levelFundData }) => {
      pilotgiftHelper.setlevelFundData(levelFundData);
      callback?.();
    });
  }

  /** Claims one reward: that of a row on one of the tracks. */
  static levelReceive(id: number, mode: number, callback: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.levelReceive', { id, mode }, ({ exchangeArr, exchangeArr2, rewards }) => {
      pilotgiftHelper.setlevelFundData({ ...pilotgiftHelper.fund!, exchangeArr, exchangeArr2 });
      callback(rewards);
    });
  }

  /** What the player's tier has ready. */
  private static due(): { id: number; mode: number }[] {
    const type = pilotgiftHelper.getType();
    const level = AppMain.Invoke.userData.getLevel();
    const tracks = pilotgiftHelper.isBought(type) ? [fundTrack.free, fundTrack.extra] : [fundTrack.free];
    const reached = pilotgiftHelper.rows(type).filter((row) => row.level <= level);
    const rewards = tracks.flatMap((mode) => reached.map((row) => ({ id: row.id, mode })));
    return rewards.filter(({ id, mode }) => !pilotgiftHelper.isClaimed(id, mode));
  }

  /** The first tier within reach that isn't used up, or the last one; 0 when none is. A tier that isn't bought has its free rewards only. */
  static getType(): number {
    const { Config, userData } = AppMain.Invoke;
    const reached = rowsOf(Config, 'activityLevelConfig')
      .filter((tier) => tier.level <= userData.getLevel())
      .map((tier) => tier.type);
    const isUsedUp = (type: number) =>
      pilotgiftHelper.getActivityLevelTabList(type, fundTrack.free) &&
      (!pilotgiftHelper.isBought(type) || pilotgiftHelper.getActivityLevelTabList(type, fundTrack.extra));
    return reached.find((type) => !isUsedUp(type)) ?? reached.at(-1) ?? 0;
  }

  static isBought(type: number): boolean {
    return pilotgiftHelper.fund?.payTypeList.includes(type) ?? false;
  }

  /** Whether every reward of a tier was claimed on that track. */
  static getActivityLevelTabList(type: number, track: number): boolean {
    return pilotgiftHelper.rows(type).every((row) => pilotgiftHelper.isClaimed(row.id, track));
  }

  static rows(type: number): TableRow<'activityLevel'>[] {
    return rowsOf(AppMain.Invoke.Config, 'activityLevel', 'type', type);
  }

  static isClaimed(id: number, track: number): boolean {
    const { exchangeArr = [], exchangeArr2 = [] } = pilotgiftHelper.fund ?? {};
    return (track === fundTrack.free ? exchangeArr : exchangeArr2).includes(id);
  }

  static pilotgiftRed(): boolean {
    return pilotgiftHelper.fund !== null && pilotgiftHelper.due().length > 0;
  }
}
