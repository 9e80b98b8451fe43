/*
 * Shows one candidate and reports a touch on it. The cell doesn't keep the choice: it calls the
 * function in its entry, and the list's owner answers with new entries, whose isChosen moves the
 * highlight.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { box, dressed, framed, has, placed, text, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';

export interface SyncChoice {
  id: number;
  /**
   * The key of this one unit, handed back on a touch; the name is looked up by id instead.
   */
  idAlias: string;
  isChosen: boolean;
  choose(idAlias: string): void;
}

/** A unit that a slot could lift. */
export class syncTargetSelectItem extends DataThor<SyncChoice> {
  protected override show({ id, idAlias, isChosen }: SyncChoice): void {
    const { _icon, _chosen, _txtName } = this.$ui;
    _icon.$itemIconPrefab.setData({ id, idAlias });
    _chosen.active = isChosen;
    _txtName.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
  }

  _onCellTouchEnd(): void {
    // Before any data has come, a touch does nothing.
    this.data?.choose(this.data.idAlias);
  }
}

export default widget(syncTargetSelectItem, 110, 134, [
  box('_cell', dressed({ width: 110, height: 134 }, has(Button)), [
    framed('_chosen', 'ui/cellOn', { top: 0, width: 110, height: 110, active: false }),
    placed('_icon', itemIcon, { top: 5 }),
    text('_txtName', { size: 16, weight: 600, left: 2, right: 2, bottom: 2, align: 'center' }),
  ]),
]);
