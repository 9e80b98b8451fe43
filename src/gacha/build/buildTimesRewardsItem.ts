import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';

export interface TimesReward {
  count: number;
  reward: ItemEntry[];
  state: 'locked' | 'ready' | 'taken';
  claim(): void;
}

/** A reward for so many draws; a tap takes it once they are made. */
export class buildTimesRewardsItem extends DataThor<TimesReward> {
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

export default widget(
  buildTimesRewardsItem,
  232,
  62,
  [
    framed('ground', 'ui/row', whole),
    framed('_ready', 'ui/panelAmber', { ...whole, active: false }),
    text('_labCount', { size: 18, bold: true, left: 12, width: 62, color: color.text }),
    rewards('_rewards', { right: 10, width: 140, height: 52, size: 50 }),
    fill('_taken', color.ink, { ...whole, opacity: 170, active: false }, [
      picture('tick', 'ui/check', { width: 30, height: 30 }),
    ]),
  ],
  { with: has(Button) },
);
