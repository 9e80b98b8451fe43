import { TaskFamily } from '../../src/activity/tasks/TaskFamily';
import { Code, feature, refuse } from '../feature';
import { give } from '../rules/inventory';
import { levelUpRewards } from '../rules/levels';
import { earnPassExp } from '../shop/passRecord';
import { claimTask, familyOf, tasksOf } from './taskProgress';

/** The tasks that the server counts, and their rewards. */
export const tasks = feature({
  'game.taskHandler.getList': (player) => ({ taskList: tasksOf(player) }),

  'game.taskHandler.receive': (player, { taskIds }) => {
    // These have an end, which their event knows.
    if (taskIds.some((id) => familyOf(id) === TaskFamily.sevenDays)) throw refuse(Code.notUsable);
    const { level } = player.user;
    const rewards = taskIds.flatMap((id) => give(player, earnPassExp(player, id, claimTask(player, id))));
    return { rewards, levelUpRewards: levelUpRewards(level, player.user.level) };
  },
});
