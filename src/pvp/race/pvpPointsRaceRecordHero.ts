/*
 * Draws one row of the race statistics: a unit's icon, how many times it was used, and a bar that
 * compares this with the unit used most. The greatest count comes along with each row, so a row
 * needs no knowledge of the others.
 */
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';

interface Sorties {
  heroId: number;
  count: number;
  /** The value of the unit with the most. */
  most: number;
}

/** How often a unit was in the race. */
export class pvpPointsRaceRecordHero extends DataThor<Sorties> {
  protected override show({ heroId, count, most }: Sorties): void {
    const { _unit, _labCount, _bar } = this.$ui;
    _unit.$itemIconPrefab.setData({ id: heroId, bHideStar: true });
    _labCount.$Label.string = count;
    // With 3 uses against a most of 12 the bar is a quarter full; a most of 0 leaves it empty
    // instead of dividing by zero.
    _bar.$ProgressBar.progress = most ? count / most : 0;
  }
}

export default widget(pvpPointsRaceRecordHero, 480, 66, [
  placed('_unit', itemIcon, { left: 0, width: 60, height: 60 }),
  text('caption', { key: '3_pvpPointsRaceRecord13', left: 74, top: 6, width: 200, size: 17, color: color.dim }),
  text('_labCount', { right: 0, top: 4, width: 120, size: 21, bold: true, align: 'right' }),
  progressBar('_bar', { left: 74, right: 0, bottom: 14, height: 10 }),
]);
