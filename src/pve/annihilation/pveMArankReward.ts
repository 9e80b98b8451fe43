/*
 * Lists first clear rewards sorted by their state. The opener passes a function instead of a
 * finished list, so each filling asks for the claims anew and sees their present state. A change
 * of the user data triggers such an update, which lets a claimed row move down while the popup is
 * open.
 */
import { sortBy } from 'es-toolkit';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';

export interface FirstClears {
  claims(): Claim[];
}

/**
 * The position in this array is the sort rank. A state missing here would get -1 and stand above
 * the ready ones.
 */
const order: Claim['state'][] = ['ready', 'open', 'locked', 'taken'];

/** What the first victory over each boss and floor pays: those that wait to be claimed stand above. */
export class pveMArankReward extends DataThor<FirstClears> {
  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    super.start();
  }

  protected override show({ claims }: FirstClears): void {
    // The sort is stable, so claims of equal state keep the order in which they were supplied.
    const sorted = sortBy(claims(), [({ state }) => order.indexOf(state)]);
    this.$ui._claims.$ScrollViewE.initScrollview(sorted, 'claimRow');
  }
}

export default screen(pveMArankReward, [
  popup('4_MA5', { width: 948, height: 600 }, [
    list('_claims', { left: 0, right: 0, top: 0, bottom: 0, cell: claimRow }),
  ]),
]);
