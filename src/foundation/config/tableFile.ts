import { strFromU8, strToU8 } from 'fflate';
import type { Language, LanguageTable } from '../i18n/LanguageTable';
import { type PackedColumn, packColumn, unpackColumn } from './columns';

/** Everything that the config tables file carries. A column that a row lacks reads as an empty value. */
export interface TableFile {
  tables: Record<string, object[]>;
  languages: LanguageTable[];
}

/** The file "cfg_version.json": what the table file beside it must be. */
export interface TableFileVersion {
  /** Changes with every change of the tables. */
  version: string;
  /** Bytes of the table file. */
  size: number;
  check: string;
  /** The texts of each language have files of their own: a player needs those of one of them. */
  texts?: Partial<Record<Language, TableFileVersion>>;
}

interface PackedTable {
  rows: number;
  columns: Record<string, PackedColumn>;
}

type PackedTexts = Omit<LanguageTable, 'data'> & { keys: PackedColumn; texts: PackedColumn };

const mark = 0x43464754;
const format = 3;
const headBytes = 12;

/** Layout: mark, format and checksum of the body (4 bytes each), then the body: JSON, which HTTP packs better. */
export function packTables(file: TableFile): Uint8Array {
  const tables = Object.entries(file.tables).map(([name, rows]) => [name, packRows(rows)]);
  const languages = file.languages.map(packTexts);
  const body = strToU8(JSON.stringify({ tables, languages }));
  const bytes = new Uint8Array(headBytes + body.length);
  const head = new DataView(bytes.buffer);
  head.setUint32(0, mark);
  head.setUint32(4, format);
  head.setUint32(8, checksum(body));
  bytes.set(body, headBytes);
  return bytes;
}

/** Throws an error that says what is wrong with a file that isn't whole. */
export function unpackTables(bytes: Uint8Array): TableFile {
  if (bytes.length < headBytes) throw new Error(`config tables: ${bytes.length} bytes are no table file`);
  const head = new DataView(bytes.buffer, bytes.byteOffset, headBytes);
  if (head.getUint32(0) !== mark) throw new Error('config tables: this is no table file');
  if (head.getUint32(4) !== format) {
    throw new Error(`config tables: format ${head.getUint32(4)}, this client reads format ${format}`);
  }
  const body = bytes.subarray(headBytes);
  if (head.getUint32(8) !== checksum(body)) throw new Error('config tables: the file is damaged');

  const content = JSON.parse(strFromU8(body)) as {
    tables: [string, PackedTable][];
    languages: PackedTexts[];
  };
  return {
    tables: Object.fromEntries(content.tables.map(([name, table]) => [name, unpackRows(table)])),
    languages: content.languages.map(unpackTexts),
  };
}

/** Where the texts of a language lie, beside the table file. */
export const textsBeside = (tables: string, language: Language) => tables.replace(/\.bin$/, `_${language}.bin`);

/** What "cfg_version.json" says of a packed table file. */
export function tableFileVersion(bytes: Uint8Array): TableFileVersion {
  const check = checksum(bytes).toString(16).padStart(8, '0');
  return { version: check, size: bytes.length, check };
}

function packRows(rows: object[]): PackedTable {
  const names = new Set(rows.flatMap((row) => Object.keys(row)));
  const cells = (name: string) => rows.map((row) => (row as Record<string, unknown>)[name] ?? null);
  return { rows: rows.length, columns: Object.fromEntries([...names].map((name) => [name, packColumn(cells(name))])) };
}

function unpackRows({ rows, columns }: PackedTable): Record<string, unknown>[] {
  const cells = Object.entries(columns).map(([name, column]) => [name, unpackColumn(column)] as const);
  return Array.from({ length: rows }, (_, i) => {
    const row: Record<string, unknown> = {};
    for (const [name, column] of cells) row[name] = column[i];
    return row;
  });
}

function packTexts({ data, ...table }: LanguageTable): PackedTexts {
  return { ...table, keys: packColumn(data.map(([key]) => key)), texts: packColumn(data.map(([, text]) => text)) };
}

function unpackTexts({ keys, texts, ...table }: PackedTexts): LanguageTable {
  const all = unpackColumn(texts) as string[];
  return { ...table, data: (unpackColumn(keys) as string[]).map((key, i) => [key, all[i]]) };
}

const crcTable = Uint32Array.from({ length: 256 }, (_, byte) => {
  let crc = byte;
  for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >>> 1) ^ 0xedb88320 : crc >>> 1;
  return crc;
});

/** CRC-32. */
function checksum(bytes: Uint8Array): number {
  let crc = 0xffffffff;
  for (let i = 0; i < bytes.length; i++) crc = (crc >>> 8) ^ crcTable[(crc ^ bytes[i]) & 0xff];
  return ~crc >>> 0;
}
