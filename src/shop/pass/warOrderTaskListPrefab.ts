/*
 * Shows the tasks of a pass as a scrolling list in a popup. The data is a plain list of task ids;
 * show() orders them and each cell looks up the rest from its id.
 */
import { inOrder } from '../../activity/tasks/taskLists';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import warOrderTaskItemPrefab from './warOrderTaskItemPrefab';

/** What earns experience in a pass. */
export class warOrderTaskListPrefab extends DataThor<number[]> {
  override start(): void {
    // Progress changes what a row shows and may change the order, so the whole list is drawn again
    // on this event.
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show(taskIds: number[]): void {
    this.$ui._tasks.$ScrollViewE.initScrollview(inOrder(taskIds), 'warOrderTaskItemPrefab');
  }
}

export default screen(warOrderTaskListPrefab, [
  popup('4_WARORDER14', { width: 900, height: 520 }, [
    list('_tasks', { ...whole, cell: warOrderTaskItemPrefab, stretch: true }),
  ]),
]);
