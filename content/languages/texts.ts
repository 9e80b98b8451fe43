import { cn5 } from '../../src/foundation/i18n/compiled/cn5';

/** One text in every language of the game. */
export type Text = [chinese: string, english: string, vietnamese: string];

/** Rows of texts by language key. */
export const texts = <Key extends string>(rows: Record<Key, Text>) => rows;

const compiledChinese = new Map(cn5.data);

/** English and Vietnamese of texts whose Chinese is compiled into the client, in `cn5`. */
export const withCompiledChinese = (rows: Record<string, [english: string, vietnamese: string]>) =>
  Object.fromEntries(
    Object.entries(rows).map(([key, others]): [string, Text] => [key, [compiledChinese.get(key) ?? '', ...others]]),
  );
