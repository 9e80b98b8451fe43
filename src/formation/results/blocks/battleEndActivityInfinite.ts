import { DataThor } from '../../../foundation/ui/DataThor';
import { scoreBlock } from './scoreBlock';

/** The points of a stage of the infinite challenge. */
export class battleEndActivityInfinite extends DataThor<{ point?: number }> {
  protected override show({ point = 0 }: { point?: number }): void {
    this.$ui._labScore.$UpdateLabelValue.value = point;
  }
}

export default scoreBlock(battleEndActivityInfinite, '5_infiniteChallenge14');
