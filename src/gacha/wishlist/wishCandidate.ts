/*
 * Draws one unit as a cell that can be picked. A tap hands the choice back through the cell's
 * data, and a long press opens the unit's own page without calling `choose`. The mark for the
 * picked unit follows the data, so it moves when the list is filled again.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { framed, has, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { viewUnit } from '../../units/handbook/openUnitPage';

export interface Candidate {
  heroId: number;
  isChosen: boolean;
  choose(): void;
}

/** One of those to choose from. */
export class wishCandidate extends DataThor<Candidate> {
  protected override show({ heroId, isChosen }: Candidate): void {
    const { _on, _icon, _name } = this.$ui;
    _on.active = isChosen;
    _icon.$itemIconPrefab.setData({ id: heroId, isAllowPreventSwallow: true });
    _name.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(heroId));
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }

  /**
   * Until data has been set there is no unit to show, so the press does nothing.
   */
  _onTouchLong(): void {
    if (this.data) viewUnit(this.data.heroId);
  }
}

export default widget(
  wishCandidate,
  120,
  128,
  [
    framed('_on', 'ui/cellOn', { ...whole, active: false }),
    placed('_icon', itemIcon, { top: 6, width: 88, height: 88 }),
    text('_name', { left: 4, right: 4, bottom: 8, size: 16, weight: 600, align: 'center' }),
  ],
  { with: has(Button) },
);
