/*
 * Turns the id of a task into the prize its box presents, reading the points needed from the
 * config table and the progress from taskData; the rest is left to PrizeBox.
 */
import { AppMain } from '../../foundation/AppMain';
import { type Prize, PrizeBox, prizeBox } from '../../home/items/rewards/PrizeBox';
import { claimTasks } from './claimTasks';
import { rewardOf } from './taskLists';

/** A box over the pipe of activity points. */
export class taskBox extends PrizeBox<number> {
  protected override prize(taskId: number): Prize {
    const { Config, taskData } = AppMain.Invoke;
    // A task without a row in the table counts as needing 0 points.
    const needed = Config.getRowAttr('task', 'id', taskId, 'num') ?? 0;
    const isReady = taskData.isEnableReceiveByTaskId(taskId);
    return {
      needed,
      title: ['3_taskPrefab10', [needed]],
      rewards: rewardOf(taskId),
      state: taskData.isReceiveByTaskId(taskId) ? 'taken' : isReady ? 'ready' : 'open',
      claim: () => claimTasks([taskId], { i18nTitleString: '3_taskPrefab13' }),
    };
  }
}

export default prizeBox(taskBox);
