export const EnumLanguage = { CN: 'cn', EN: 'en', VI: 'vi' } as const;
export type Language = (typeof EnumLanguage)[keyof typeof EnumLanguage];

/** One table of texts in one language, as tables are delivered. */
export interface LanguageTable {
  /** Title of the workbook that the table was exported from. */
  topName: string;
  twoName: string;
  head: ['id', keyof typeof EnumLanguage];
  /** Pairs of key and text. */
  data: [key: string, text: string][];
}

/** The tables compiled into the client, by name; each table's module adds itself when it is loaded. */
export const CodeLanguageCfg: Record<string, LanguageTable> = {};

const columns = ['CN', 'EN', 'VI'] as const;

/** Compiles texts of all languages into the client. */
export function compileTexts(
  name: string,
  rows: Record<string, [chinese: string, english: string, vietnamese: string]>,
) {
  for (const [index, language] of columns.entries()) {
    CodeLanguageCfg[name + language] = {
      topName: 'Y-语言配置表',
      twoName: name,
      head: ['id', language],
      data: Object.entries(rows).map(([key, texts]) => [key, texts[index]]),
    };
  }
}
