/*
 * Draws one square cell from a CrewCell: the unit's icon if the roster has its key, a plus sign if
 * it doesn't, and a tick if it is chosen. A touch hands the cell's own key to the callback that
 * came with the data, so the choice itself is kept by whoever made the cells.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';

export interface CrewCell {
  /** Key of the unit; none: the place is free. */
  idAlias: string;
  isChosen: boolean;
  tap(idAlias: string): void;
}

/** A place in the crew, or a unit to choose for it. */
export class dispatchCardItem extends DataThor<CrewCell> {
  protected override show({ idAlias, isChosen }: CrewCell): void {
    const { _add, _unit, _chosen } = this.$ui;
    // A key the map lacks gives undefined, which shows the plus and leaves the icon's data
    // untouched.
    const unit = AppMain.Invoke.heroData.getMap(true)[idAlias];
    _add.active = !unit;
    _unit.active = Boolean(unit);
    _chosen.active = isChosen;
    if (unit) _unit.$itemIconPrefab.setData({ id: unit.id, idAlias });
  }

  _onSlotTouchEnd(): void {
    this.data?.tap(this.data.idAlias);
  }
}

export default widget(dispatchCardItem, 92, 92, [
  framed('_slot', 'ui/well', dressed({ ...whole }, has(Button)), [
    picture('_add', 'ui/icon/plus', { width: 34, height: 34, color: color.cyan }),
    placed('_unit', itemIcon, { width: 90, height: 90, active: false }),
    picture('_chosen', 'ui/benchTick', { right: 0, top: 0, width: 34, height: 34, active: false }),
  ]),
]);
