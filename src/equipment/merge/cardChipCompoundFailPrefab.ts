import { AppMain } from '../../foundation/AppMain';
import { Achievement } from '../../foundation/ui/Achievement';

interface FailedMerge {
  /** The type of the lost chips, and how many they were. */
  itemId: number;
  chipNum: number;
}

/** The chips are lost; what research gained by it. */
export class cardChipCompoundFailPrefab extends Achievement<FailedMerge> {
  static override readonly className: string = 'cardChipCompoundFailPrefab';
  protected override readonly sound = 'common_quit';

  protected override show({ itemId, chipNum }: FailedMerge): void {
    this.$ui._icon.$itemIconPrefab.setData({ id: itemId, num: -chipNum });
    this.pop(this.$ui._icon, 0.1);
    const each = AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', itemId, 'merge_score') ?? 0;
    this.$ui._labPoints.$i18nLabel.init('ui_researchPoints', [each * chipNum]);
  }
}
