import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag } from '../activities';
import type { Claims } from '../Claims';
import { isMet } from './conditions';

type Row = TableRow<'activityLimitHero'>;

/** What the limited unit's popup and its red dot ask. */
export class limitTimeHeroHelper {
  /** The conditions, and last what brings the unit. */
  static get rows(): Row[] {
    return rowsOf(AppMain.Invoke.Config, 'activityLimitHero');
  }

  static isDue(row: Row, { exchangeArr = [] }: Claims): boolean {
    const { userData } = AppMain.Invoke;
    const [id, taskType, value] = (['id', 'taskType', 'value'] as const).map((name) => row[name]);
    const others = limitTimeHeroHelper.rows.length - 1;
    return isMet({ id, taskType, value }, userData.getUserInfo(), userData.getServerTime(), exchangeArr, others);
  }

  /** Whether a condition is met and its reward, or the unit itself, not yet claimed. */
  static limitTimeHeroRed(): boolean {
    const [event] = ActivityHelper.getActivityListByTag(ActivityTag.limitTimeHero);
    if (!event) return false;
    const { exchangeArr = [] } = ActivityHelper.getActivityData(event.type, event.activityId) ?? {};
    return limitTimeHeroHelper.rows.some(
      (row) => !exchangeArr.includes(row.id) && limitTimeHeroHelper.isDue(row, { exchangeArr }),
    );
  }
}
