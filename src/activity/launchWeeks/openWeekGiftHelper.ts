import { AppMain } from '../../foundation/AppMain';
import { day } from '../../foundation/tools/Calendar';
import { TimeTool } from '../../foundation/tools/TimeTool';

const offeredDays = 14;

/** The weekly card: offered in a player's first weeks, and on show until its last letter has come. */
export class openWeekGiftHelper {
  static isBought(): boolean {
    return Boolean(AppMain.Invoke.userData.getUserInfo().openWeekGiftData);
  }

  static endTime(): number {
    const { openWeekGiftData, createTime = 0 } = AppMain.Invoke.userData.getUserInfo();
    return openWeekGiftData?.endTime ?? TimeTool.calendar.startOf('day', createTime) + offeredDays * day;
  }

  static isOpen(): boolean {
    return AppMain.Invoke.userData.getServerTime() < openWeekGiftHelper.endTime();
  }
}
