/*
 * Shows a notice about the star or sync level a unit waits for, and on confirming leads the player
 * there. The caller's `type` picks both the wording and the destination.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../power/HeroCalculator';
import { tipTypes } from './capReason';

export interface CapTip {
  /** The star, or the sync level, that the next levels wait for. */
  num: number;
  /**
   * One of the values in `tipTypes`: 1 for stars, 2 for the sync level.
   */
  type: number;
  info?: { heroInfo?: HeroRecord };
}

const syncCentre = 'mainScene/prefabs/syncDataPrefab/syncDataPrefab';

/** Why a unit can't rise any further, with the way to what it waits for. */
export class card_tips extends DataThor<CapTip> {
  protected override show({ num, type }: CapTip): void {
    // A five-star unit held by its stars comes with 6 from explainCap, the star it needs next.
    this.$ui._text.$i18nLabel.init(type === tipTypes.star ? '2_10092' : '2_10093', [num]);
  }

  _onBtnConfirmTouchEnd(): void {
    const { type, info } = this.data ?? {};
    // The sync centre needs no unit, but the way to a star does: without one, the popup stays
    // open.
    if (type === tipTypes.sync) AppMain.Invoke.Loader.loadPrefab(syncCentre, 'TopFullScreen');
    else if (info?.heroInfo) {
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroDataToHeroStarUp', info.heroInfo.idAlias);
    } else return;
    this.close();
  }
}

export default screen(card_tips, [
  popup('ui_notice', { width: 560, height: 300 }, [
    text('_text', { size: 21, left: 16, right: 16, top: 10, height: 130, flow: 'fit', align: 'center' }),
    button('_btnCancel', '2_10007', { left: 60, bottom: 6 }),
    amberButton('_btnConfirm', '2_10081', { right: 60, bottom: 6 }),
  ]),
]);
