/*
 * Asks before resetting one group of reforms, listing the items spent on it and the price of the
 * reset. show works out the list from the reform table and the group's present level. The button
 * checks the price, sends the request through cardHelper and shows the items that the reply names,
 * not the list worked out here.
 */
import { addedUp } from '../../data/bag/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf } from '../../foundation/config/Tables';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import { cardHelper } from '../../units/cardHelper';
import { labGroup } from './groups';

/** A reform begins anew, and what it took comes back. Its data is the group's number. */
export class guildReformLabResetPrefab extends DataThor<number> {
  protected override show(group: number): void {
    // A row's cost is the price of leaving that level. At level 3 rows 0, 1 and 2 have been paid
    // and row 3 has not, so the slice stops before it; at level 0 the list is empty.
    const spent = rowsOf(AppMain.Invoke.Config, 'reform', 'group', group)
      .slice(0, labGroup(group).level)
      .flatMap((row) => row.cost);
    this.$ui._returned.$rewardRow.setData(addedUp(spent));
    this.$ui._price.$costCount.setData(this.price);
  }

  private get price() {
    // The setting is a list, and its first entry alone is shown and checked.
    return settingsOf(AppMain.Invoke.Config, 'reform_config').reset_cost[0];
  }

  _onBtnResetTouchEnd(): void {
    if (!checkCosts([this.price])) return;
    cardHelper.resetReform({ groupId: this.content }, (getItemList) => {
      getItems.show({ getItemList });
      // The popup may be gone when the reply comes; the items are shown all the same, but only a
      // living popup is closed.
      if (this.isValid) this.close();
    });
  }
}

/**
 * placed sets the costCount that show reaches as $costCount, and rewards gives the row reached as
 * $rewardRow.
 */
export default screen(guildReformLabResetPrefab, [
  popup('6_reform_10060', { width: 560, height: 420 }, [
    text('question', {
      key: '1_tactics_10011',
      left: 0,
      right: 0,
      top: 6,
      height: 62,
      size: 20,
      flow: 'fit',
      align: 'center',
    }),
    text('caption', {
      key: '1_tactics_10012',
      left: 0,
      right: 0,
      top: 80,
      size: 17,
      align: 'center',
      color: color.dim,
    }),
    rewards('_returned', { left: 0, right: 0, top: 108, size: 84, justify: 'center' }),
    placed('_price', costCount, { top: 216 }),
    button('_btnCancel', '1_cardChipCompound_10018', { left: 40, bottom: 0, width: 200, height: 56 }),
    amberButton('_btnReset', '1_tactics_10013', { right: 40, bottom: 0, width: 200, height: 56 }),
  ]),
]);
