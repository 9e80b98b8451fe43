/*
 * Shows the bonus of one data level as a row: its level, its attributes, a check once it is
 * reached and a highlight if it comes next. The data arrives as an ExtraBonus, and show writes it
 * into the pieces that the layout below creates. The slot number joins the two, since it ends the
 * names of the pieces on both sides.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { extraAttributes } from './dataLevel';

interface ExtraBonus {
  row: TableRow<'heroDataLevel'>;
  /** The account's data level. */
  level: number;
  /** The next one to reach. */
  isNext: boolean;
}

/** The extra bonus of one data level. */
export class handbookGlobalItem extends DataThor<ExtraBonus> {
  protected override show({ row, level, isNext }: ExtraBonus): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { $ui } = this;
    const id = row.id;
    // The column holds a list; its first entry, a map from attribute to value, is the one shown
    // here.
    const [extra] = row.add_hpper;
    $ui._img_bg_tips.active = isNext;
    $ui._txt_level.$Label.string = `Lv.${id}`;
    // Equality counts as reached: at level 5 the row with id 5 has its check, the one with id 6
    // doesn't.
    $ui._reached.active = level >= id;
    // The layout has slots 0 and 1, so a third attribute in the list would find no pieces to write
    // to.
    extraAttributes.forEach((attr, slot) => {
      $ui[`_carrier_proName${slot}`].$i18nLabel.init(PropertyMgr.getPropertyText(attr));
      // An attribute the row doesn't name goes in as 0, so its slot is still filled.
      const value = PropertyMgr.shownValue(attr, extra[attr] ?? 0);
      $ui[`_carrier_proValue${slot}`].$Label.string = `+${value}`;
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), $ui[`_carrier_proPic${slot}`].$Sprite);
    });
  }
}

const attribute = (slot: number): Piece =>
  box('attribute', { left: 110 + slot * 238, width: 230, height: 40 }, [
    picture(`_carrier_proPic${slot}`, '', { left: 0, width: 26, height: 26 }),
    text(`_carrier_proName${slot}`, { size: 17, left: 34, width: 116, color: color.dim }),
    text(`_carrier_proValue${slot}`, { size: 19, bold: true, right: 0, width: 74 }),
  ]);

export default widget(handbookGlobalItem, 640, 52, [
  framed('ground', 'ui/row', whole),
  framed('_img_bg_tips', 'ui/panelOn', whole),
  text('_txt_level', { size: 20, bold: true, left: 16, width: 80 }),
  attribute(0),
  attribute(1),
  picture('_reached', 'ui/check', { right: 14, width: 22, height: 22 }),
]);
