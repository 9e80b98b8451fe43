import { packTables, type TableFile, tableFileVersion, textsBeside } from '../../src/foundation/config/tableFile';
import { EnumLanguage } from '../../src/foundation/i18n/LanguageTable';
import { Content, checkAgain } from './Content';

const tableFile = 'clientCfg.bin';
/** The texts that are numbered by screens hold all that a login may show. Others can wait for it. */
const atLogin = /^(table\d|ui)$/;

/** The files of the config tables: "cfg_version.json", "clientCfg.bin" and, beside it, the texts of each language. */
export async function packConfig(): Promise<Map<string, Content>> {
  const { tables, languages } = await import('../../content/index');
  const files = new Map<string, Content>();
  const pack = (name: string, file: Partial<TableFile>) => {
    const bytes = packTables({ tables: {}, languages: [], ...file });
    files.set(name, new Content(name, bytes, checkAgain, true));
    return tableFileVersion(bytes);
  };
  const textsOf = (areLater: boolean) =>
    Object.fromEntries(
      Object.entries(EnumLanguage).map(([head, language]) => {
        const texts = languages.filter((one) => one.head[1] === head && atLogin.test(one.twoName) !== areLater);
        return [language, pack(textsBeside(tableFile, language, areLater), { languages: texts })];
      }),
    );
  const version = {
    ...pack(tableFile, { tables: tables as TableFile['tables'] }),
    texts: textsOf(false),
    laterTexts: textsOf(true),
  };
  return files.set('cfg_version.json', new Content('cfg_version.json', JSON.stringify(version)));
}
