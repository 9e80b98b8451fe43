/*
 * Shows one unit in the crew popup's list and passes touches on. The cell decides nothing about
 * the choice: the popup builds a Candidate with both marks and a callback, and after a change it
 * hands the list new ones.
 */
import { Button } from '../../engine/ui/Button';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { chosenMark } from '../../home/items/chosenMark';
import itemIcon from '../../home/items/itemIconPrefab';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { upMark } from './upMark';

export interface Candidate {
  hero: HeroRecord;
  isWanted: boolean;
  isChosen: boolean;
  choose: () => void;
}

/** A unit that could help in a facility. */
export class workshopAddHeroItem extends DataThor<Candidate> {
  protected override show({ hero, isWanted, isChosen }: Candidate): void {
    const { _icon, _up, _chosen } = this.$ui;
    _icon.$itemIconPrefab.setData({ id: hero.id, idAlias: hero.idAlias });
    // Set to false as well as true, which clears a mark left by earlier data.
    _up.active = isWanted;
    _chosen.active = isChosen;
  }

  _onTouchEnd(): void {
    // A touch before the cell has data does nothing.
    this.data?.choose();
  }
}

export default widget(workshopAddHeroItem, 100, 106, [placed('_icon', itemIcon, { bottom: 0 }), chosenMark, upMark], {
  with: has(Button),
});
