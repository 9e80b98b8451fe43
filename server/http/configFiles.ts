/*
 * Packs the config tables and the texts of each language into binary files in memory. Each file
 * enters the map while it is packed and gives back its version. The JSON with the versions can
 * therefore come only last.
 */
import { packTables, type TableFile, tableFileVersion, textsBeside } from '../../src/foundation/config/tableFile';
import { EnumLanguage } from '../../src/foundation/i18n/LanguageTable';
import { Content, checkAgain } from './Content';

const tableFile = 'clientCfg.bin';

/** The files of the config tables: "cfg_version.json", "clientCfg.bin" and, beside it, the texts of each language. */
export async function packConfig(): Promise<Map<string, Content>> {
  const { tables, languages } = await import('../../content/index');
  const files = new Map<string, Content>();
  const pack = (name: string, file: Partial<TableFile>) => {
    const bytes = packTables({ tables: {}, languages: [], ...file });
    files.set(name, new Content(name, bytes, checkAgain, true, true));
    return tableFileVersion(bytes);
  };
  const texts = Object.entries(EnumLanguage).map(([head, language]) => {
    // A text table names its language by the key in EnumLanguage, the file by the value.
    const own = languages.filter((one) => one.head[1] === head);
    return [language, pack(textsBeside(tableFile, language), { languages: own })];
  });
  const version = { ...pack(tableFile, { tables }), texts: Object.fromEntries(texts) };
  return files.set('cfg_version.json', new Content('cfg_version.json', JSON.stringify(version)));
}
