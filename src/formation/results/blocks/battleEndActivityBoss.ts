import { DataThor } from '../../../foundation/ui/DataThor';
import { scoreBlock } from './scoreBlock';

/** How much the boss of an activity has lost in this battle. */
export class battleEndActivityBoss extends DataThor<{ totalDamage?: number }> {
  protected override show({ totalDamage = 0 }: { totalDamage?: number }): void {
    this.$ui._labScore.$UpdateLabelValue.value = totalDamage;
  }
}

export default scoreBlock(battleEndActivityBoss, '4_FORTRESS19');
