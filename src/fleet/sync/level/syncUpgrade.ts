import { ReminderProfessionType as Kind } from '../../../data/ReminderProfessionType';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import costCount from '../../../home/prices/costCount.layout';
import { checkCosts } from '../../../home/prices/costs';
import { netSyncDataHelper } from '../netSyncDataHelper';

/** Behind the breached limit the sync level is bought, level by level. */
export class syncUpgrade extends Thor {
  static override readonly className: string = 'syncUpgrade';

  override start(): void {
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    this.$ui._btnUpgrade.$Reminder.refreshReminder(Kind.SyncDataBreachUpgrade);
    this.updateUI();
  }

  updateUI(): void {
    const { $ui } = this;
    const { Bag, syncData } = AppMain.Invoke;
    const level = syncData.getSyncMinLevel();
    const cost = syncData.getUpgradeCost();
    const isTop = !cost.length;
    $ui._txtNow.$Label.string = `Lv.${level}`;
    $ui._txtNext.$Label.string = `Lv.${level + 1}`;
    for (const node of [$ui._arrow, $ui._txtNext, $ui._txtCost, $ui._btnUpgrade]) node.active = !isTop;
    $ui._top.active = isTop;
    fillRows($ui._cost, costCount, cost);
    lightAmber($ui._btnUpgrade, Bag.covers(...cost));
  }

  _onBtnUpgradeTouchEnd(): void {
    if (!checkCosts(AppMain.Invoke.syncData.getUpgradeCost())) return;
    netSyncDataHelper.syncUpgrade(() => {
      AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      TooltipText.i18nShow('5_syncLink_2');
    });
  }
}
