/*
 * Lists the achievements and lets the player claim those that were reached. The list is built once
 * at the start and again, as a whole, at each notice of changed tasks, so a claim needs no
 * redrawing of its own.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { claimTasks } from './claimTasks';
import { achievements, inOrder, taskGoal, taskWords } from './taskLists';

/** What the player has achieved: of each group the step that comes next. */
export class taskAchievement extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    // inOrder() takes bare ids, so the signs are kept by id and joined to the goals again after
    // sorting.
    const signs = new Map(achievements().map(({ taskId, sign }) => [taskId, sign]));
    const goals = inOrder([...signs.keys()]).map(
      (id): Claim => ({ ...taskGoal(id, () => claim(id)), sign: signs.get(id), words: taskWords }),
    );
    this.$ui._list.$ScrollViewE.initScrollview(goals, 'claimRow');
  }
}

/** It brings VIP experience, and with it perhaps the next level. */
function claim(taskId: number): void {
  // Has to be noted before the claim, as the level may have risen afterwards; showVipUpgrade runs
  // when the reward popup is closed.
  netPayHelper.payBeforeVip = AppMain.Invoke.userData.getVip().vip;
  claimTasks([taskId], { cbClick: netPayHelper.showVipUpgrade });
}

export default screen(taskAchievement, [
  list('_list', { left: 0, right: 16, top: 0, bottom: 0, cell: claimRow, stretch: true }),
]);
