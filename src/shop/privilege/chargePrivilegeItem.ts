/*
 * Writes one benefit of the permit as a text and a value, both read from the chargePrivilegeC row
 * whose id is the item's data.
 */
import { AppMain } from '../../foundation/AppMain';
import { fill, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** One line of the permit; it is told by its row. */
export class chargePrivilegeItem extends DataThor<number> {
  protected override show(id: number): void {
    // Both the table and the row are taken for granted, so an id that isn't in the table throws
    // here.
    const row = AppMain.Invoke.Config.get('chargePrivilegeC')!.getRowFromColName('id', id)!;
    this.$ui._labBenefit.$i18nLabel.init(row.text);
    // The plus sign is added here, so the table holds the bare number: 20 reads "+20".
    this.$ui._labValue.$Label.string = `+${row.value}`;
  }
}

const ink = '#2a2418';

export default widget(chargePrivilegeItem, 430, 64, [
  text('_labBenefit', {
    left: 0,
    width: 330,
    height: 52,
    size: 20,
    weight: 600,
    flow: 'fit',
    align: 'left',
    color: ink,
  }),
  text('_labValue', { right: 0, width: 90, size: 32, bold: true, color: '#1c5a48' }),
  fill('line', '#b3a682', { left: 0, right: 0, bottom: 0, height: 2 }),
]);
