/*
 * Shows the experiments in a scrolling popup, one reserchTaskItemPrefab row for each. It fills the
 * list once at the start and again at each notice of task progress, so the rows themselves need
 * not listen for it.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { reserchHelper } from './reserchHelper';
import reserchTaskItemPrefab from './reserchTaskItemPrefab';

/** The experiment plan: tasks that give rewards and open workstations. */
export class reserchTaskListPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  private updateUI(): void {
    // Hands over the whole list each time, since progress may change which experiments there are
    // as well as their state. The name given here belongs to the same prefab as the cell in the
    // layout below.
    this.$ui._list.$ScrollViewE.initScrollview(reserchHelper.getExperiments(), 'reserchTaskItemPrefab');
  }
}

export default screen(
  reserchTaskListPrefab,
  [
    popup('7_reserch4', { width: 860, height: 610 }, [
      text('text', { key: '7_reserch10', size: 18, color: color.dim, left: 0, right: 0, top: 0 }),
      list('_list', { left: 0, right: 0, top: 36, bottom: 0, cell: reserchTaskItemPrefab, gap: 8, stretch: true }),
    ]),
  ],
  { blocks: true },
);
