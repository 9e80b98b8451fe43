import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { reserchHelper } from './reserchHelper';

/** The experiment plan: tasks that give rewards and open workstations. */
export class reserchTaskListPrefab extends Thor {
  static override readonly className: string = 'reserchTaskListPrefab';

  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  private updateUI(): void {
    this.$ui._list.$ScrollViewE.initScrollview(reserchHelper.getExperiments(), 'reserchTaskItemPrefab');
  }
}
