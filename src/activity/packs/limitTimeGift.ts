import type { ActivityInfo } from '../../net/protocol';
import { showPacks } from '../../shop/packs/Pack';
import { ActivityPanel } from '../ActivityPanel';
import type { Claims } from '../Claims';
import { eventPacks } from './eventPacks';

/** A stall at night that sells a few crates, and closes when they are gone. */
export class limitTimeGift extends ActivityPanel {
  static override readonly className: string = 'limitTimeGift';

  protected override show(activity: ActivityInfo, state: Claims): void {
    showPacks(this.$ui._packs, eventPacks(activity, state));
  }
}
