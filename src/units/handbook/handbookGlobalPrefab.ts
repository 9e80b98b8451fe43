import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { extraLevels, nextExtraLevel, showDataLevel } from './dataLevel';
import trainedAttribute from './trainedAttribute.layout';

/** What the account's data level brings to every unit, now and later. */
export class handbookGlobalPrefab extends Thor {
  static override readonly className: string = 'handbookGlobalPrefab';

  override start(): void {
    const level = showDataLevel(this.$ui);
    const { _bonus, _list } = this.$ui;
    const bonusOf = (id: number) => AppMain.Invoke.Config.getRowAttr('heroDataLevel', 'id', id, 'add_stats', true)?.[0];
    const bonus = bonusOf(level);
    fillRows(
      _bonus,
      trainedAttribute,
      // Before the first level it stands at 0.
      Object.keys(bonusOf(1) ?? {}).map((attr) => ({ attr, value: bonus?.[attr] ?? 0 })),
    );
    const next = nextExtraLevel(level);
    const entries = extraLevels().map((row) => ({ row, level, isNext: row === next }));
    _list.$ScrollViewE.initScrollview(entries, 'handbookGlobalItem');
  }
}
