/** What a key column can be asked for; a number and its decimal text mean the same rows. */
export type ConfigKey = string | number;

/** One row; cells arrive typed. */
export class ConfigRow {
  constructor(private readonly cells: Record<string, unknown>) {}

  /** The cell's type is the caller's knowledge of the table; a column that the row lacks gives null. */
  // biome-ignore lint/suspicious/noExplicitAny: each column has a type of its own
  getValFromColName<T = any>(column: string): T {
    return (this.cells[column] ?? null) as T;
  }

  get columns(): string[] {
    return Object.keys(this.cells);
  }
}

type Index<Found> = Map<unknown, Found>;

/** One config table, in the order of its file. A column is indexed when the first lookup needs it. */
export class ConfigTable {
  private readonly firstRows = new Map<string, Index<ConfigRow>>();
  private readonly groups = new Map<string, Index<ConfigTable>>();
  /** Nearly every table is asked by the same column again and again. */
  private lastColumn = '';
  private lastIndex: Index<ConfigRow> = new Map();

  private columns: Set<string> | undefined;

  constructor(private readonly rows: ConfigRow[]) {}

  static of(rows: object[]): ConfigTable {
    return new ConfigTable(rows.map((row) => new ConfigRow(row as Record<string, unknown>)));
  }

  size(): number {
    return this.rows.length;
  }

  /** Whether any row has such a column. */
  hasColumn(column: string): boolean {
    this.columns ??= new Set(this.rows.flatMap((row) => row.columns));
    return this.columns.has(column);
  }

  getRow(index: number): ConfigRow {
    return this.rows[index];
  }

  getRowFromColName(column: string, value: ConfigKey): ConfigRow | null {
    if (column !== this.lastColumn) {
      this.lastIndex = this.firstRows.get(column) ?? this.indexFirstRows(column);
      this.lastColumn = column;
    }
    return this.lastIndex.get(keyOf(value)) ?? null;
  }

  getRowsFromColName(column: string, value: ConfigKey): ConfigRow[] {
    return this.group(column, value)?.rows.slice() ?? [];
  }

  getRowFrom2ColName(column1: string, value1: ConfigKey, column2: string, value2: ConfigKey): ConfigRow | null {
    return this.group(column1, value1)?.getRowFromColName(column2, value2) ?? null;
  }

  getRowsFrom2ColName(column1: string, value1: ConfigKey, column2: string, value2: ConfigKey): ConfigRow[] {
    return this.group(column1, value1)?.getRowsFromColName(column2, value2) ?? [];
  }

  /** The rows with that value as a table of their own. */
  private group(column: string, value: ConfigKey): ConfigTable | undefined {
    const index = this.groups.get(column) ?? this.indexGroups(column);
    return index.get(keyOf(value));
  }

  private indexFirstRows(column: string): Index<ConfigRow> {
    const index: Index<ConfigRow> = new Map();
    for (const row of this.rows) {
      const text = textOf(row, column);
      if (text !== null && !index.has(text)) put(index, text, row);
    }
    this.firstRows.set(column, index);
    return index;
  }

  private indexGroups(column: string): Index<ConfigTable> {
    const index: Index<ConfigTable> = new Map();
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

function textOf(row: ConfigRow, column: string): string | null {
  const cell = row.getValFromColName<unknown>(column);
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
