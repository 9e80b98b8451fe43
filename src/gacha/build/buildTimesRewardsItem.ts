import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

export interface TimesReward {
  count: number;
  reward: ItemEntry[];
  state: 'locked' | 'ready' | 'taken';
  claim(): void;
}

/** A reward for so many draws; a tap takes it once they are made. */
export class buildTimesRewardsItem extends DataThor<TimesReward> {
  static override readonly className: string = 'buildTimesRewardsItem';

  protected override show({ count, reward, state }: TimesReward): void {
    const { _labCount, _rewards, _ready, _taken } = this.$ui;
    _labCount.$i18nLabel.init('5_build3', [count]);
    _rewards.$rewardRow.setData(reward);
    _ready.active = state === 'ready';
    _taken.active = state === 'taken';
  }

  _onTouchEnd(): void {
    if (this.data?.state === 'ready') this.data.claim();
  }
}
