import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** A goal of the dispatch level. */
export class dispatchLevelItem extends DataThor<number> {
  static override readonly className: string = 'dispatchLevelItem';

  protected override show(taskId: number): void {
    const { Config, taskData } = AppMain.Invoke;
    const { $ui } = this;
    const num = Config.getRowAttr('task', 'id', taskId, 'num') ?? 0;
    const { progress = 0, totalProgress = num } = taskData.getTaskByTaskId(taskId) ?? {};
    const isDone = taskData.isReachByTaskId(taskId);
    $ui._labTask.$i18nLabel.init(Config.getRowAttr('task', 'id', taskId, 'quest_desc') ?? '', [num]);
    $ui._barTask.$ProgressBar.progress = progress / totalProgress;
    $ui._labProgress.active = !isDone;
    $ui._labProgress.$Label.string = `${progress}/${totalProgress}`;
    $ui._labDone.active = isDone;
  }
}
