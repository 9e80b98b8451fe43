import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import { dressFrame } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

interface SynergyEntry {
  row: TableRow<'tactics_fetters'>;
  isReached: boolean;
}

const attributes = ['hp_max_per', 'atk_per', 'speed_per'] as const;

/** One step of the synergy. */
export class carrierTacticsFettersItem extends DataThor<SynergyEntry> {
  static override readonly className: string = 'carrierTacticsFettersItem';

  protected override show({ row, isReached }: SynergyEntry): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    dressFrame(this.$ui._ground, isReached ? 'ui/panelOn' : 'ui/row');
    this.$ui._level.$Label.string = `Lv.${row.getValFromColName('lev')}`;
    attributes.forEach((attr, index) => {
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), this.$ui[`_sign${index}`].$Sprite);
      this.$ui[`_name${index}`].$i18nLabel.init(attr);
      this.$ui[`_value${index}`].$Label.string = `+${(row.getValFromColName(attr) / 100).toFixed(1)}%`;
    });
  }
}
