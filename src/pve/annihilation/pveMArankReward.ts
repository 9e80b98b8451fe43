import { sortBy } from 'es-toolkit';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Claim } from '../../home/items/claimRow';

export interface FirstClears {
  claims(): Claim[];
}

const order: Claim['state'][] = ['ready', 'open', 'locked', 'taken'];

/** What the first victory over each boss and floor pays: those that wait to be claimed stand above. */
export class pveMArankReward extends DataThor<FirstClears> {
  static override readonly className: string = 'pveMArankReward';

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    super.start();
  }

  protected override show({ claims }: FirstClears): void {
    const sorted = sortBy(claims(), [({ state }) => order.indexOf(state)]);
    this.$ui._claims.$ScrollViewE.initScrollview(sorted, 'claimRow');
  }
}
