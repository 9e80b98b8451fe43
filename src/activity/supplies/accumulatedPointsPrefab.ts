import { JumpManager } from '../../data/JumpManager';
import { ROBOTS } from '../../data/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { ActivityInfo } from '../../net/protocol';
import { rechargePrefab } from '../../shop/openShop';
import { ActivityPanel } from '../ActivityPanel';
import type { GoalState } from '../goals/goals';
import type { Wagon } from './accumulatedPointsItemsPrefab';
import wagon from './accumulatedPointsItemsPrefab.layout';

const packsTab = 1;

/** A train with supplies: each wagon is unloaded when the points are there. */
export class accumulatedPointsPrefab extends ActivityPanel<GoalState> {
  static override readonly className: string = 'accumulatedPointsPrefab';

  protected override show({ dataList }: ActivityInfo, { value = 0, exchangeArr = [] }: GoalState): void {
    const { goals = [] } = dataList;
    const wagons = goals.map(
      (goal): Wagon => ({
        ...{ points: goal.value, reward: goal.reward[0] },
        state: exchangeArr.includes(goal.id) ? 'taken' : value >= goal.value ? 'ready' : 'open',
        claim: () => this.act({ id: goal.id }),
      }),
    );
    fillRows(this.$ui._wagons, wagon, wagons);
    this.$ui._labPoints.$Label.string = String(value);
    const last = goals.at(-1)?.value ?? 1;
    this.$ui._bar.$ProgressBar.progress = Math.min(1, value / last);
  }

  _onBtnEarnTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    JumpManager.jump(ROBOTS);
  }

  _onBtnRechargeTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    rechargePrefab.show(packsTab);
  }
}
