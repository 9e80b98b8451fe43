import { AppMain } from '../../foundation/AppMain';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ActivityInfo } from '../../net/protocol';
import { type LunchBox, traysOpen } from './trays';

/** What the lunch box's panel and its red dot ask. */
export class halfMonthGiftHelper {
  static open(box: LunchBox): number {
    return traysOpen(box, TimeTool.calendar, AppMain.Invoke.userData.getServerTime());
  }

  /** Whether a tray waits. */
  static halfMonthRed({ dataList }: ActivityInfo, box: LunchBox): boolean {
    const open = halfMonthGiftHelper.open(box);
    return (dataList.days ?? []).some(({ id }) => id <= open && !box.exchangeArr?.includes(id));
  }
}
