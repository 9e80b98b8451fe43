/*
 * Lists a player's tasks and pays out the finished ones. A request may name several; one that is
 * unknown, unfinished or already claimed refuses the request before anything is given.
 */
import { Code, feature, refuse } from '../feature';
import { give } from '../rules/inventory';
import { progressOf, taskRow, tasksOf } from '../rules/tasks';

/** The tasks that the server counts, and their rewards. */
export const tasks = feature({
  'game.taskHandler.getList': (player) => ({ taskList: tasksOf(player) }),

  'game.taskHandler.receive': (player, { taskIds }) => {
    const rewards = taskIds.flatMap((id) => {
      const row = taskRow(id);
      if (!row) throw refuse(Code.noSuchThing);
      const { progress, totalProgress, isReceive } = progressOf(player, row);
      if (isReceive) throw refuse(Code.alreadyTaken);
      if (progress < totalProgress) throw refuse(Code.notActive);
      // Noted inside the loop, so an id named twice meets its own claim the second time.
      player.own.taskClaims = { ...player.own.taskClaims, [id]: (player.own.taskClaims?.[id] ?? 0) + 1 };
      return row.reward;
    });
    return { rewards: give(player, rewards) };
  },
});
