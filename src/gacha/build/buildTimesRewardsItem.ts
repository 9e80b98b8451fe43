/*
 * Draws one step of the draw-count rewards and lets the player claim it. The owner passes in a
 * finished `TimesReward`; the row maps its state to a dot or a cover and calls `claim` on a tap,
 * without knowing the pool.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';

/**
 * `count` is the number of draws needed. `state` is worked out by the owner, so a row changes only
 * when it is given new data.
 */
export interface TimesReward {
  count: number;
  reward: ItemEntry[];
  state: 'locked' | 'ready' | 'taken';
  claim(): void;
}

/** A reward for so many draws; a tap takes it once they are made. */
export class buildTimesRewardsItem extends DataThor<TimesReward> {
  protected override show({ count, reward, state }: TimesReward): void {
    const { _labCount, _rewards, _dot, _taken } = this.$ui;
    _labCount.$i18nLabel.init('5_build3', [count]);
    _rewards.$rewardRow.setData(reward);
    // At most one of the two marks is on; a locked row shows neither.
    _dot.active = state === 'ready';
    _taken.active = state === 'taken';
  }

  _onTouchEnd(): void {
    // Taps on locked or taken rows, or before data has arrived, do nothing.
    if (this.data?.state === 'ready') this.data.claim();
  }
}

export default widget(
  buildTimesRewardsItem,
  232,
  50,
  [
    framed('ground', 'ui/row', whole),
    text('_labCount', { size: 18, bold: true, left: 12, width: 62, color: color.text }),
    rewards('_rewards', { right: 10, width: 140, height: 44, size: 44 }),
    fill('_taken', color.ink, { ...whole, opacity: 170, active: false }, [
      picture('tick', 'ui/check', { width: 30, height: 30 }),
    ]),
    picture('_dot', 'ui/dot', { right: -5, top: -5, width: 16, height: 16 }),
  ],
  { with: has(Button) },
);
