/*
 * Shows which chips are about to be dismantled and what the tables promise for them, and sends the
 * request when the player agrees. The content carries the chips twice: show works from the types,
 * the request from the keys. The reply leads to finish, which closes the popup and presents the
 * rewards.
 */
import { addedUp } from '../../data/bag/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { picture, row, screen } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import type { ItemEntry } from '../../net/protocol';
import { cardChipHelper } from './cardChipHelper';

/** Chips by their keys, and their types in the same order. */
interface Dismantled {
  /**
   * These go into the request, while `chipIds` serves the display. Two chips of one type are two
   * different keys here and the same number twice there.
   */
  chipAliasIds: string[];
  chipIds: number[];
}

/** What is taken apart, and what comes of it; nothing happens before the player agrees. */
export class cardChipResolvePrefab extends DataThor<Dismantled> {
  protected override show({ chipIds }: Dismantled): void {
    const { Config } = AppMain.Invoke;
    const chips = addedUp(chipIds.map((id) => ({ id, num: 1 })));
    // Runs once for each chip, not for each type: two chips of a type put its entries in twice,
    // and addedUp gets them all. A type without a `dismantle` entry adds nothing.
    const yields = chipIds.flatMap((id) => Config.getRowAttr('tactics_chip', 'id', id, 'dismantle') ?? []);
    fillRows(this.$ui._chips, rewardIcon, chips);
    fillRows(this.$ui._yields, rewardIcon, addedUp(yields));
  }

  _onBtnResolveTouchEnd(): void {
    // The popup stays open until the reply. The rewards shown afterwards come from that reply, not
    // from the yields worked out in show.
    cardChipHelper.dismantle(this.content.chipAliasIds, (_, { rewards }) => this.finish(rewards));
  }

  @isComponentValid
  private finish(rewards: ItemEntry[]): void {
    Event.emit(EventKeyEnum.closeCardChipDetailsUI);
    this.close();
    getItems.show({ getItemList: rewards });
  }
}

export default screen(cardChipResolvePrefab, [
  popup('1_cardChipCompound_10029', { width: 560, height: 440 }, [
    row('_chips', { left: 0, right: 0, top: 0, height: 100, justify: 'center' }),
    picture('arrow', 'ui/icon/down', { top: 108, width: 26, height: 26, color: color.cyan }),
    heading('1_cardChipCompound_10031', { top: 140, left: 0, right: 0, align: 'center' }),
    row('_yields', { left: 0, right: 0, top: 170, height: 100, justify: 'center' }),
    button('_btnCancel', '1_cardChipCompound_10018', { left: 60, bottom: 0, width: 180 }),
    amberButton('_btnResolve', '1_cardChipCompound_10030', { right: 60, bottom: 0, width: 180 }),
  ]),
]);
