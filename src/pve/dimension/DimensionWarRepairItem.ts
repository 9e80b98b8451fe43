/*
 * Shows one unit's card with its remaining hit points, and on a touch sends out the unit's data as
 * an event instead of opening anything itself.
 */
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { DimensionWarUnit } from './DimensionWarHelper';

/** A unit of the run with what is left of it. */
export class DimensionWarRepairItem extends DataThor<DimensionWarUnit> {
  static override readonly className: string = 'DimensionWarRepairItem';

  protected override show(unit: DimensionWarUnit): void {
    const { _card, _bar, _labHealth } = this.$ui;
    const { id, level, syncLevel, star, hpRate } = unit;
    // A star of 0 or none falls back to the one the card has by its id.
    _card.$cardItem.setData({ id, level, syncLevel, star: star || AppMain.Invoke.Card.GetStarById(id) });
    GrayTool.grayNode(_card, hpRate <= 0);
    tween(_bar.$ProgressBar).bind(_bar).to(0.6, { progress: hpRate }, 'sineOut').start();
    // Rounded down, so 0.999 reads 99% and only a whole unit reads 100%. A unit at 0.004 reads 0%
    // but isn't gray, as it isn't destroyed.
    _labHealth.$Label.string = `${Math.floor(hpRate * 100)}%`;
    _labHealth.$Label.color = hpRate >= 0.5 ? color.text : '#ff8a5a';
  }

  _onTouchTouchEnd(): void {
    Event.emit(EventKeyEnum.DimensionWarInfo, this.data);
  }
}
