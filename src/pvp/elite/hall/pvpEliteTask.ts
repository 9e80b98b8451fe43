/*
 * Lists the tasks of the tournament in a popup, each with its progress and its own claim. The list
 * is built once at the start and anew with each notice of task progress, so a row never has to
 * update itself.
 */
import { claimTasks } from '../../../activity/tasks/claimTasks';
import { taskGoal } from '../../../activity/tasks/taskLists';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { list, popup } from '../../../foundation/layout/controls';
import { screen } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import claimRow from '../../../home/items/rewards/claimRow';
import { pvpEliteHelper } from '../pvpEliteHelper';

/**
 * The text keys for the three states of a row.
 */
const words = { claim: '3_torvikRoad3', open: '5_pvpEliteTask1', taken: '5_pvpEliteTask2' };

/** What the stands are asked to do. */
export class pvpEliteTask extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    // Each row claims its own id alone. words comes after the spread so that it wins over any that
    // taskGoal may bring.
    const goals = pvpEliteHelper.taskIds().map((id) => ({ ...taskGoal(id, () => claimTasks([id])), words }));
    this.$ui._tasks.$ScrollViewE.initScrollview(goals, 'claimRow');
  }
}

export default screen(pvpEliteTask, [
  popup('5_pvpEliteTask3', { width: 948, height: 400 }, [
    list('_tasks', { left: 0, right: 0, top: 0, bottom: 0, cell: claimRow }),
  ]),
]);
