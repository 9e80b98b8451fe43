import { JumpManager } from '../../data/jumps/JumpManager';
import { assets } from '../../engine/assets/assets';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { cover } from '../../foundation/layout/controls';
import { ribbon } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import unlockItem from './unlockItem';

/** Announces features that have just opened. */
export class unlockPrefab extends Thor {
  private features: TableRow<'jump'>[] = [];

  setData(unlockIds: number[]): void {
    this.features = unlockIds.flatMap((id) => placeOf(id) ?? []);
    // What has no place of its own to go to has nothing to announce.
    if (!this.features.length) this.close();
  }

  override start(): void {
    const { _features, _band } = this.$ui;
    fillRows(_features, unlockItem, this.features);
    AppMain.Invoke.AudioMgr.playSound('eventOpen');
    _band.opacity = 0;
    _band.scaleY = 0.5;
    tween<{ opacity: number; scaleY: number }>(_band).to(0.25, { opacity: 255, scaleY: 1 }, 'cubicOut').start();
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

/** The feature's name and picture stand with the jump that leads there. What has no screen yet isn't announced. */
function placeOf(unlockId: number): TableRow<'jump'> | null {
  const place = AppMain.Invoke.Config.get('jump')?.getRowFromColName('unlock_id', unlockId);
  return place && assets.hasPrefab(JumpManager.screenOf(place.id)) ? place : null;
}

export default screen(unlockPrefab, [
  cover,
  framed('_band', 'ui/band', { left: 0, right: 0, height: 240, centerY: 20 }, [
    ribbon('ui_newFeature'),
    row('_features', { left: 40, right: 40, top: 44, height: 130, gap: 24, justify: 'center' }),
    text('hint', { key: 'ui_tapToClose', size: 16, bottom: 18, color: color.dim }),
  ]),
]);
