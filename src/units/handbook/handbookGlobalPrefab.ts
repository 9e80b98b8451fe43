/*
 * Fills a popup at its start with the account's data level, the bonus it brings now and the extra
 * bonuses of the levels in the list. showDataLevel comes first, because the level it returns
 * decides all the rest. Nothing here listens for changes, so the popup keeps the values it started
 * with.
 */
import { AppMain } from '../../foundation/AppMain';
import { list, popup, progressBar } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { extraLevels, nextExtraLevel, showDataLevel } from './dataLevel';
import handbookGlobalItem from './handbookGlobalItem';
import trainedAttribute from './trainedAttribute';

/** What the account's data level brings to every unit, now and later. */
export class handbookGlobalPrefab extends Thor {
  override start(): void {
    const level = showDataLevel(this.$ui);
    const { _bonus, _list } = this.$ui;
    // Gives undefined when the table has nothing for the id, which the callers below turn into an
    // empty map or 0.
    const bonusOf = (id: number) => AppMain.Invoke.Config.getRowAttr('heroDataLevel', 'id', id, 'add_stats', true)?.[0];
    const bonus = bonusOf(level);
    // The names come from the first level and the values from the present one. If level 1 raises
    // two attributes and the present level has no row, both are still listed, with 0. An attribute
    // that level 1 lacks isn't listed, even if a later level has it.
    fillRows(
      _bonus,
      trainedAttribute,
      // Before the first level it stands at 0.
      Object.keys(bonusOf(1) ?? {}).map((attr) => ({ attr, value: bonus?.[attr] ?? 0 })),
    );
    const next = nextExtraLevel(level);
    // Rows are compared by identity: nextExtraLevel must return the same object that extraLevels
    // lists, since an equal copy would leave no entry marked.
    const entries = extraLevels().map((row) => ({ row, level, isNext: row === next }));
    _list.$ScrollViewE.initScrollview(entries, 'handbookGlobalItem');
  }
}

export default screen(handbookGlobalPrefab, [
  popup('6_fetter_10010', { width: 700, height: 600 }, [
    text('about', {
      key: '1_handbook_100023',
      size: 17,
      left: 0,
      right: 0,
      top: 0,
      height: 68,
      flow: 'fit',
      align: 'left',
      color: color.dim,
    }),
    text('_txt_level', { size: 28, bold: true, left: 0, top: 78, width: 90 }),
    heading('1_handbook_100022', { left: 100, top: 70 }),
    progressBar('_bar', { left: 100, right: 100, top: 94, height: 8 }),
    text('_txt_bar', { size: 17, right: 0, top: 86, width: 90, color: color.dim }),
    heading('1_handbook_100024', { left: 0, top: 122 }),
    row('_bonus', { left: 0, right: 0, top: 146, height: 40, gap: 10, justify: 'start' }),
    heading('1_handbook_100025', { left: 0, top: 200 }),
    list('_list', { left: 0, right: 0, top: 226, bottom: 0, cell: handbookGlobalItem, gap: 6 }),
  ]),
]);
