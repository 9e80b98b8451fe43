/*
 * Shows the rift level that a sweep repeats, with its place, its rewards and the sweeps that
 * remain, and asks the server to run the sweep. When the claim calls back, the popup is redrawn or
 * closed, depending on the sweeps left.
 */
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { claimReward } from '../../net/claimReward';
import { sweepPopup } from '../pieces/sweepPopup';
import { pveSpaceTimeHelper } from './pveSpaceTimeHelper';
import type { RiftLevel } from './riftRules';

/** Repeats the furthest level that has all its stars. */
export class pveSpaceTimeSweepPrefab extends DataThor<RiftLevel> {
  protected override show(level: RiftLevel): void {
    const { _labPlace, _labWhy, _drops, _labLeft } = this.$ui;
    _labPlace.$i18nLabel.init('4_SPACE12', [level.chapter_id, level.lev]);
    _labWhy.$i18nLabel.init('4_wish104');
    _drops.$rewardRow.setData(level.sweep_reward);
    _labLeft.$i18nLabel.init('sorties_sweepsLeft', [pveSpaceTimeHelper.sweepCount()]);
  }

  _onBtnSweepTouchEnd(): void {
    // The server knows the level by its dun_id; chapter_id and lev serve only the label above.
    claimReward('game.spaceTimeHandler.sweep', { level: this.content.dun_id }, () => this.onSwept());
  }

  @isComponentValid
  private onSwept(): void {
    // The count is read from the helper again, so the label follows each sweep.
    if (pveSpaceTimeHelper.sweepsLeft()) this.updateUI();
    else this.close();
  }
}

export default sweepPopup(pveSpaceTimeSweepPrefab);
