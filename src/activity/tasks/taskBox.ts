import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import { claimTasks } from './claimTasks';
import { showBoxReward } from './taskBoxReward';

interface TaskBoxData {
  taskId: number;
  /** The first is the smallest. */
  index: number;
}

const smallest = 0.84;
const growth = 0.07;

/** A box over the pipe of activity points. */
export class taskBox extends DataThor<TaskBoxData> {
  static override readonly className: string = 'taskBox';

  protected override show({ taskId, index }: TaskBoxData): void {
    const { Config, Loader, taskData } = AppMain.Invoke;
    const { _chest, _glow, _gou, _labNeeded } = this.$ui;
    const [isClaimed, isReady] = [taskData.isReceiveByTaskId(taskId), taskData.isEnableReceiveByTaskId(taskId)];
    Loader.loadSpriteFrame(`$bundleRes/public/itemThing/chest_${index + 1}`, _chest.$Sprite);
    _chest.scale = smallest + index * growth;
    _chest.opacity = isClaimed ? 90 : 255;
    _gou.active = isClaimed;
    _glow.active = isReady;
    _labNeeded.$Label.string = String(Config.getRowAttr('task', 'id', taskId, 'num') ?? '');
    _labNeeded.$Label.color = isClaimed || isReady ? color.text : color.dim;
    this.getComponent(Reminder)!.refreshReminder(ReminderProfessionType.TaskById, taskId);
    this.hop(isReady);
  }

  /** A reached box calls for attention, not too loudly. */
  private hop(isReady: boolean): void {
    const { _chest } = this.$ui;
    tweens.stop(_chest);
    _chest.$Widget.align();
    if (!isReady) return;
    const { y } = _chest;
    tween(_chest)
      .to(0.12, { y: y + 4 }, 'cubicOut')
      .to(0.12, { y }, 'cubicIn')
      .delay(1.8)
      .forever()
      .start();
  }

  _onTouchEnd(): void {
    const { taskId } = this.data!;
    if (AppMain.Invoke.taskData.isEnableReceiveByTaskId(taskId)) {
      claimTasks([taskId], { i18nTitleString: '3_taskPrefab13' });
    } else showBoxReward({ taskId, at: this.node.toWorld({ x: 0, y: -this.node.height / 2 }) });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    taskBox: taskBox;
  }
}
