import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { getItems } from '../../home/items/getItems';
import type { EventPool } from '../pools/EventPool';
import type { TimesReward } from './buildTimesRewardsItem';
import item from './buildTimesRewardsItem.layout';

export class buildTimesRewards extends Thor {
  static override readonly className: string = 'buildTimesRewards';

  setData(pool: EventPool): void {
    const { totalCount = 0, exchangeMap = {} } = pool.state;
    const steps = pool.row.getValFromColName('summon_reward').map(({ count, reward }): TimesReward => {
      const state = exchangeMap[count] ? 'taken' : totalCount >= count ? 'ready' : 'locked';
      const claim = () => pool.act({ reward: count }, (rewards) => getItems.show({ getItemList: rewards }));
      return { count, reward, state, claim };
    });
    this.node.active = steps.length > 0;
    this.$ui._labTimes.$Label.string = String(totalCount);
    fillRows(this.$ui._steps, item, steps);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    buildTimesRewards: buildTimesRewards;
  }
}
