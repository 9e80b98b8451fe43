/*
 * Describes one star threshold of a chapter as a prize for the base class: what it needs, what it
 * holds, its state and how to claim it. Touches on a box that was already taken end here.
 */
import { AppMain } from '../../foundation/AppMain';
import { getItems } from '../../home/items/rewards/getItems';
import { type Prize, PrizeBox, prizeBox } from '../../home/items/rewards/PrizeBox';
import { pveSpaceTimeHelper } from './pveSpaceTimeHelper';

interface StarBox {
  chapter: number;
  stars: number;
}

/** A box for the stars of an area. */
export class pveStarRewardItemPrefab extends PrizeBox<StarBox> {
  protected override prize({ chapter, stars }: StarBox): Prize {
    // Rows are matched by their star count and not by position; without a matching row the box has
    // an empty reward list.
    const row = pveSpaceTimeHelper.boxesOf(chapter).find((one) => one.star === stars);
    return {
      needed: stars,
      title: ['4_SPACE7', [stars]],
      rewards: row?.star_reward ?? [],
      state: pveSpaceTimeHelper.boxState(chapter, stars),
      // Runs only when the box is claimed; sound and reward list wait for the server's reply.
      claim: () =>
        pveSpaceTimeHelper.chapterStarReward({ chapterId: chapter, starCount: stars }, ({ result }) => {
          AppMain.Invoke.AudioMgr.playSound('receiveAward');
          getItems.show({ getItemList: result.rewardData });
        }),
    };
  }

  override _onTouchEnd(): void {
    const { chapter, stars } = this.content;
    if (pveSpaceTimeHelper.boxState(chapter, stars) !== 'taken') super._onTouchEnd();
  }
}

export default prizeBox(pveStarRewardItemPrefab);
