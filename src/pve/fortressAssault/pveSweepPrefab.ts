import { AppMain } from '../../foundation/AppMain';
import { relabel } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { sweepPopup } from '../pieces/sweepPopup';
import { pveFortHelper } from './pveFortHelper';

/** Repeats the last wave that was won in a corridor, as often as the day allows. */
export class pveSweepPrefab extends DataThor<{ corridor: number }> {
  protected override show({ corridor }: { corridor: number }): void {
    const { _labPlace, _labWhy, _drops } = this.$ui;
    const wave = pveFortHelper.progressOf(corridor).lastFinishFbId ?? 0;
    const row = pveFortHelper.waveRow(wave);
    const name = AppMain.Invoke.Config.getRowAttr('fb_fort_type', 'type', corridor, 'name') ?? '';
    const number = row?.wave ?? 0;
    _labPlace.$i18nLabel.init('sorties_clearOf', [`LAN.${name}`, row?.floor ?? 0]);
    _labWhy.$i18nLabel.init('sorties_sweepWave', [`${number}/${pveFortHelper.getMaxWave(wave)}`]);
    _drops.$rewardRow.setData(row?.hook_items ?? []);
    this.showLeft();
  }

  private showLeft(): void {
    const count = `${pveFortHelper.sweepsLeft()}/${pveFortHelper.sweepsADay()}`;
    this.$ui._labLeft.$i18nLabel.init('sorties_sweepsLeft', [count]);
    relabel(this.$ui._btnSweep, 'sorties_sweepAll', [pveFortHelper.sweepsLeft()]);
  }

  _onBtnSweepTouchEnd(): void {
    pveFortHelper.sweepAll(this.content.corridor, () => this.onSwept());
  }

  @isComponentValid
  private onSwept(): void {
    this.showLeft();
    if (!pveFortHelper.sweepsLeft()) this.close();
  }
}

export default sweepPopup(pveSweepPrefab);
