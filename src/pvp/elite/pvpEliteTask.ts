/*
 * Lists the tasks of the stands with their progress. The list is built on start and again at each
 * progress event, so a row never has to update itself.
 */
import { claimTasks } from '../../activity/tasks/claimTasks';
import { taskGoal } from '../../activity/tasks/taskLists';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { pvpEliteHelper } from './pvpEliteHelper';

/** What the stands are asked to do. */
export class pvpEliteTask extends Thor {
  static override readonly className: string = 'pvpEliteTask';

  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    // Every row gets its own callback, which claims just that one task.
    const goals = pvpEliteHelper.taskIds().map((id) => taskGoal(id, () => claimTasks([id])));
    this.$ui._tasks.$ScrollViewE.initScrollview(goals, 'claimRow');
  }
}
