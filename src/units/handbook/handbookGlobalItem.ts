import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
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
  static override readonly className: string = 'handbookGlobalItem';

  protected override show({ row, level, isNext }: ExtraBonus): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { $ui } = this;
    const id = row.getValFromColName('id');
    const [extra] = row.getValFromColName('add_hpper');
    $ui._img_bg_tips.active = isNext;
    $ui._txt_level.$Label.string = `Lv.${id}`;
    $ui._reached.active = level >= id;
    extraAttributes.forEach((attr, slot) => {
      $ui[`_carrier_proName${slot}`].$i18nLabel.init(PropertyMgr.getPropertyText(attr));
      const value = PropertyMgr.getDatasByAttrRate(attr, extra[attr] ?? 0);
      $ui[`_carrier_proValue${slot}`].$Label.string = `+${value}`;
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), $ui[`_carrier_proPic${slot}`].$Sprite);
    });
  }
}
