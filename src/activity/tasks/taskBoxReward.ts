import type { Point } from '../../engine/node/matrix';
import { AppMain } from '../../foundation/AppMain';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewardOf } from './claimTasks';

interface BoxTip {
  taskId: number;
  /** In the world: the tip stands below it. */
  at: Point;
}

export const showBoxReward = (tip: BoxTip): void => openPopup('mainScene/prefabs/taskPrefab/taskBoxReward', tip);

/** What a box of activity points holds; the next touch puts it away. */
export class taskBoxReward extends DataThor<BoxTip> {
  static override readonly className: string = 'taskBoxReward';

  protected override show({ taskId, at }: BoxTip): void {
    const { _tip, _txtPoints, _rewards } = this.$ui;
    const { x, y } = this.node.fromWorld(at);
    const edge = this.node.width / 2 - _tip.width / 2 - 16;
    _tip.setPosition(Math.max(-edge, Math.min(edge, x)), y - _tip.height / 2);
    _txtPoints.$i18nLabel.init('3_taskPrefab10', [AppMain.Invoke.Config.getRowAttr('task', 'id', taskId, 'num') ?? 0]);
    _rewards.$rewardRow.setData(rewardOf(taskId));
  }

  /** What lies beneath is touched all the same. */
  _onAnywhereTouchStart(): boolean {
    this.scheduleOnce(() => this.close(), 0);
    return false;
  }
}
