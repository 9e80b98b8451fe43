import { addedUp } from '../../data/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';
import { checkCosts } from '../../home/prices/costs';
import { cardHelper } from '../../units/cardHelper';
import { labGroups } from './groups';

/** All reforms begin anew, and what they took comes back. */
export class guildReformLabResetPrefab extends Thor {
  static override readonly className: string = 'guildReformLabResetPrefab';

  override start(): void {
    const { Config } = AppMain.Invoke;
    const spent = labGroups().flatMap(({ group, level }) =>
      rowsOf(Config, 'reform', 'group', group)
        .slice(0, level)
        .flatMap((row) => row.getValFromColName('cost')),
    );
    this.$ui._returned.$rewardRow.setData(addedUp(spent));
    this.$ui._price.$costCount.setData(this.price);
  }

  private get price() {
    return AppMain.Invoke.Config.getRowAttr('reform_config', 'name', 'reset_cost', 'value')![0];
  }

  _onBtnResetTouchEnd(): void {
    if (!checkCosts([this.price])) return;
    cardHelper.resetReform({}, (getItemList) => {
      getItems.show({ getItemList });
      if (this.isValid) this.close();
    });
  }
}
