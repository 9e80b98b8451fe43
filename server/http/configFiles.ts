import { packTables, type TableFile, tableFileVersion } from '../../src/foundation/config/tableFile';
import { Content } from './Content';

/** The files of the config tables: "cfg_version.json" and "clientCfg.bin". */
export async function packConfig(): Promise<Map<string, Content>> {
  const { tables, languages } = await import('../../content/index');
  const bytes = packTables({ tables: tables as TableFile['tables'], languages });
  return new Map([
    ['cfg_version.json', new Content('cfg_version.json', JSON.stringify(tableFileVersion(bytes)))],
    ['clientCfg.bin', new Content('clientCfg.bin', bytes)],
  ]);
}
