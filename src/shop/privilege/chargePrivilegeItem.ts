import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** One line of the permit; it is told by its row. */
export class chargePrivilegeItem extends DataThor<number> {
  static override readonly className: string = 'chargePrivilegeItem';

  protected override show(id: number): void {
    const row = AppMain.Invoke.Config.get('chargePrivilegeC')!.getRowFromColName('id', id)!;
    this.$ui._labBenefit.$i18nLabel.init(row.getValFromColName('text'));
    this.$ui._labValue.$Label.string = `+${row.getValFromColName('value')}`;
  }
}
