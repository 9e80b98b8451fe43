import type { tables } from '../../../content';
import type { ConfigKey } from './ConfigTable';

type AllTables = typeof tables;

export type TableName = keyof AllTables & string;

/** One row of a table, as its file in content/ types it. */
export type RowOf<Table extends TableName> = AllTables[Table] extends readonly (infer Row)[] ? Row : never;

/** The columns of a table; a table whose rows differ has those of every kind of row. */
export type Column<Row> = Row extends unknown ? keyof Row & string : never;

/** What stands in a column; null where the row leaves it out. */
export type Cell<Row, C extends string> = Row extends unknown
  ? C extends keyof Row
    ? undefined extends Row[C]
      ? NonNullable<Row[C]> | null
      : Row[C]
    : null
  : never;

/** What a column can be asked for: names that a table spells out must be among them. */
export type KeyIn<Row, C extends string> =
  string extends Cell<Row, C> ? ConfigKey : [Cell<Row, C>] extends [string] ? Cell<Row, C> : ConfigKey;

/** The rows that such a name can mean; all of them where the table doesn't spell its names out. */
export type RowAt<Row, C extends string, Key> = [Extract<Row, Record<C, Key>>] extends [never]
  ? Row
  : Extract<Row, Record<C, Key>>;

/** The lists of a table that holds one setting a row, by their names. */
export type Settings<Row> = {
  [One in Row as Extract<One[keyof One], string>]: Extract<One[keyof One], readonly unknown[]>;
};
