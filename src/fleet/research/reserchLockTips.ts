import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import conditionItem from './researchCondition.layout';
import { isAllMet, reserchHelper } from './reserchHelper';

/** What the next workstation asks for. */
export class reserchLockTips extends Thor {
  static override readonly className: string = 'reserchLockTips';

  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  private updateUI(): void {
    const conditions = reserchHelper.getConditions();
    fillRows(this.$ui._conditions, conditionItem, conditions);
    lightAmber(this.$ui._btnOk, isAllMet(conditions));
  }

  _onBtnOkTouchEnd(): void {
    if (!isAllMet(reserchHelper.getConditions())) return TooltipText.i18nShow('ui_researchLockedYet');
    reserchHelper.openSlot(() => this.close());
  }
}
