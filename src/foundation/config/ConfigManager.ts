import { once } from 'es-toolkit';
import { download } from '../../engine/assets/download';
import { errorText } from '../errorLog';
import { i18nMgr } from '../i18n/i18nMgr';
import type { Language, LanguageTable } from '../i18n/LanguageTable';
import { AppConst } from '../settings/AppConst';
import { logger } from '../tools/logger';
import { type ConfigKey, type ConfigRow, ConfigTable } from './ConfigTable';
import { type TableFile, type TableFileVersion, tableFileVersion, textsBeside, unpackTables } from './tableFile';
import type { Cell, Column, KeyIn, RowAt, RowOf, TableName } from './tableTypes';

/** Builds without config addresses carry the tables in their own package. */
const packaged = { version: 'cliCfg/cfg_version.json', tables: 'cliCfg/clientCfg.bin' };

/** All static game data: loaded once, read-only afterwards. */
export class ConfigManager {
  static readonly getInstance = once(() => new ConfigManager());

  private readonly tables = new Map<string, ConfigTable<object>>();
  private readonly reported = new Set<string>();
  /** The build is under review and takes the review's tables. */
  private review = false;
  private downloadTexts: (language: Language) => Promise<LanguageTable[]> = async () => [];

  get<Table extends TableName>(table: Table): ConfigTable<RowOf<Table>> | null {
    return (this.tables.get(table) as ConfigTable<RowOf<Table>> | undefined) ?? null;
  }

  /** The flags mark a lookup that may find nothing; any other miss is reported once. */
  getRowAttr<
    Table extends TableName,
    KeyColumn extends Column<RowOf<Table>>,
    const Key extends KeyIn<RowOf<Table>, KeyColumn>,
    C extends Column<RowOf<Table>>,
  >(
    table: Table,
    keyColumn: KeyColumn,
    key: Key,
    column: C,
    optional = false,
    optional2 = false,
  ): Cell<RowAt<RowOf<Table>, KeyColumn, Key>, C> | null {
    const row = this.get(table)?.getRowFromColName(keyColumn, key);
    const cell = row?.getValFromColName(column) ?? null;
    if (cell === null && !optional && !optional2) this.reportMiss(table, row, column, `${keyColumn} is ${key}`);
    return cell as Cell<RowAt<RowOf<Table>, KeyColumn, Key>, C> | null;
  }

  getRowAttrByKey2<Table extends TableName, C extends Column<RowOf<Table>>>(
    table: Table,
    column1: Column<RowOf<Table>>,
    key1: ConfigKey,
    column2: Column<RowOf<Table>>,
    key2: ConfigKey,
    column: C,
    optional = false,
  ): Cell<RowOf<Table>, C> | null {
    const row = this.get(table)?.getRowFrom2ColName(column1, key1, column2, key2);
    const cell = row?.getValFromColName(column) ?? null;
    if (cell === null && !optional) {
      this.reportMiss(table, row, column, `${column1} is ${key1} and ${column2} is ${key2}`);
    }
    return cell;
  }

  /** For tables whose rows are keyed by that pair of columns. */
  getRowAttrByPrimaryKey2 = this.getRowAttrByKey2;

  /** Walks the rows in table order until the callback returns false. */
  forEachTable<Table extends TableName>(
    name: Table,
    callback: (row: ConfigRow<RowOf<Table>>, index: number, table: ConfigTable<RowOf<Table>>) => unknown,
    receiver?: unknown,
  ): void {
    const table = this.get(name);
    if (!table) return;
    for (let i = 0; i < table.size(); i++) {
      if (callback.call(receiver, table.getRow(i), i, table) === false) return;
    }
  }

  preloadAllCfg(onOk: () => void, onFail: () => void): void {
    this.download()
      .then((file) => this.take(file))
      .then(onOk, (error: unknown) => {
        logger.error(`config tables can't be loaded: ${errorText(error)}`);
        onFail();
      });
  }

  /** The login screen does with the texts that are compiled into the client; the others have a file for each language. */
  async loadTexts(language = i18nMgr.checkInit()): Promise<void> {
    this.take({ languages: await this.downloadTexts(language) });
    i18nMgr.reloadLabel();
  }

  /** Asks whether this install may update itself; one under review may not, and reads the review's tables. */
  loadClientSwithVer(callback: (mayUpdate: boolean) => void, onFail: () => void): void {
    this.readReviewSwitch().then(
      () => callback(!this.review),
      (error: unknown) => {
        logger.error(`the review switch can't be read: ${errorText(error)}`);
        onFail();
      },
    );
  }

  /** Puts tables and their texts in place; tests hand in a few rows. */
  take({ tables, languages }: Partial<TableFile>): void {
    for (const [name, rows] of Object.entries(tables ?? {})) this.tables.set(name, ConfigTable.of<object>(rows));
    for (const table of languages ?? []) i18nMgr.addLanguageJson(table);
  }

  /** The switch file is { "review": true } while the shops look at the build. */
  private async readReviewSwitch(): Promise<void> {
    if (!AppConst.CLIENT_SWITCH_URL) return;
    const file = await download(AppConst.CLIENT_SWITCH_URL, (answer) => answer.json() as Promise<{ review?: boolean }>);
    this.review = file.review === true;
  }

  private async download(): Promise<TableFile> {
    const versionUrl = this.review ? AppConst.CLIENT_CFG_VERSIONTS_URL : AppConst.CLIENT_CFG_VERSION_URL;
    const tablesUrl = this.review ? AppConst.CLIENT_CFGTS_URL : AppConst.CLIENT_CFG_URL;
    const readVersion = (answer: Response) => answer.json() as Promise<TableFileVersion>;
    const version = await download(versionUrl || packaged.version, readVersion);
    const tables = tablesUrl || packaged.tables;
    this.downloadTexts = async (language) => {
      const texts = version.texts?.[language];
      return texts ? (await this.downloadFile(textsBeside(tables, language), texts)).languages : [];
    };
    i18nMgr.bringTexts = (language) => this.loadTexts(language);
    return this.downloadFile(tables, version);
  }

  private async downloadFile(url: string, version: TableFileVersion): Promise<TableFile> {
    // The version in the address lets caches keep the file for as long as it stands.
    const address = `${url}?v=${encodeURIComponent(version.version)}`;
    const bytes = new Uint8Array(await download(address, (answer) => answer.arrayBuffer()));
    if (bytes.length !== version.size || tableFileVersion(bytes).check !== version.check) {
      throw new Error(`the table file (${bytes.length} bytes) is not the one that its version file names`);
    }
    return unpackTables(bytes);
  }

  /** An empty cell is no miss. */
  private reportMiss(name: string, row: object | null | undefined, column: string, keys: string): void {
    const table = this.tables.get(name);
    if (!table) this.report(`no table ${name}`);
    else if (!row) this.report(`${name}: no row whose ${keys}`);
    else if (!table.hasColumn(column)) this.report(`${name}: no column ${column}`);
  }

  private report(what: string): void {
    if (this.reported.has(what)) return;
    this.reported.add(what);
    logger.warn(what);
  }
}
