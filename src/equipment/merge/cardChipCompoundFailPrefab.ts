import { AppMain } from '../../foundation/AppMain';
import { MergeResult } from './MergeResult';

interface FailedMerge {
  /** The type of the lost chips, and how many they were. */
  itemId: number;
  chipNum: number;
}

/** The chips are lost; what research gained by it. */
export class cardChipCompoundFailPrefab extends MergeResult<FailedMerge> {
  static override readonly className: string = 'cardChipCompoundFailPrefab';
  protected readonly sound = 'common_quit';

  protected override show({ itemId, chipNum }: FailedMerge): void {
    this.$ui._icon.$itemIconPrefab.setData({ id: itemId, num: -chipNum });
    const each = AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', itemId, 'merge_score') ?? 0;
    this.$ui._labPoints.$i18nLabel.init('ui_researchPoints', [each * chipNum]);
  }
}
