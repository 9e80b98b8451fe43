/*
 * Shows the war's tasks as a scrolling list under the number of the season. The config table gives
 * the tasks, inOrder sorts their ids, and taskGoal turns each id into the data of a row, together
 * with the action that claims it. The whole list is built anew whenever task progress is
 * announced, so no row has to keep itself current.
 */
import { claimTasks } from '../../../activity/tasks/claimTasks';
import { TaskFamily } from '../../../activity/tasks/TaskFamily';
import { inOrder, taskGoal } from '../../../activity/tasks/taskLists';
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { list, popup } from '../../../foundation/layout/controls';
import { screen, text } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import claims from '../../../home/items/rewards/claimRow';
import { warState } from '../warState';

/** Tasks of the season, which pay by themselves. */
export class guildWarSeasonRewardsPrefab extends Thor {
  override start(): void {
    // The event tells only of later changes, so the first drawing needs the direct call below.
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const tasks = rowsOf(AppMain.Invoke.Config, 'task', 'sys_type', TaskFamily.guildWar);
    // Only ids are passed on; each row's claim action carries its own id alone, so one press
    // claims a single task.
    const ids = inOrder(tasks.map((row) => row.id));
    this.$ui._labSeason.$i18nLabel.init('7_guild63', [warState()?.season ?? 1]);
    this.$ui._tasks.$ScrollViewE.initScrollview(
      ids.map((id) => taskGoal(id, () => claimTasks([id]))),
      'claimRow',
    );
  }
}

export default screen(guildWarSeasonRewardsPrefab, [
  popup('7_guild83', { width: 860, height: 520 }, [
    text('_labSeason', { left: 0, right: 0, top: -2, size: 20, bold: true }),
    list('_tasks', { left: 0, right: 0, top: 32, bottom: -8, cell: claims, gap: 6, stretch: true }),
  ]),
]);
