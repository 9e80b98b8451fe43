/*
 * Shows the outcome of a failed merge from the chip type and the number lost. The merge screen
 * passes both in, because its own places are already empty when this popup opens.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { placed, text } from '../../foundation/layout/pieces';
import { Achievement } from '../../foundation/ui/Achievement';
import itemIcon from '../../home/items/itemIconPrefab';
import { mergeBand } from './mergeBand';

interface FailedMerge {
  /** The type of the lost chips, and how many they were. */
  itemId: number;
  chipNum: number;
}

/** The chips are lost; what research gained by it. */
export class cardChipCompoundFailPrefab extends Achievement<FailedMerge> {
  protected override readonly sound = 'common_quit';

  protected override show({ itemId, chipNum }: FailedMerge): void {
    // The count is negated to show a loss: three chips appear as -3.
    this.$ui._icon.$itemIconPrefab.setData({ id: itemId, num: -chipNum });
    this.pop(this.$ui._icon, 0.1);
    // The score is per chip, so a merge_score of 20 and 3 chips give 60 points. A type without a
    // score counts as 0.
    const each = AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', itemId, 'merge_score') ?? 0;
    this.$ui._labPoints.$i18nLabel.init('ui_researchPoints', [each * chipNum]);
  }
}

export default mergeBand(cardChipCompoundFailPrefab, '1_cardChipCompound_10024', color.red, [
  placed('_icon', itemIcon, { centerY: 50, width: 120, height: 120 }),
  text('_labPoints', { size: 24, bold: true, color: color.green, bottom: 88 }),
  text('hint2', { key: 'chip_com_tips', size: 18, bottom: 54, color: color.dim }),
]);
