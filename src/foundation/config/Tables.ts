import { range } from 'es-toolkit';
import type { ConfigManager } from './ConfigManager';
import type { ConfigKey, ConfigRow } from './ConfigTable';
import type { Column, RowOf, Settings, TableName } from './tableTypes';

/** Where a rule reads its tables: the client's ConfigManager, or the server's own. */
export type Tables = Pick<ConfigManager, 'get'>;

/** A row of one table: `TableRow<'item'>`. */
export type TableRow<Table extends TableName> = ConfigRow<RowOf<Table>>;

/** The rows of a table, or those that have `value` in a column, in the table's order. */
export function rowsOf<Table extends TableName>(
  tables: Tables,
  table: Table,
  column?: Column<RowOf<Table>>,
  value: ConfigKey = 0,
): TableRow<Table>[] {
  const found = tables.get(table);
  if (!found) return [];
  return column ? found.getRowsFromColName(column, value) : range(found.size()).map((index) => found.getRow(index));
}

/** What a table of settings says, as its file in content/ writes it: `settingsOf(Config, 'chatConfig').text_length[0]`. */
export function settingsOf<Table extends TableName>(tables: Tables, table: Table): Settings<RowOf<Table>> {
  // Each row is a name and a list.
  return Object.fromEntries(rowsOf(tables, table).map((row) => Object.values(row)));
}

/** A number of a row; a missing row or an empty cell counts as 0. */
export function numberIn<Row>(row: ConfigRow<Row> | null | undefined, column: Column<Row>): number {
  const cell: unknown = row?.getValFromColName(column);
  return typeof cell === 'number' ? cell : 0;
}

/** The same of the row that has `value` in its column `key`. */
export function numberOf<Table extends TableName>(
  tables: Tables,
  table: Table,
  key: Column<RowOf<Table>>,
  value: ConfigKey,
  column: Column<RowOf<Table>>,
): number {
  return numberIn(tables.get(table)?.getRowFromColName(key, value), column);
}
