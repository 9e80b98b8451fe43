import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { claimTasks } from './claimTasks';
import { achievements, allAchievements, inOrder, stateOf, taskGoal } from './taskLists';

/** What the player has achieved: of each group the step that comes next. */
export class taskAchievement extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    const steps = new Map(achievements().map(({ taskId, step }) => [taskId, step]));
    const goals = inOrder([...steps.keys()]).map((id): Claim => ({ ...taskGoal(id, claim), points: steps.get(id) }));
    this.$ui._list.$ScrollViewE.initScrollview(goals, 'claimRow');
  }
}

/** All steps that were reached, in whatever group. They bring VIP experience, and with it perhaps the next level. */
function claim(): void {
  netPayHelper.payBeforeVip = AppMain.Invoke.userData.getVip().vip;
  const reached = allAchievements().filter((id) => stateOf(id) === 'ready');
  claimTasks(reached, { cbClick: netPayHelper.showVipUpgrade });
}

export default screen(taskAchievement, [
  list('_list', { left: 0, right: 16, top: 0, bottom: 0, cell: claimRow, stretch: true }),
]);
