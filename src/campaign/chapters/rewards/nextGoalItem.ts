import type { TaskProgress } from '../../../activity/tasks/taskData';
import type { Node } from '../../../engine/node/Node';
import { type Tween, tween } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';

const rewardScreen = 'mainScene/prefabs/mainLinePrefab/mainLineChapterRewardPrefab';

/** One goal beside the map: what to do, how far it is done, and what it brings. Leads to the rewards. */
export class nextGoalItem extends DataThor<TaskProgress> {
  private wiggle: Tween<Node> | null = null;

  protected override show({ id, progress, totalProgress }: TaskProgress): void {
    const { Config, taskData } = AppMain.Invoke;
    const { _icon, _txt_desc, _txt_progress, _img_ready } = this.$ui;
    const isReached = taskData.isReachByTaskId(id);
    const [reward] = Config.getRowAttr('task', 'id', id, 'reward') ?? [];
    if (reward) _icon.$itemIconPrefab.setData({ id: reward.id, num: reward.num });
    _txt_desc.$i18nLabel.init(Config.getRowAttr('task', 'id', id, 'quest_desc') ?? '');
    _img_ready.active = isReached;
    _txt_progress.$Label.color = isReached ? color.amber : color.dim;
    if (isReached) _txt_progress.$i18nLabel.init('6_mainLine_10013');
    else _txt_progress.$i18nLabel.init('6_mainLine_10012', [`${progress}/${totalProgress}`]);
    this.startWiggle(isReached);
  }

  /** What can be claimed asks for a look now and then. */
  private startWiggle(isReached: boolean): void {
    const { _icon } = this.$ui;
    this.wiggle?.stop();
    _icon.angle = 0;
    if (!isReached) return;
    const wiggle = tween(_icon).delay(1);
    for (const beat of [0.08, 0.05]) for (const angle of [12, 0, -12, 0]) wiggle.to(beat, { angle });
    this.wiggle = wiggle.forever().start();
  }

  _onImg_goalTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(rewardScreen, 'Canvas');
  }
}

export default widget(nextGoalItem, 212, 62, [
  framed('_img_goal', 'ui/panel', { ...whole, with: has(Button) }, [
    placed('_icon', itemIcon, { left: 6, width: 50, height: 50 }),
    text('_txt_desc', { left: 64, right: 8, top: 2, height: 38, size: 17, weight: 600, flow: 'fit' }),
    text('_txt_progress', { left: 64, right: 8, bottom: 4, size: 16, weight: 600, color: color.dim }),
    picture('_img_ready', 'ui/dot', { right: -3, top: -5, width: 16, height: 16, active: false }),
  ]),
]);
