/*
 * Draws one row for an equipment skill: show hands the row's id to the nested trait card as a
 * skill of kind 'equip', and a tap opens the tip popup with the whole row.
 */
import traitCard from '../../equipment/pieces/traitCard';
import type { TableRow } from '../../foundation/config/Tables';
import { framed, placed, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';

/** A skill that a unit has from its equipment. A tap tells more about it. */
export class torvikReformSkillPreEquipItem extends DataThor<TableRow<'equip_skill_desc'>> {
  protected override show({ id }: TableRow<'equip_skill_desc'>): void {
    this.$ui._trait.$traitCard.setData({ skill: id, kind: 'equip' });
  }

  _onTouchEnd(): void {
    // Until a row has been set there is nothing to pass on, so a tap opens no popup.
    if (this.data) openPopup('public/prefabs/equipSkillTipPrefab', this.data);
  }
}

export default widget(torvikReformSkillPreEquipItem, 360, 84, [
  framed('ground', 'ui/row', whole),
  placed('_trait', traitCard, { left: 12, right: 10 }),
]);
