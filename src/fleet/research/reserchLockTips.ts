/*
 * Lists the conditions for the next workstation and, when all are met, asks to open it. The list
 * and the light of the button are drawn at the start and again whenever task progress is reported;
 * nothing is kept in between.
 */
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import conditionItem from './researchCondition';
import { isAllMet, reserchHelper } from './reserchHelper';

/** What the next workstation asks for. */
export class reserchLockTips extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  private updateUI(): void {
    const conditions = reserchHelper.getConditions();
    fillRows(this.$ui._conditions, conditionItem, conditions);
    // With no conditions at all the button stays unlit, because isAllMet is false for an empty
    // list.
    lightAmber(this.$ui._btnOk, isAllMet(conditions));
  }

  _onBtnOkTouchEnd(): void {
    // Asks for the conditions afresh instead of relying on how the button was last drawn. If one
    // is open, a tip appears and no request goes out.
    if (!isAllMet(reserchHelper.getConditions())) return TooltipText.i18nShow('ui_researchLockedYet');
    // Closes only when the request is granted.
    reserchHelper.openSlot(() => this.close());
  }
}

export default screen(
  reserchLockTips,
  [
    popup('7_reserch19', { width: 560, height: 340 }, [
      text('text', { key: 'ui_researchOpens', size: 18, color: color.dim, left: 0, right: 0, top: 0 }),
      column('_conditions', { left: 0, right: 0, top: 36, height: 120, gap: 8 }),
      button('_btnCancel', '3_common1', { left: 20, bottom: 0, width: 210 }),
      amberButton('_btnOk', '3_common2', { right: 20, bottom: 0, width: 210 }),
    ]),
  ],
  { blocks: true },
);
