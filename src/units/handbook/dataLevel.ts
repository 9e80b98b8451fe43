import type { Node } from '../../engine/node/Node';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';

/** Writes the account's data level, with the way to the next one, and answers it. */
export function showDataLevel({ _txt_level, _bar, _txt_bar }: Record<string, Node>): number {
  const { Config, handbookData } = AppMain.Invoke;
  const { level = 0, exp = 0 } = handbookData.getHandBookInfo().data ?? {};
  const needed = Config.getRowAttr('heroDataLevel', 'id', level + 1, 'exp', true) ?? 0;
  _txt_level.$Label.string = `Lv.${level}`;
  _bar.$ProgressBar.progress = needed ? exp / needed : 1;
  _txt_bar.$Label.string = needed ? `${inThousands(exp)}/${inThousands(needed)}` : '';
  return level;
}

/** The extra bonus, which grows at some of the data levels only. */
export const extraAttributes = ['atk_per', 'hp_max_per'];

/** Those at which it grows. */
export function extraLevels(): TableRow<'heroDataLevel'>[] {
  const extraAt = (row?: TableRow<'heroDataLevel'>) => row?.add_hpper[0][extraAttributes[0]] ?? 0;
  return rowsOf(AppMain.Invoke.Config, 'heroDataLevel').filter(
    (row, index, rows) => extraAt(row) > extraAt(rows[index - 1]),
  );
}

export function nextExtraLevel(level: number): TableRow<'heroDataLevel'> | undefined {
  return extraLevels().find((row) => row.id > level);
}
