/*
 * Fills one row of an attribute list with an icon, a name and a value. The row gets both value
 * tables and an index, picks the table by `type` and the attribute by its place among the keys.
 * Off type 1 it also shows in green how much the attribute gains over `data1`.
 */
import { toSnakeCase } from '../../data/attributes/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { fill, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

type Values = Record<string, number>;

interface ResonanceRow {
  /** What counts now, and what the next step brings, as tables hold it. */
  data1: Values;
  data2: Values;
  /**
   * Place of the attribute among the keys of the table that `type` picks, so it depends on the
   * order of those keys.
   */
  index: number;
  /** 1 shows what counts now, anything else the next step. */
  type: number;
}

/** An attribute that resonating equipment raises. */
export class resonate_item extends DataThor<ResonanceRow> {
  protected override show({ data1, data2, index, type }: ResonanceRow): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _carrier_proName, _carrier_proValue, _carrier_proValue1, _img3 } = this.$ui;
    const values = type === 1 ? data1 : data2;
    const attr = Object.keys(values)[index];
    if (attr === undefined) return;
    const text = (value: number) => PropertyMgr.shownValue(toSnakeCase(attr), value);
    _carrier_proName.$i18nLabel.init(PropertyMgr.getPropertyText(toSnakeCase(attr)));
    // A value of zero, or none, shows as dashes.
    _carrier_proValue.$Label.string = values[attr] ? text(values[attr]) : '---';
    _carrier_proValue1.active = type !== 1;
    // An attribute missing from `data1` counts as 0 there. With 100 in `data1` and 130 in `data2`
    // the gain is 30. For type 1 both sides are the same table, so this is a gain of 0 on a hidden
    // label.
    _carrier_proValue1.$Label.string = `+${text(values[attr] - (data1[attr] ?? 0))}`;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(toSnakeCase(attr)), _img3.$Sprite);
  }
}

export default widget(resonate_item, 350, 38, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  picture('_img3', '', { left: 10, width: 24, height: 24 }),
  text('_carrier_proName', { size: 18, left: 44, width: 150 }),
  row('values', { right: 12, width: 160, height: 38, gap: 10, justify: 'end' }, [
    text('_carrier_proValue', { size: 20, weight: 600 }),
    text('_carrier_proValue1', { size: 18, weight: 600, color: color.green }),
  ]),
]);
