/*
 * Shows a wave's first reward and marks it when it was paid out.
 */
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

export interface WaveReward {
  wave: number;
  item: ItemEntry;
  isPaid: boolean;
}

/** What a wave brings when it is won for the first time. */
export class pveItemIconPrefab extends DataThor<WaveReward> {
  static override readonly className: string = 'pveItemIconPrefab';

  protected override show({ wave, item, isPaid }: WaveReward): void {
    const { _item, _paid, _labWave } = this.$ui;
    _item.$rewardRow.setData([item]);
    // Written both ways, so a card that gets an unpaid reward after a paid one is bright again.
    _item.opacity = isPaid ? 110 : 255;
    _paid.active = isPaid;
    _labWave.$i18nLabel.init('4_wish103', [wave]);
  }
}
