import { BandRow } from './BandRow';
import type { RankRewardRow } from './bandsOf';

/** A band of places of the modes' rankings. */
export class pvpPointsRaceRewardItem extends BandRow<RankRewardRow> {
  static override readonly className: string = 'pvpPointsRaceRewardItem';

  protected override show({ minRank, maxRank, reward }: RankRewardRow): void {
    this.showBand(minRank, maxRank, reward);
  }
}
