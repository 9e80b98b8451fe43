import { RECHARGE } from '../../data/jumpIds';
import type { Claim } from '../../home/items/claimRow';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import type { GoalState } from './goals';

const inCents = 100;

/** A machine that prints tickets for whoever tops up while it stands there. */
export class limitTimeRechargePrefab extends ActivityPanel<GoalState> {
  static override readonly className: string = 'limitTimeRechargePrefab';

  protected override show({ dataList }: ActivityInfo, { value = 0, exchangeArr = [] }: GoalState): void {
    const paid = value / inCents;
    const goals = (dataList.goals ?? []).map((goal): Claim => {
      const needed = goal.value / inCents;
      return {
        title: ['9_activity_3', [needed, Math.min(paid, needed), needed]],
        rewards: goal.reward,
        state: exchangeArr.includes(goal.id) ? 'taken' : paid >= needed ? 'ready' : 'open',
        jump: RECHARGE,
        claim: () => this.act({ id: goal.id }),
      };
    });
    this.$ui._goals.$ScrollViewE.initScrollview(goals, 'claimRow');
    this.$ui._labPaid.$i18nLabel.init('3_commonMoney', [paid]);
  }
}
