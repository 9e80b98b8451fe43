/*
 * Lists the reward bands of a ranking in a popup, with an optional strip of help. setData() stores
 * both values and draws only if the component has started; otherwise start() does it.
 */
import { color } from '../../foundation/layout/look';
import { fill, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { bandRow } from '../rewards/BandRow';
import { bandPopup } from '../rewards/bandPopup';
import type { RankRewardBand } from './rankSinglePrefab';
import { rankSingleRewardItem } from './rankSingleRewardItem';

/** What the places of a feature's own ranking bring. */
export class rankSingleReward extends Thor {
  private bands: RankRewardBand[] = [];
  /**
   * Off by default, so callers that pass only the bands get no help strip.
   */
  private hasHelp = false;

  /** With help it tells when the contributions of the guild adventure are counted. */
  setData(bands: RankRewardBand[], hasHelp = false): void {
    // Both values are replaced together: leaving out hasHelp hides help that an earlier call had
    // turned on.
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

export default bandPopup(rankSingleReward, bandRow(rankSingleRewardItem), [
  fill('_help', color.ink, { width: 640, height: 34, centerY: -315 }, [
    text('words', { key: '7_adventure15', size: 17, left: 12, right: 12, align: 'center', color: color.dim }),
  ]),
]);
