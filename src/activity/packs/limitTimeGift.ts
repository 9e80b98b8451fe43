/*
 * Shows an event's packs in a horizontal list. The panel keeps nothing itself: show has eventPacks
 * work out the packs from the activity and the player's claims, then hands them to the list.
 */
import { list } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import type { ActivityInfo } from '../../net/protocol';
import { showPacks } from '../../shop/packs/Pack';
import rechargeGiftItem from '../../shop/packs/rechargeGiftItem';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Claims } from '../Claims';
import { eventPacks } from './eventPacks';

/** A stall at night that sells a few crates, and closes when they are gone. */
export class limitTimeGift extends ActivityPanel {
  /**
   * Passing the current claims each time is what brings the remaining counts up to date after a
   * purchase.
   */
  protected override show(activity: ActivityInfo, state: Claims): void {
    showPacks(this.$ui._packs, eventPacks(activity, state));
  }
}

export default screen(limitTimeGift, [
  list('_packs', { left: 24, right: 16, top: 50, bottom: 16, horizontal: true, stretch: true, cell: rechargeGiftItem }),
  ...activityHead('4_activity11'),
]);
