/*
 * Describes one star box to PrizeBox by the number of stars it needs: its rewards from the table,
 * its state from the run, and the request that claims it.
 */
import { getItems } from '../../../home/items/rewards/getItems';
import { type Prize, PrizeBox, prizeBox } from '../../../home/items/rewards/PrizeBox';
import { requestOnce } from '../../../net/requestOnce';
import { DimensionWarHelper } from '../DimensionWarHelper';

/** A box for the stars of a run. */
export class DimensionWarBox extends PrizeBox<number> {
  protected override prize(star: number): Prize {
    const row = DimensionWarHelper.GetStarRewardList().find((one) => one.star === star);
    const isTaken = DimensionWarHelper.getDimensionWarData().starRewards?.includes(star);
    // Taken is asked first, so a box that has been claimed doesn't turn up as ready again.
    return {
      needed: star,
      title: ['4_SPACE7', [star]],
      rewards: row?.reward ?? [],
      state: isTaken ? 'taken' : DimensionWarHelper.isBoxReady(star) ? 'ready' : 'open',
      // What is shown afterwards is the server's answer, not the table's row.
      claim: () =>
        requestOnce('game.planeHandler.receiveStarReward', { star }, ({ rewards }) =>
          getItems.show({ getItemList: rewards }),
        ),
    };
  }
}

export default prizeBox(DimensionWarBox);
