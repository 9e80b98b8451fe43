import { BandRow } from '../rewards/BandRow';
import type { RankRewardBand } from './rankSinglePrefab';

/** A band of places of a feature's own ranking. */
export class rankSingleRewardItem extends BandRow<RankRewardBand> {
  protected override show({ min_rank, max_rank, reward }: RankRewardBand): void {
    this.showBand(min_rank, max_rank, reward);
  }
}
