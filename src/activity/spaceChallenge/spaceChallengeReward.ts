/*
 * Fills a popup with the rewards for ranges of places. On start the rows of the crackDashRank
 * table are mapped to the shape that the shared reward rows use and handed to the list in the
 * order they come.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';
import { bandPopup } from '../../rank/rewards/bandPopup';
import type { RankRewardRow } from '../../rank/rewards/bandsOf';

/** What the places of the star race bring when it ends. */
export class spaceChallengeReward extends Thor {
  override start(): void {
    const bands = rowsOf(AppMain.Invoke.Config, 'crackDashRank').map(
      (row): RankRewardRow => ({
        minRank: row.min_rank,
        maxRank: row.max_rank,
        reward: row.local_items,
      }),
    );
    this.$ui._bands.$ScrollViewE.initScrollview(bands, 'pvpPointsRaceRewardItem');
  }
}

export default bandPopup(spaceChallengeReward);
