/*
 * Shows the extra rewards an event pool gives for reaching certain numbers of draws. `setData`
 * turns the pool's reward rows into steps with a state and a claim action, updates the total and
 * the bar, and fills the column with one item per step. The items hold no pool of their own; a
 * claim goes back through the closure made here.
 */
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, column, type Piece, placed, row, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import type { EventPool } from '../pools/EventPool';
import item, { type TimesReward } from './buildTimesRewardsItem';

export class buildTimesRewards extends Thor {
  setData(pool: EventPool): void {
    const { totalCount = 0, exchangeMap = {} } = pool.state;
    const steps = pool.row.summon_reward.map(({ count, reward }): TimesReward => {
      // Taken is tested first, since a claimed step also meets its count. With 25 draws and step
      // 10 claimed, steps 10, 20 and 30 become taken, ready and locked.
      const state = exchangeMap[count] ? 'taken' : totalCount >= count ? 'ready' : 'locked';
      // The step's count doubles as its key in the request; the rewards that come back go to the
      // item popup.
      const claim = () => pool.act({ reward: count }, (rewards) => getItems.show({ getItemList: rewards }));
      return { count, reward, state, claim };
    });
    // A pool without steps hides the whole widget.
    this.node.active = steps.length > 0;
    this.$ui._labTimes.$Label.string = totalCount;
    // The bar is measured against the last step, so the rows need ascending counts for it to fill
    // at the highest one. With 25 draws and a last step of 30 it stands at about 0.83; beyond 30
    // it is capped at 1. The fallback of 1 covers an empty list.
    this.$ui._times.$ProgressBar.progress = Math.min(1, totalCount / (steps.at(-1)?.count ?? 1));
    fillRows(this.$ui._steps, item, steps);
  }
}

const width = 232;

/** What so many draws bring on top. */
export const timesRewards = (name: string, place: Box): Piece =>
  placed(
    name,
    widget(buildTimesRewards, width, 252, [
      text('title', { key: '5_build1', size: 17, weight: 600, left: 0, top: 0, width: 122, color: color.dim }),
      row('count', { right: 0, top: 0, width: 110, height: 22, gap: 6, justify: 'end' }, [
        text('label', { key: '5_build2', size: 16, color: color.dim }),
        text('_labTimes', { size: 18, bold: true }),
      ]),
      progressBar('_times', { left: 0, top: 28, width }),
      column('_steps', { left: 0, top: 42, width, height: 210, gap: 3 }),
    ]),
    place,
  );

/**
 * Declaration merging adds the class to the known component names; the wish panel reaches the
 * widget as `$buildTimesRewards`.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    buildTimesRewards: buildTimesRewards;
  }
}
