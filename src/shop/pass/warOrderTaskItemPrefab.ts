/*
 * Draws one task of a pass from its id alone. show() looks up the goal, words and reward, hands
 * them to a shared claim row, and writes the remaining count into a label of its own. Claiming
 * goes through the callback given to taskGoal, which asks for this one task.
 */
import { netTaskHelper } from '../../activity/tasks/netTaskHelper';
import { pointsSign, rewardOf, taskGoal, taskWords } from '../../activity/tasks/taskLists';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import claimRow from '../../home/items/rewards/claimRow';

/** A task of a pass: the experience that it gives stands first, how often it still can after its name. */
export class warOrderTaskItemPrefab extends DataThor<number> {
  protected override show(taskId: number): void {
    const { Config, taskData } = AppMain.Invoke;
    const goal = taskGoal(taskId, () => netTaskHelper.receive({ taskIds: [taskId] }));
    const limit = Config.getRowAttr('task', 'id', taskId, 'repeat_limit') ?? 1;
    // A limit below 1 counts as 1, and the result never drops below 0: limit 3 with 1 received
    // leaves 2, limit 0 with none received leaves 1.
    const left = Math.max(0, Math.max(1, limit) - taskData.getReceiveCount(taskId));
    // The goal is spread first so that the fields after it win. The first reward becomes the sign,
    // hence the empty reward list.
    this.$ui._row.$claimRow.setData({
      ...goal,
      sign: pointsSign(rewardOf(taskId)[0]),
      rewards: [],
      words: { ...taskWords, open: '7_activity42' },
      countsOn: true,
      slash: limit > 1 ? '/' : ' / ',
    });
    this.$ui._labLeft.$i18nLabel.init('4_WARORDER21', [String(left)]);
  }
}

export default widget(warOrderTaskItemPrefab, 900, 76, [
  placed('_row', claimRow, whole),
  text('_labLeft', { right: 360, width: 150, size: 17, align: 'right', color: color.dim }),
]);
