import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

export interface CrewCell {
  /** Key of the unit; none: the place is free. */
  idAlias: string;
  isChosen: boolean;
  tap(idAlias: string): void;
}

/** A place in the crew, or a unit to choose for it. */
export class dispatchCardItem extends DataThor<CrewCell> {
  static override readonly className: string = 'dispatchCardItem';

  protected override show({ idAlias, isChosen }: CrewCell): void {
    const { _add, _unit, _chosen } = this.$ui;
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
