/*
 * Fills one row of the goal list from a task's id. The config table gives the words and the
 * target, the player's task data gives how far it has come, and the layout below supplies the
 * nodes that `show` reaches through `$ui`.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** A goal of the dispatch level. */
export class dispatchLevelItem extends DataThor<number> {
  protected override show(taskId: number): void {
    const { Config, taskData } = AppMain.Invoke;
    const { $ui } = this;
    const num = Config.getRowAttr('task', 'id', taskId, 'num') ?? 0;
    // The defaults serve a task without stored data: it reads 0 out of the table's `num`. A stored
    // total goes before `num`.
    const { progress = 0, totalProgress = num } = taskData.getTaskByTaskId(taskId) ?? {};
    const isDone = taskData.isReachByTaskId(taskId);
    $ui._labTask.$i18nLabel.init(Config.getRowAttr('task', 'id', taskId, 'quest_desc') ?? '', [num]);
    // 30 of 120 fills a quarter of the bar.
    $ui._barTask.$ProgressBar.progress = progress / totalProgress;
    // The count gives way to `_labDone`, which lies in the same place, so the two are switched as
    // opposites.
    $ui._labProgress.active = !isDone;
    $ui._labProgress.$Label.string = `${inThousands(progress)}/${inThousands(totalProgress)}`;
    $ui._labDone.active = isDone;
  }
}

export default widget(dispatchLevelItem, 272, 78, [
  framed('ground', 'ui/row', whole),
  text('_labTask', { left: 14, right: 14, top: 8, height: 40, size: 17, flow: 'fit', align: 'left' }),
  progressBar('_barTask', { left: 14, right: 92, bottom: 15, height: 8 }),
  text('_labProgress', { right: 12, bottom: 8, width: 74, size: 17, bold: true }),
  text('_labDone', { key: '2_10313', right: 12, bottom: 8, width: 74, size: 17, bold: true, color: color.green }),
]);
