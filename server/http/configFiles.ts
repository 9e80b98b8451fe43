import { packTables, type TableFile, tableFileVersion, textsBeside } from '../../src/foundation/config/tableFile';
import { EnumLanguage } from '../../src/foundation/i18n/LanguageTable';
import { Content, checkAgain } from './Content';

const tableFile = 'clientCfg.bin';

/** The files of the config tables: "cfg_version.json", "clientCfg.bin" and, beside it, the texts of each language. */
export async function packConfig(): Promise<Map<string, Content>> {
  const { tables, languages } = await import('../../content/index');
  const bytes = packTables({ tables: tables as TableFile['tables'], languages: [] });
  const files = new Map([[tableFile, new Content(tableFile, bytes, checkAgain, true)]]);
  const texts: ReturnType<typeof tableFileVersion>['texts'] = {};
  for (const [head, language] of Object.entries(EnumLanguage)) {
    const name = textsBeside(tableFile, language);
    const packed = packTables({ tables: {}, languages: languages.filter((table) => table.head[1] === head) });
    texts[language] = tableFileVersion(packed);
    files.set(name, new Content(name, packed, checkAgain, true));
  }
  const version = JSON.stringify({ ...tableFileVersion(bytes), texts });
  return files.set('cfg_version.json', new Content('cfg_version.json', version));
}
