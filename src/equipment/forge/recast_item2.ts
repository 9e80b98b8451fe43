import { DataThor } from '../../foundation/ui/DataThor';

/** An equipment skill that a recast can roll. */
export class recast_item2 extends DataThor<number> {
  static override readonly className: string = 'recast_item2';

  protected override show(skill: number): void {
    this.$ui._trait.$traitCard.setData({ skill, kind: 'equip' });
  }
}
