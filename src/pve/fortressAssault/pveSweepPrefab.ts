/*
 * Shows a popup for one corridor with the last wave won there, its drops and the sweeps left. A
 * touch on the button asks pveFortHelper for a sweep; the rewards go to take, which shows them,
 * rewrites the count and closes the popup once no sweep is left.
 */
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { getItems } from '../../home/items/rewards/getItems';
import type { ItemEntry } from '../../net/protocol';
import { sweepPopup } from '../pieces/sweepPopup';
import { pveFortHelper } from './pveFortHelper';

/** The language keys of the corridors with a floor. */
const titles = ['4_wish95', '4_wish96', '4_wish97', '4_wish98'];

/** Repeats the last wave that was won in a corridor. */
export class pveSweepPrefab extends DataThor<{ corridor: number }> {
  protected override show({ corridor }: { corridor: number }): void {
    const { _labPlace, _labWaves, _labWhy, _drops } = this.$ui;
    // Without a won wave fbId is 0, and where waveRow finds no row, floor and wave read 0 instead
    // of failing.
    const fbId = pveFortHelper.progressOf(corridor).lastFinishFbId ?? 0;
    const { floor = 0, wave = 0 } = pveFortHelper.waveRow(fbId) ?? {};
    // Corridors count from 1, so corridor 3 takes titles[2], '4_wish97'.
    _labPlace.$i18nLabel.init(titles[corridor - 1], [` [ ${floor} ] `]);
    _labWaves.$i18nLabel.init('4_wish101', [`${wave}/${pveFortHelper.getMaxWave(fbId)}`]);
    _labWhy.$i18nLabel.init('4_wish104');
    _drops.$rewardRow.setData(pveFortHelper.getCurHookItemsByType(corridor));
    this.showLeft();
  }

  private showLeft(): void {
    this.$ui._labLeft.$i18nLabel.init('sorties_sweepsLeft', [pveFortHelper.sweepCount()]);
  }

  _onBtnSweepTouchEnd(): void {
    pveFortHelper.sweep({ pveType: this.content.corridor }, ({ result }) => this.take(result.rewards));
  }

  @isComponentValid
  private take(getItemList: ItemEntry[]): void {
    getItems.show({ getItemList });
    this.showLeft();
    if (!pveFortHelper.sweepsLeft()) this.close();
  }
}

export default sweepPopup(pveSweepPrefab);
