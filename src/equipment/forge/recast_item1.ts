/*
 * Shows one attribute row as a name on the left and its range on the right, over a translucent
 * ground.
 */
import { ItemAttrConst } from '../../data/attributes/PropertyManager';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { fill, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** A secondary attribute that a recast can roll, with its range. */
export class recast_item1 extends DataThor<TableRow<'equip_sub_attr'>> {
  protected override show(row: TableRow<'equip_sub_attr'>): void {
    const attr = row.attr;
    const [min, max] = [row.min, row.max];
    this.$ui._str.$i18nLabel.init(AppMain.Invoke.PropertyMgr.getPropertyText(attr));
    // Attributes that are own keys of ItemAttrConst show their bounds as stored. Others are
    // divided by 100 and shown as a percentage, so 250 and 500 give " : 2.5~5%".
    const isWhole = Object.hasOwn(ItemAttrConst, attr);
    this.$ui._value.$Label.string = isWhole ? ` : ${min}~${max}` : ` : ${min / 100}~${max / 100}%`;
  }
}

export default widget(recast_item1, 320, 38, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  text('_str', { size: 18, left: 12, width: 170 }),
  text('_value', { size: 18, weight: 600, right: 12, width: 130 }),
]);
