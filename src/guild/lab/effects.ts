import type { TableRow } from '../../foundation/config/Tables';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';

type Row = TableRow<'reform'>;

/** The texts mark what grows with the level; here they stand plain. */
export const plainText = (row: Row): string =>
  i18nMgr._getLabel(row.getValFromColName('desc')).replace(/<\/?lev\d>/g, '');

/** What a level adds to all units, with the picture of each. */
export const attributes = [
  ['hp_max', 'hp'],
  ['atk', 'atk'],
  ['def', 'def'],
  ['speed', 'speed'],
] as const;

export const gainOf = (row: Row, column: (typeof attributes)[number][0]): number => row.getValFromColName(column);
