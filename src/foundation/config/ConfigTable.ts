import type { Cell, Column } from './tableTypes';

/** What a key column can be asked for; a number and its decimal text mean the same rows. */
export type ConfigKey = string | number;

/** One row: its cells as its file in content/ types them, and a way to ask for one by the name of its column. */
export type ConfigRow<Row> = Readonly<Row> & Cells<Row>;

class Cells<Row> {
  constructor(row: Row) {
    Object.assign(this, row);
  }

  /** A column that only some rows have gives null for the others. */
  getValFromColName<C extends Column<Row>>(column: C): Cell<Row, C> {
    return ((this as Record<string, unknown>)[column] ?? null) as Cell<Row, C>;
  }
}

type Index<Found> = Map<unknown, Found>;

/** One config table, in the order of its file. A column is indexed when the first lookup needs it. */
export class ConfigTable<Row> {
  private readonly firstRows = new Map<string, Index<ConfigRow<Row>>>();
  private readonly groups = new Map<string, Index<ConfigTable<Row>>>();
  /** Nearly every table is asked by the same column again and again. */
  private lastColumn = '';
  private lastIndex: Index<ConfigRow<Row>> = new Map();

  private columns: Set<string> | undefined;

  constructor(private readonly rows: ConfigRow<Row>[]) {}

  static of<Row>(rows: readonly Row[]): ConfigTable<Row> {
    return new ConfigTable(rows.map((row) => new Cells(row) as ConfigRow<Row>));
  }

  size(): number {
    return this.rows.length;
  }

  /** Whether any row has such a column. */
  hasColumn(column: string): boolean {
    this.columns ??= new Set(this.rows.flatMap(Object.keys));
    return this.columns.has(column);
  }

  getRow(index: number): ConfigRow<Row> {
    return this.rows[index];
  }

  getRowFromColName(column: Column<Row>, value: ConfigKey): ConfigRow<Row> | null {
    if (column !== this.lastColumn) {
      this.lastIndex = this.firstRows.get(column) ?? this.indexFirstRows(column);
      this.lastColumn = column;
    }
    return this.lastIndex.get(keyOf(value)) ?? null;
  }

  getRowsFromColName(column: Column<Row>, value: ConfigKey): ConfigRow<Row>[] {
    return this.group(column, value)?.rows.slice() ?? [];
  }

  getRowFrom2ColName(
    column1: Column<Row>,
    value1: ConfigKey,
    column2: Column<Row>,
    value2: ConfigKey,
  ): ConfigRow<Row> | null {
    return this.group(column1, value1)?.getRowFromColName(column2, value2) ?? null;
  }

  getRowsFrom2ColName(
    column1: Column<Row>,
    value1: ConfigKey,
    column2: Column<Row>,
    value2: ConfigKey,
  ): ConfigRow<Row>[] {
    return this.group(column1, value1)?.getRowsFromColName(column2, value2) ?? [];
  }

  /** The rows with that value as a table of their own. */
  private group(column: Column<Row>, value: ConfigKey): ConfigTable<Row> | undefined {
    const index = this.groups.get(column) ?? this.indexGroups(column);
    return index.get(keyOf(value));
  }

  private indexFirstRows(column: Column<Row>): Index<ConfigRow<Row>> {
    const index: Index<ConfigRow<Row>> = new Map();
    for (const row of this.rows) {
      const text = textOf(row, column);
      if (text !== null && !index.has(text)) put(index, text, row);
    }
    this.firstRows.set(column, index);
    return index;
  }

  private indexGroups(column: Column<Row>): Index<ConfigTable<Row>> {
    const index: Index<ConfigTable<Row>> = new Map();
    for (const row of this.rows) {
      const text = textOf(row, column);
      if (text === null) continue;
      const group = index.get(text);
      if (group) group.rows.push(row);
      else put(index, text, new ConfigTable([row]));
    }
    this.groups.set(column, index);
    return index;
  }
}

function textOf<Row>(row: ConfigRow<Row>, column: Column<Row>): string | null {
  const cell: unknown = row.getValFromColName(column);
  return cell === null ? null : String(cell);
}

/** Stands under its text and, when that is a number's text, under the number too. */
function put<Found>(index: Index<Found>, text: string, found: Found): void {
  index.set(text, found);
  if (String(Number(text)) === text) index.set(Number(text), found);
}

/** Callers also hand over cells that are lists of one element; such a list's text is the element's. */
function keyOf(value: ConfigKey): ConfigKey {
  return typeof value === 'object' ? String(value) : value;
}
