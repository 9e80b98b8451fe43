import type { ConfigManager } from './ConfigManager';
import type { ConfigKey, ConfigRow } from './ConfigTable';

/** Where a rule reads its tables: the client's ConfigManager, or the server's own. */
export type Tables = Pick<ConfigManager, 'get'>;

/** A number of a row; a missing row or an empty cell counts as 0. */
export function numberIn(row: ConfigRow | null | undefined, column: string): number {
  return row?.getValFromColName<number | null>(column) ?? 0;
}

/** The same of the row that has `value` in its column `key`. */
export function numberOf(tables: Tables, table: string, key: string, value: ConfigKey, column: string): number {
  return numberIn(tables.get(table)?.getRowFromColName(key, value), column);
}
