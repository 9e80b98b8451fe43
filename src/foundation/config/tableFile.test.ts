/*
 * Packs the game's real tables and languages into bytes, unpacks them and compares both with the
 * source.
 */
import { expect, test } from 'vitest';
import { languages, tables } from '../../../content/index';
import { packTables, type TableFile, unpackTables } from './tableFile';

test('all tables and texts of the game come back from their file as they were', () => {
  const file = { tables: tables as TableFile['tables'], languages };
  const back = unpackTables(packTables(file));
  expect(back.languages).toEqual(languages);
  for (const [name, rows] of Object.entries(file.tables)) {
    // Unpacking gives each row every column of its table, so the first row names them all; an
    // empty table yields none.
    const columns = Object.keys(back.tables[name][0] ?? {});
    // A cell that a row lacks reads as null.
    const full = rows.map((row) =>
      Object.fromEntries(columns.map((column) => [column, Reflect.get(row, column) ?? null])),
    );
    expect(back.tables[name], name).toEqual(full);
  }
});
