import { netTaskHelper } from '../../activity/tasks/netTaskHelper';
import { inOrder, pointsSign, rewardOf, taskGoal } from '../../activity/tasks/taskLists';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';

/** What earns experience in a pass. */
export class warOrderTaskListPrefab extends DataThor<number[]> {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show(taskIds: number[]): void {
    this.$ui._tasks.$ScrollViewE.initScrollview(inOrder(taskIds).map(goalOf), 'claimRow');
  }
}

/** The experience that it gives stands first; how often it still can, beneath its name. */
function goalOf(taskId: number): Claim {
  const { Config, taskData } = AppMain.Invoke;
  const goal = taskGoal(taskId, () => netTaskHelper.receive({ taskIds: [taskId] }));
  const limit = Config.getRowAttr('task', 'id', taskId, 'repeat_limit') ?? 1;
  const left = Math.max(0, limit - taskData.getReceiveCount(taskId));
  return {
    ...goal,
    title: goal.note ?? goal.title,
    ...(limit > 1 ? { note: ['4_WARORDER21', [left]] as const } : { note: undefined }),
    sign: pointsSign(rewardOf(taskId)[0]),
    rewards: [],
  };
}

export default screen(warOrderTaskListPrefab, [
  popup('4_WARORDER14', { width: 900, height: 520 }, [list('_tasks', { ...whole, cell: claimRow, stretch: true })]),
]);
