/*
 * Lists the unclaimed floor rewards of each drill, one tab per drill, and collects them. The rows
 * are computed from the helper's progress and reward records, and the base class is given tabs,
 * claims and the kind of dot. A successful claim comes back as an event that draws the rows again.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Claim } from '../../home/items/rewards/claimRow';
import { getItems } from '../../home/items/rewards/getItems';
import { ClaimsByTab, type ClaimTab } from '../pieces/ClaimsByTab';
import { claimTabs } from '../pieces/claimTabs';
import { pveVirtualDrillHelper } from './pveVirtualDrillHelper';

/** What a drill pays at certain floors. One claim brings all that wait. */
export class pveVirtualDrillReward extends ClaimsByTab {
  /**
   * The kind that needs a type, so a dot can speak for a single drill.
   */
  protected readonly dot = ReminderProfessionType.PveVirtualDrillRewardByType;

  override start(): void {
    Event.on(EventKeyEnum.VirtualDrill_receiveRewardSucc, this.showRows, this);
    super.start();
  }

  protected override tabs(): ClaimTab[] {
    return rowsOf(AppMain.Invoke.Config, 'Virtual_drill_type').map((row) => ({
      type: row.type,
      words: [row.short_name],
    }));
  }

  protected override claimsOf(type: number): Claim[] {
    // With floor 8 to fight next, 7 are cleared: the reward at floor 5 is ready, the one at 10
    // stays open at 7 of 10. Claimed floors are left out of the list.
    const cleared = pveVirtualDrillHelper.getPveProgress(type) - 1;
    return rowsOf(AppMain.Invoke.Config, 'Virtual_drill_floor_reward', 'type', type)
      .filter((row) => !pveVirtualDrillHelper.isReceiveReward(type, row.floor))
      .map((row): Claim => {
        const floor = row.floor;
        return {
          title: ['3_pveVirtualDrill9', [floor]],
          rewards: row.reward,
          progress: [cleared, floor],
          countsOn: true,
          words: { claim: '3_pveVirtualDrill10', open: '3_pveVirtualDrill11' },
          state: cleared >= floor ? 'ready' : 'open',
          claim: () => this.claim(type),
        };
      });
  }

  private claim(type: number): void {
    // The helper emits its event before this callback, so the rows are told to refresh before the
    // items are shown.
    pveVirtualDrillHelper.receiveLayerReward({ pveType: type }, ({ result }) =>
      getItems.show({ getItemList: result.rewards, i18nTitleString: '3_pveVirtualDrill13' }),
    );
  }
}

export default claimTabs(pveVirtualDrillReward);
