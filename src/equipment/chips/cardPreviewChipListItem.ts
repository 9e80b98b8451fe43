import type { TableRow } from '../../foundation/config/Tables';
import { framed, placed, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import traitCard from '../pieces/traitCard';

type SkillRow = TableRow<'tactics_chip_skill'>;

/** A chip skill in a list. A tap tells more about it, unless the list has a use of its own for taps. */
export class cardPreviewChipListItem extends DataThor<SkillRow> {
  onTap: ((row: SkillRow) => void) | null = null;

  setChosen(isChosen: boolean): void {
    this.$ui._chosen.active = isChosen;
  }

  protected override show(row: SkillRow): void {
    this.$ui._trait.$traitCard.setData({ skill: row.skill, kind: 'chip' });
  }

  _onTouchEnd(): void {
    if (!this.data) return;
    if (this.onTap) this.onTap(this.data);
    else openPopup('public/prefabs/cardChipTipPrefab', this.data);
  }
}

export default widget(cardPreviewChipListItem, 360, 84, [
  framed('ground', 'ui/row', whole),
  framed('_chosen', 'ui/panelOn', { ...whole, active: false }),
  placed('_trait', traitCard, { left: 12, right: 10 }),
]);
