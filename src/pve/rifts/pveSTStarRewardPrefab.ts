/*
 * Builds a tab for each area of the rifts and fills the chosen tab with that area's star boxes.
 * Areas, boxes, star counts and box states come from pveSpaceTimeHelper, and a claim goes back
 * through it to the server before the rows are drawn again.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import type { Claim } from '../../home/items/rewards/claimRow';
import { getItems } from '../../home/items/rewards/getItems';
import { ClaimsByTab, type ClaimTab } from '../pieces/ClaimsByTab';
import { claimTabs } from '../pieces/claimTabs';
import { pveSpaceTimeHelper } from './pveSpaceTimeHelper';

/** What the stars of each area pay. */
export class pveSTStarRewardPrefab extends ClaimsByTab {
  protected readonly dot = ReminderProfessionType.PVESPACETIMEREWARDS;

  protected override tabs(): ClaimTab[] {
    return pveSpaceTimeHelper
      .getPveSpaceTimeData()
      .map(({ chapter_id }) => ({ type: chapter_id, words: ['7_pilot24', [chapter_id]] }));
  }

  protected override claimsOf(chapter: number): Claim[] {
    // Looks up by position, so areas must be numbered from 1 in table order; an area that isn't
    // found counts as 0 stars.
    const { star = 0 } = pveSpaceTimeHelper.getPveSpaceTimeData()[chapter - 1] ?? {};
    return pveSpaceTimeHelper.boxesOf(chapter).map((row): Claim => {
      // The same threshold is the goal, the key of the state and the starCount that is sent.
      const needed = row.star;
      return {
        title: ['4_SPACE7', [needed]],
        rewards: row.star_reward,
        progress: [star, needed],
        words: { claim: '3_taskPrefab11', taken: '3_pveVirtualDrill12', open: '3_pveVirtualDrill11' },
        state: pveSpaceTimeHelper.boxState(chapter, needed),
        claim: () =>
          pveSpaceTimeHelper.chapterStarReward({ chapterId: chapter, starCount: needed }, ({ result }) => {
            getItems.show({ getItemList: result.rewardData });
            this.showRows();
          }),
      };
    });
  }
}

export default claimTabs(pveSTStarRewardPrefab);
