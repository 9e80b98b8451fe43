import { Achievement } from '../../foundation/ui/Achievement';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { Rise } from './workshopSpeedToItem';
import speedToItem from './workshopSpeedToItem.layout';

/** The station makes more from now on. */
abstract class StationRise extends Achievement<Rise[]> {
  static override readonly className: string = 'StationRise';

  protected override show(rises: Rise[]): void {
    fillRows(this.$ui._rises, speedToItem, rises);
  }
}

export class workshopUpgradeSucc extends StationRise {
  static override readonly className: string = 'workshopUpgradeSucc';
}

/** A facility has reached its next level. */
export class workshopHeroAddTask extends StationRise {
  static override readonly className: string = 'workshopHeroAddTask';
}
