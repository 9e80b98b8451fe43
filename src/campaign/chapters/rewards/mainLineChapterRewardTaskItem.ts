/*
 * Shows one chapter goal as a row and lets the player claim its reward. The data is the goal's
 * table row; how far it has come, and whether it is reached or claimed, is read from taskData by
 * id at each show and again at each tap. A tap on the row and one on the claim button take the
 * same path, which ends in claimTasks or in a short message.
 */
import { claimTasks } from '../../../activity/tasks/claimTasks';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { amberButton } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';

const claimed = '6_mainLine_10042';
const notReached = '6_mainLine_10043';

/** A goal of a chapter, with its reward. */
export class mainLineChapterRewardTaskItem extends DataThor<TableRow<'task'>> {
  protected override show(task: TableRow<'task'>): void {
    const { taskData } = AppMain.Invoke;
    const id = task.id;
    const [isReached, isClaimed] = [taskData.isReachByTaskId(id), taskData.isReceiveByTaskId(id)];
    // A task without a progress record counts as 0 of 0.
    const { progress = 0, totalProgress = 0 } = taskData.getTaskByTaskId(id) ?? {};
    const { _txt_desc, _txt_progress, _icon, _img_lock, _txt_state, _btn_claim } = this.$ui;
    _txt_desc.$i18nLabel.init(task.quest_desc);
    // Progress past the goal is capped: 7 of 5 is shown as 5/5.
    _txt_progress.$i18nLabel.init('6_mainLine_10012', [`${Math.min(progress, totalProgress)}/${totalProgress}`]);
    // The row has one icon, so the first reward stands for all.
    const [reward] = task.reward;
    _icon.$itemIconPrefab.setData({ ...reward, isClickShowInfo: true });
    _btn_claim.active = isReached && !isClaimed;
    _img_lock.active = !isReached;
    // Button and state text share the right-hand place, so exactly one is active. An unreached
    // goal has lock and text, a reached one the button, a claimed one the text.
    _txt_state.active = !_btn_claim.active;
    _txt_state.$i18nLabel.init(isClaimed ? claimed : '6_mainLine_10019');
  }

  _onImg_rowTouchEnd(): void {
    if (!this.data) return;
    const { taskData } = AppMain.Invoke;
    const id = this.data.id;
    // Asks taskData afresh, since the state may have changed after the row was drawn.
    if (taskData.isEnableReceiveByTaskId(id)) claimTasks([id]);
    else TooltipText.i18nShow(taskData.isReceiveByTaskId(id) ? claimed : notReached);
  }

  _onBtn_claimTouchEnd(): void {
    this._onImg_rowTouchEnd();
  }
}

/**
 * The claim button starts inactive; show() decides when it appears.
 */
export default widget(mainLineChapterRewardTaskItem, 700, 86, [
  framed('_img_row', 'ui/row', { ...whole, with: has(Button) }, [
    placed('_icon', itemIcon, { left: 12, width: 66, height: 66 }),
    text('_txt_desc', { left: 94, right: 200, top: 15, size: 20, bold: true }),
    text('_txt_progress', { left: 94, right: 200, bottom: 14, size: 17, color: color.dim }),
    picture('_img_lock', 'ui/lock', { right: 146, width: 20, height: 20, color: color.dim }),
    text('_txt_state', { right: 20, width: 118, size: 18, weight: 600, align: 'center', color: color.dim }),
    amberButton('_btn_claim', '6_mainLine_10020', { right: 16, width: 144, active: false }),
  ]),
]);
