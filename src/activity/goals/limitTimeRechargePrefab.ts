/*
 * Shows how much a player has paid during an event and which goals that sum has reached. The panel
 * turns the event's goals and the player's state into rows for a scrolling list, and a claim goes
 * back through act with the goal's id. The layout below names the nodes that show fills.
 */
import { RECHARGE } from '../../data/jumps/jumpIds';
import { list } from '../../foundation/layout/controls';
import { box, picture, screen, text } from '../../foundation/layout/pieces';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Deed } from '../deeds';
import type { GoalState } from './goals';

/**
 * Both the player's value and the goals' values come in cents and are divided by this before they
 * are compared or shown.
 */
const inCents = 100;

/** A machine that prints tickets for whoever tops up while it stands there. */
export class limitTimeRechargePrefab extends ActivityPanel<GoalState, Deed<'limitTimeRecharge'>> {
  /**
   * A player without state counts as having paid 0 and claimed nothing. With a value of 1250 and a
   * goal of 3000, paid is 12.5 and needed 30: the title gets 30, 12.5, 30 and the row stays open.
   * Claimed goals are tested first, or they would show as ready again.
   */
  protected override show({ dataList }: ActivityInfo, { value = 0, exchangeArr = [] }: GoalState): void {
    const paid = value / inCents;
    const goals = (dataList.goals ?? []).map((goal): Claim => {
      const needed = goal.value / inCents;
      return {
        title: ['9_activity_3', [needed, Math.min(paid, needed), needed]],
        rewards: goal.reward,
        state: exchangeArr.includes(goal.id) ? 'taken' : paid >= needed ? 'ready' : 'open',
        words: { claim: '3_pveVirtualDrill10', go: '9_activity_5', taken: '9_activity_6' },
        jump: RECHARGE,
        claim: () => this.act({ id: goal.id }),
      };
    });
    this.$ui._goals.$ScrollViewE.initScrollview(goals, 'claimRow');
    this.$ui._labPaid.$i18nLabel.init('3_commonMoney', [paid]);
  }
}

/**
 * The list takes this width and the machine's box leaves it free, so both must use the same
 * number.
 */
const listWidth = 720;

export default screen(limitTimeRechargePrefab, [
  box('machineSide', { left: 0, right: listWidth + 16, bottom: 0, height: 560 }, [
    picture('machine', 'ui/event/ticketMachine', { bottom: 66, width: 320, height: 470 }),
    text('_labPaid', { bottom: 404, width: 170, size: 34, bold: true, align: 'center', color: '#8ff0b8' }),
    text('hint', {
      key: '9_activity_2',
      left: 24,
      right: 8,
      bottom: 10,
      height: 48,
      size: 16,
      flow: 'fit',
      align: 'center',
      color: '#c9dde8',
    }),
  ]),
  list('_goals', { right: 16, top: 104, bottom: 12, width: listWidth, cell: claimRow, stretch: true, gap: 14 }),
  ...activityHead('9_activity_1'),
]);
