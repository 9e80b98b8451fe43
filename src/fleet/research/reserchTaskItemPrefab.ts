/*
 * Shows one task as a row and lets the player claim its reward or go to the screen where it is
 * done. The row is given only a task id: the fixed data comes from the task table and the player's
 * state from taskData, and show reads both afresh. The touch handlers start from the same id and
 * redraw nothing themselves.
 */
import { claimTasks } from '../../activity/tasks/claimTasks';
import { JumpManager } from '../../data/jumps/JumpManager';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { amberButton, button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import smallReward from '../../home/items/rewards/smallReward';

/** An experiment: how far it is, what it gives, and where it is done. */
export class reserchTaskItemPrefab extends DataThor<number> {
  /**
   * The id must exist in the task table: the assertions only silence the type checker, and without
   * a row show would fail at row.num.
   */
  private get row(): TableRow<'task'> {
    return AppMain.Invoke.Config.get('task')!.getRowFromColName('id', this.content)!;
  }

  protected override show(id: number): void {
    const { taskData } = AppMain.Invoke;
    const { row } = this;
    const { $ui } = this;
    const num = row.num;
    // A task without an entry counts as 0, and any surplus is cut off: 130 of 100 becomes 100, so
    // the bar ends at 1 and the count at its goal.
    const progress = Math.min(num, taskData.getTaskByTaskId(id)?.progress ?? 0);
    const isClaimed = taskData.isReceiveByTaskId(id);
    const isReached = taskData.isReachByTaskId(id);
    $ui._name.$i18nLabel.init(row.quest_desc, [num]);
    $ui._bar.$ProgressBar.progress = progress / num;
    $ui._count.$i18nLabel.showPlain(`${inThousands(progress)}/${inThousands(num)}`);
    // The spread makes a new object for each reward, so the flag is not written into the table's
    // own row.
    fillRows(
      $ui._rewards,
      smallReward,
      row.reward.map((item) => ({ ...item, isClickShowInfo: true })),
    );
    // These three share one place. Not reached shows Go, reached shows Claim, reached and claimed
    // shows the text; this relies on a claimed task still counting as reached.
    $ui._claimed.active = isClaimed;
    $ui._btnClaim.active = isReached && !isClaimed;
    $ui._btnGo.active = !isReached;
    $ui._ground.opacity = isClaimed ? 130 : 255;
  }

  _onBtnClaimTouchEnd(): void {
    claimTasks([this.content]);
  }

  _onBtnGoTouchEnd(): void {
    JumpManager.jump(this.row.target_ui);
  }
}

export default widget(reserchTaskItemPrefab, 812, 96, [
  framed('_ground', 'ui/row', whole, [
    text('_name', { size: 20, weight: 600, left: 20, width: 390, top: 14 }),
    progressBar('_bar', { left: 20, width: 280, bottom: 24, height: 8 }),
    text('_count', { size: 17, weight: 600, left: 312, width: 100, bottom: 16, color: color.dim }),
    row('_rewards', { right: 168, width: 210, height: 80, gap: 8, justify: 'end' }),
    amberButton('_btnClaim', '3_taskPrefab11', { right: 14, width: 140, active: false }),
    button('_btnGo', '3_taskPrefab6', { right: 14, width: 140, active: false }),
    text('_claimed', { key: '4_SPACE6', size: 18, right: 14, width: 140, align: 'center', color: color.dim }),
  ]),
]);
