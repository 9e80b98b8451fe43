import type { TableRow } from '../../foundation/config/Tables';

type Row = TableRow<'reform'>;

/** What a level adds to all units, with the picture of each. */
export const attributes = [
  ['hp_max', 'hp'],
  ['atk', 'atk'],
  ['def', 'def'],
  ['speed', 'speed'],
] as const;

export const gainOf = (row: Row, column: (typeof attributes)[number][0]): number => row[column];
