import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import trainedAttribute from './trainedAttribute.layout';

/** What the account's data level brings to every unit, now and later. */
export class handbookGlobalPrefab extends Thor {
  static override readonly className: string = 'handbookGlobalPrefab';

  override start(): void {
    const { Config, handbookData } = AppMain.Invoke;
    const { level = 0, exp = 0 } = handbookData.getHandBookInfo().data ?? {};
    const needed = Config.getRowAttr('heroDataLevel', 'id', level + 1, 'exp', true) ?? 0;
    const { _txt_level, _bar, _txt_bar, _bonus, _list } = this.$ui;
    _txt_level.$Label.string = `Lv.${level}`;
    _bar.$ProgressBar.progress = needed ? exp / needed : 1;
    _txt_bar.$Label.string = needed ? `${exp}/${needed}` : '';
    const [bonus = {}] = Config.getRowAttr('heroDataLevel', 'id', level, 'add_stats', true) ?? [];
    fillRows(
      _bonus,
      trainedAttribute,
      Object.entries(bonus).map(([attr, value]) => ({ attr, value })),
    );
    const extras = rowsOf(Config, 'heroDataLevel').filter(
      (row) => Object.keys(row.getValFromColName('add_hpper')[0]).length,
    );
    const next = extras.find((row) => row.getValFromColName('id') > level);
    const entries = extras.map((row) => ({ row, level, isNext: row === next }));
    _list.$ScrollViewE.initScrollview(entries, 'handbookGlobalItem');
  }
}
