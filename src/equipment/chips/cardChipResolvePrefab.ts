import { addedUp } from '../../data/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/fillRows';
import { getItems } from '../../home/items/getItems';
import rewardIcon from '../../home/items/rewardIcon.layout';
import type { ItemEntry } from '../../net/protocol';
import { cardChipHelper } from '../cardChipHelper';

/** Chips by their keys, and their types in the same order. */
interface Dismantled {
  chipAliasIds: string[];
  chipIds: number[];
}

/** What is taken apart, and what comes of it; nothing happens before the player agrees. */
export class cardChipResolvePrefab extends DataThor<Dismantled> {
  static override readonly className: string = 'cardChipResolvePrefab';

  protected override show({ chipIds }: Dismantled): void {
    const { Config } = AppMain.Invoke;
    const chips = addedUp(chipIds.map((id) => ({ id, num: 1 })));
    const yields = chipIds.flatMap((id) => Config.getRowAttr('tactics_chip', 'id', id, 'dismantle') ?? []);
    fillRows(this.$ui._chips, rewardIcon, chips);
    fillRows(this.$ui._yields, rewardIcon, addedUp(yields));
  }

  _onBtnResolveTouchEnd(): void {
    cardChipHelper.dismantle(this.data!.chipAliasIds, (_, { rewards }) => this.finish(rewards));
  }

  @isComponentValid
  private finish(rewards: ItemEntry[]): void {
    Event.emit(EventKeyEnum.closeCardChipDetailsUI);
    this.close();
    getItems.show({ getItemList: rewards });
  }
}
