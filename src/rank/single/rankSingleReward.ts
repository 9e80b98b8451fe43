import { Thor } from '../../foundation/ui/Thor';
import type { RankRewardBand } from './rankSinglePrefab';

/** What the places of a feature's own ranking bring. */
export class rankSingleReward extends Thor {
  static override readonly className: string = 'rankSingleReward';

  private bands: RankRewardBand[] = [];
  private hasHelp = false;

  /** With help it tells when the contributions of the guild adventure are counted. */
  setData(bands: RankRewardBand[], hasHelp = false): void {
    Object.assign(this, { bands, hasHelp });
    if (this.started) this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  updateUI(): void {
    this.$ui._help.active = this.hasHelp;
    this.$ui._bands.$ScrollViewE.initScrollview(this.bands, 'rankSingleRewardItem');
  }
}
