/*
 * Shows one skill by handing its number to a nested trait card.
 */
import { color } from '../../foundation/layout/look';
import { fill, placed, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import traitCard from '../pieces/traitCard';

/** An equipment skill that a recast can roll. */
export class recast_item2 extends DataThor<number> {
  protected override show(skill: number): void {
    // The row draws nothing of the skill itself; the kind goes to the card along with the number.
    this.$ui._trait.$traitCard.setData({ skill, kind: 'equip' });
  }
}

export default widget(recast_item2, 320, 80, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  placed('_trait', traitCard, { left: 8, right: 8 }),
]);
