/*
 * Fills a small icon for one wave: its reward item, the wave number and the mark for a reward that
 * is paid. The widget names the children that show looks up through $ui, so both sides must use
 * the same names.
 */
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';

interface WaveReward {
  wave: number;
  item: ItemEntry;
  isPaid: boolean;
}

/** What a wave brings when it is won for the first time. */
export class pveItemIconPrefab extends DataThor<WaveReward> {
  protected override show({ wave, item, isPaid }: WaveReward): void {
    const { _item, _paid, _labWave } = this.$ui;
    _item.$rewardRow.setData([item]);
    // Both cases are written, so an icon given new data keeps no fade from the wave before.
    _item.opacity = isPaid ? 110 : 255;
    _paid.active = isPaid;
    _labWave.$i18nLabel.init('4_wish103', [wave]);
  }
}

export default widget(pveItemIconPrefab, 80, 106, [
  rewards('_item', { left: 0, top: 0, width: 80, size: 80, most: 1 }),
  picture('_paid', 'ui/check', { top: 24, width: 32, height: 32, active: false }),
  text('_labWave', { left: 0, right: 0, bottom: 0, size: 17, align: 'center', color: color.dim }),
]);
