/*
 * Shows the train of rewards: the player's points, a bar towards the last goal and one wagon for
 * each goal. The activity's goals and the player's state come into show(), which derives a Wagon
 * record from each goal and fills the row with them. A claim runs back from the wagon through its
 * callback to act(), with the id of the goal. The two buttons lead to other screens.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import { ROBOTS } from '../../data/jumps/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { button, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, row, screen, text } from '../../foundation/layout/pieces';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { ActivityInfo } from '../../net/protocol';
import { RechargeTab, rechargePrefab } from '../../shop/openShop';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Deed } from '../deeds';
import type { GoalState } from '../goals/goals';
import wagon, { type Wagon } from './accumulatedPointsItemsPrefab';

/** A train with supplies: each wagon is unloaded when the points are there. */
export class accumulatedPointsPrefab extends ActivityPanel<GoalState, Deed<'reinforcement'>> {
  /**
   * A state without entries counts as 0 points with nothing taken, so the panel can be drawn
   * before the player has gathered anything.
   */
  protected override show({ dataList }: ActivityInfo, { value = 0, exchangeArr = [] }: GoalState): void {
    const { goals = [] } = dataList;
    // Being taken is tested before the points, because a claimed goal usually still has its points
    // reached. With 120 points and goals at 100 and 200, the wagons are ready and open; once the
    // first is claimed they are taken and open. A wagon has room for one thing, so just the first
    // reward of a goal is used.
    const wagons = goals.map(
      (goal): Wagon => ({
        points: goal.value,
        reward: goal.reward[0],
        state: exchangeArr.includes(goal.id) ? 'taken' : value >= goal.value ? 'ready' : 'open',
        // An arrow function keeps both the panel and this goal's id, which lets the wagon call it
        // without an object.
        claim: () => this.act({ id: goal.id }),
      }),
    );
    fillRows(this.$ui._wagons, wagon, wagons);
    this.$ui._labPoints.$Label.string = value;
    // The last goal sets the scale of the bar, so the goals must come in rising order. With no
    // goals it is 1, which keeps the division below from having nothing to divide by.
    const last = goals.at(-1)?.value ?? 1;
    // Points may pass the last goal: 450 of 300 would give 1.5 and are held at 1, while 150 of 300
    // give 0.5.
    this.$ui._bar.$ProgressBar.progress = Math.min(1, value / last);
  }

  _onBtnEarnTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    JumpManager.jump(ROBOTS);
  }

  _onBtnRechargeTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    rechargePrefab.show(RechargeTab.packs);
  }
}

/** Where the wheels stand. */
const rails = 84;

/**
 * The train stands 84 above the bottom, and the rails begin 28 lower, at 56. The row of wagons is
 * 848 wide, which holds four wagons of 212 without a gap.
 */
export default screen(accumulatedPointsPrefab, [
  framed('board', 'ui/panel', { left: 28, right: 16, top: 104, height: 104 }, [
    text('label', { key: '9_activity_13', left: 22, top: 18, width: 150, size: 18, color: color.dim }),
    text('_labPoints', { left: 22, bottom: 14, width: 150, size: 38, bold: true, color: color.amber }),
    text('banner', { key: '9_activity_15', left: 188, right: 420, top: 18, height: 44, size: 18, flow: 'fit' }),
    progressBar('_bar', { left: 188, right: 420, bottom: 22 }),
    button('_btnEarn', '4_guild109', { right: 216, width: 180, height: 54 }),
    button('_btnRecharge', '9_activity_14', { right: 20, width: 180, height: 54 }),
  ]),
  picture('rails', 'ui/event/rails', { bottom: rails - 28, width: 1700, height: 64 }),
  row('train', { left: 8, right: 8, bottom: rails, height: 300, gap: 0, align: 'end', justify: 'center' }, [
    picture('engine', 'ui/event/engine', { width: 232, height: 250 }),
    row('_wagons', { width: 848, height: 300, gap: 0, align: 'end' }),
  ]),
  ...activityHead('9_activity_12'),
]);
