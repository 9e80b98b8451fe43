import { ConfigTable } from './ConfigTable';
import type { Tables } from './Tables';
import type { RowOf, TableName } from './tableTypes';

/** Tables with just the rows and columns that a test is about. */
export function testTables(rows: { [Name in TableName]?: Partial<RowOf<Name>>[] }): Tables {
  const tables = new Map(Object.entries(rows).map(([name, table]) => [name, ConfigTable.of<object>(table)]));
  return { get: ((name: TableName) => tables.get(name) ?? null) as Tables['get'] };
}
