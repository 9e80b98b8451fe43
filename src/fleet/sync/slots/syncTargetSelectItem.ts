import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';

export interface SyncChoice {
  id: number;
  idAlias: string;
  isChosen: boolean;
  choose(idAlias: string): void;
}

/** A unit that a slot could lift. */
export class syncTargetSelectItem extends DataThor<SyncChoice> {
  static override readonly className: string = 'syncTargetSelectItem';

  protected override show({ id, idAlias, isChosen }: SyncChoice): void {
    const { _icon, _chosen, _txtName } = this.$ui;
    _icon.$itemIconPrefab.setData({ id, idAlias });
    _chosen.active = isChosen;
    _txtName.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
  }

  _onCellTouchEnd(): void {
    this.data?.choose(this.data.idAlias);
  }
}
