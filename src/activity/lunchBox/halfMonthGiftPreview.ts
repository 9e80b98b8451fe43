import { popup } from '../../foundation/layout/controls';
import { grid, screen } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import tray, { type LunchTray } from './halfMonthItem';

/** All trays of the lunch box with all that is in them, also those that are empty by now. */
export class halfMonthGiftPreview extends DataThor<LunchTray[]> {
  protected override show(trays: LunchTray[]): void {
    const shown = trays.map((one): LunchTray => {
      const take = () => itemInfoPrefab.show({ id: one.reward[0].id });
      return { ...one, state: 'shut', take };
    });
    fillRows(this.$ui._days, tray, shown);
  }
}

export default screen(halfMonthGiftPreview, [
  popup('2_10402', { width: 730, height: 552 }, [grid('_days', { left: 0, right: 0, top: 0, height: 466, gap: 8 })]),
]);
