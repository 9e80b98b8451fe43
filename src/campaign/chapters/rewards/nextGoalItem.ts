/*
 * Shows one goal as a small card and opens the reward screen when it is tapped. The progress
 * numbers come with the data, while the reward and the description are looked up in the task table
 * by id. A reached goal also gets a tag that swings until the card is shown again with a goal that
 * isn't reached.
 */
import type { TaskProgress } from '../../../activity/tasks/taskData';
import type { Node } from '../../../engine/node/Node';
import { type Tween, tween } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { framed, has, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';

const rewardScreen = 'mainScene/prefabs/mainLinePrefab/mainLineChapterRewardPrefab';

/** One goal beside the map: what to do, how far it is done, and what it brings. Leads to the rewards. */
export class nextGoalItem extends DataThor<TaskProgress> {
  /**
   * The running swing, kept so that the next show can stop it; null until a goal has been reached.
   */
  private wiggle: Tween<Node> | null = null;

  protected override show({ id, progress, totalProgress }: TaskProgress): void {
    const { Config, taskData } = AppMain.Invoke;
    const { _icon, _txt_desc, _txt_progress } = this.$ui;
    const [reward] = Config.getRowAttr('task', 'id', id, 'reward') ?? [];
    // Without a reward in the table the icon keeps what it had.
    if (reward) _icon.$itemIconPrefab.setData({ id: reward.id, num: reward.num });
    _txt_desc.$i18nLabel.init(Config.getRowAttr('task', 'id', id, 'quest_desc') ?? '');
    _txt_progress.$i18nLabel.init('6_mainLine_10012', [`${progress}/${totalProgress}`]);
    this.markReached(taskData.isReachByTaskId(id));
  }

  /** What can be claimed asks for a look now and then. */
  private markReached(isReached: boolean): void {
    const { _ready } = this.$ui;
    // The tween runs forever, so without this stop each new show of a reached goal would add
    // another to the same node.
    this.wiggle?.stop();
    // A swing stopped halfway leaves the tag tilted, hence the angle of 0.
    Object.assign(_ready, { active: isReached, angle: 0 });
    if (!isReached) return;
    const wiggle = tween(_ready).delay(1);
    // Two swings, the second quicker: 4 × 0.08 + 4 × 0.05 = 0.52 of motion after the delay of 1.
    // The last angle is 0, so a new round begins upright.
    for (const beat of [0.08, 0.05]) for (const angle of [12, 0, -12, 0]) wiggle.to(beat, { angle });
    this.wiggle = wiggle.forever().start();
  }

  _onImg_goalTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(rewardScreen, 'Canvas');
  }
}

/**
 * The description has 38 of height and is fitted into it, which leaves the foot of the card to the
 * progress.
 */
export default widget(nextGoalItem, 240, 62, [
  framed('_img_goal', 'ui/panel', { ...whole, with: has(Button) }, [
    placed('_icon', itemIcon, { left: 6, width: 50, height: 50 }),
    text('_txt_desc', { left: 64, right: 8, top: 2, height: 38, size: 17, weight: 600, flow: 'fit' }),
    text('_txt_progress', { left: 64, right: 8, bottom: 4, size: 16, weight: 600, color: color.dim }),
    framed('_ready', 'ui/tag', { right: -4, bottom: -4, width: 76, height: 26, active: false }, [
      text('label', {
        key: '6_mainLine_10013',
        left: 6,
        right: 6,
        size: 16,
        weight: 600,
        align: 'center',
        color: color.onAmber,
      }),
    ]),
  ]),
]);
