/*
 * Shows one unit of the run as a card with a bar and a percentage of its health, and announces a
 * tap on it. Both readings come from `hpRate`, where 1 stands for full health, and the card turns
 * gray at 0. A tap emits the unit itself as an event, so what opens is up to the listener.
 */
import { tween } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, placed, text, widget } from '../../../foundation/layout/pieces';
import { GrayTool } from '../../../foundation/tools/GrayTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import card from '../../../units/pieces/cardItem';
import type { DimensionWarUnit } from '../DimensionWarHelper';

/** A unit of the run with what is left of it. */
export class DimensionWarRepairItem extends DataThor<DimensionWarUnit> {
  protected override show(unit: DimensionWarUnit): void {
    const { _card, _bar, _labHealth } = this.$ui;
    const { id, level, syncLevel, star, hpRate } = unit;
    // A star of 0 counts as missing, and the star that belongs to the id is shown instead.
    _card.$cardItem.setData({ id, level, syncLevel, star: star || AppMain.Invoke.Card.GetStarById(id) });
    GrayTool.grayNode(_card, hpRate <= 0);
    tween(_bar.$ProgressBar).bind(_bar).to(0.6, { progress: hpRate }, 'sineOut').start();
    // The text jumps to the new value while the bar glides there. Rounding down keeps 100% for
    // full health: 0.999 reads 99%, though 0.004 already reads 0% on a card that is not gray.
    _labHealth.$Label.string = `${Math.floor(hpRate * 100)}%`;
    _labHealth.$Label.color = hpRate >= 0.5 ? color.text : '#ff8a5a';
  }

  _onTouchTouchEnd(): void {
    Event.emit(EventKeyEnum.DimensionWarInfo, this.data);
  }
}

export default widget(
  DimensionWarRepairItem,
  190,
  346,
  [
    placed('_card', card, { top: 0 }),
    progressBar('_bar', { left: 8, width: 174, bottom: 32, height: 10, tint: color.green }),
    text('_labHealth', { left: 8, right: 8, bottom: 4, size: 19, bold: true, align: 'center' }),
    box('_touch', { left: 0, right: 0, top: 0, bottom: 0, blocks: true }),
  ],
  { with: has(Button) },
);
