import { BandRow } from './BandRow';
import type { RankRewardRow } from './bandsOf';

/** A band of places of the modes' rankings. */
export class pvpPointsRaceRewardItem extends BandRow<RankRewardRow> {
  protected override show({ minRank, maxRank, reward }: RankRewardRow): void {
    this.showBand(minRank, maxRank, reward);
  }
}
