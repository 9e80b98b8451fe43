import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { comTab } from '../../foundation/widgets/comTab';
import comTab1 from '../../foundation/widgets/comTab1.layout';
import type { Claim } from '../../home/items/claimRow';
import { getItems } from '../../home/items/getItems';
import { pveVirtualDrillHelper } from './pveVirtualDrillHelper';

/** What a drill pays at certain floors. One claim brings all that wait. */
export class pveVirtualDrillReward extends Thor {
  static override readonly className: string = 'pveVirtualDrillReward';

  private curType = 0;

  override start(): void {
    Event.on(EventKeyEnum.VirtualDrill_receiveRewardSucc, this.showRows, this);
    for (const row of rowsOf(AppMain.Invoke.Config, 'Virtual_drill_type')) {
      const type = row.getValFromColName('type');
      this.curType ||= type;
      const node = comTab1();
      this.$ui._tabs.addChild(node);
      node.getComponent(comTab)!.setData({
        i18nString: row.getValFromColName('short_name'),
        isChecked: type === this.curType,
        cbClick: () => this.select(type),
      });
      node.getComponent(Reminder)!.refreshReminder(ReminderProfessionType.PveVirtualDrillRewardByType, type);
    }
    this.showRows();
  }

  private select(type: number): void {
    this.curType = type;
    this.showRows();
    this.$ui._claims.$ScrollViewE.scrollToIndex(0);
  }

  @isComponentValid
  private showRows(): void {
    const { curType: type } = this;
    const cleared = pveVirtualDrillHelper.getPveProgress(type) - 1;
    const claims = rowsOf(AppMain.Invoke.Config, 'Virtual_drill_floor_reward', 'type', type)
      .filter((row) => !pveVirtualDrillHelper.isReceiveReward(type, row.getValFromColName('floor')))
      .map((row): Claim => {
        const floor = row.getValFromColName('floor');
        return {
          title: ['3_pveVirtualDrill9', [floor]],
          rewards: row.getValFromColName('reward'),
          progress: [cleared, floor],
          state: cleared >= floor ? 'ready' : 'open',
          claim: () => this.claim(),
        };
      });
    this.$ui._claims.$ScrollViewE.initScrollview(claims, 'claimRow');
  }

  private claim(): void {
    pveVirtualDrillHelper.receiveLayerReward(this.curType, (rewards = []) =>
      getItems.show({ getItemList: rewards, i18nTitleString: '3_pveVirtualDrill13' }),
    );
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}
