import { BandRow } from '../../rank/rewards/BandRow';
import type { RankRewardRow } from '../../rank/rewards/bandsOf';

/** A band of places of a group. */
export class pvpQualifyingRewardItem extends BandRow<RankRewardRow> {
  protected override show({ minRank, maxRank, reward }: RankRewardRow): void {
    this.showBand(minRank, maxRank, reward);
  }
}
