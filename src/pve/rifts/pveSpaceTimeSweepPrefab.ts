import { relabel } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { claimAll } from '../../net/claimReward';
import { sweepPopup } from '../pieces/sweepPopup';
import { pveSpaceTimeHelper } from './pveSpaceTimeHelper';
import type { RiftLevel } from './riftRules';

/** Repeats the furthest level that has all its stars, as often as the day allows. */
export class pveSpaceTimeSweepPrefab extends DataThor<RiftLevel> {
  protected override show(level: RiftLevel): void {
    const { _labPlace, _labWhy, _drops, _labLeft, _btnSweep } = this.$ui;
    _labPlace.$i18nLabel.init('4_SPACE12', [level.chapter_id, level.lev]);
    _labWhy.$i18nLabel.init('4_wish104');
    _drops.$rewardRow.setData(level.sweep_reward);
    const count = `${pveSpaceTimeHelper.sweepsLeft()}/${pveSpaceTimeHelper.sweepsToday()}`;
    _labLeft.$i18nLabel.init('sorties_sweepsLeft', [count]);
    relabel(_btnSweep, 'sorties_sweepAll', [pveSpaceTimeHelper.sweepsLeft()]);
  }

  _onBtnSweepTouchEnd(): void {
    const sweep = { level: this.content.dun_id };
    const sweeps = Array.from({ length: pveSpaceTimeHelper.sweepsLeft() }, () => sweep);
    claimAll('game.spaceTimeHandler.sweep', sweeps, () => this.onSwept());
  }

  @isComponentValid
  private onSwept(): void {
    if (pveSpaceTimeHelper.sweepsLeft()) this.updateUI();
    else this.close();
  }
}

export default sweepPopup(pveSpaceTimeSweepPrefab);
